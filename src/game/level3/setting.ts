import type { Setting } from '../rules.ts';

/** The farm from breakfast to dusk. */
export const setting: Setting = {
  bubbles: { H: 'hintH', U: 'hintU' },
  delays: { H: 20, U: 20 },
  places: { H: ['baby1', 'baby2', 'swing'], U: ['unclesit', 'uncle2', 'uncle3', 'uncle4', 'uncle5'] },
  restless: true,
  hidden: [
    ...['baby2', 'uncle2', 'uncle3', 'uncle4', 'uncle5', 'all_obj', 'duck', 'bucket_tap', 'wool'],
    ...['duck1', 'duck2', 'duck3', 'basket1', 'table1', 'table'],
  ],
  untouchable: [
    ...['hintH', 'hintU', 'hand', 'bighand', 'spoonH', 'spoonU', 'hithenv', 'hitBaskett', 'hitBaby2', 'hitSwing'],
    ...['hitUncle2', 'hitUncle3', 'hitTable', 'hitMachine', 'hitSheep', 'hitBasket2', 'hitDuck1', 'hitHen', 'hitDoor'],
    ...['hitBucket2', 'hitTractor', 'hitLamp', 'hitWool', 'hitEgg'],
  ],
  start: { set: { isCan8: true } },
};
