/** Where the hand points once a request is shown; for the others the picture is enough. */
export const hints = {
  spoon_h: 'spoon_h',
  spoon_u: 'spoon_u',
  swing_h: 'mirel1',
  cow_u: 'uncle1',
  foodD_u: 'all_obj',
  table_u: 'table',
  machine_u: 'machineC',
  machine1_u: 'machineC',
  sheep_u: 'uncle2',
  woolR_u: 'machineS',
  duck_h: 'swing',
  egg_h: 'egg_h',
  wool1_u: 'wool1',
  egg1_h: 'egg1_h',
  door_h: 'door',
  lamp_u: 'lamp',
};
