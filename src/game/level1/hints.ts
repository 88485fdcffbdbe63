/** Where the hand points once a request is shown; for the others the picture is enough. */
export const hints = {
  doll_h: 'pick_doll',
  jug_u: 'jug',
  crib_h: 'mirel1',
  crib1_h: 'crib',
  uncle_h: 'pick_baby2',
  tractor_u: 'tractor_u',
};
