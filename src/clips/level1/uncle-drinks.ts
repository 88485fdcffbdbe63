import { clip, type Layer, type Placing, place } from '../clip.ts';
import { backpart, upperpart } from '../shared/prop-leaves.ts';
import { drinkingUncle } from '../shared/uncle-drinking.ts';
import { mc_uncleeyeblink } from '../shared/uncle-face.ts';
import { sittingUncle } from '../shared/uncle-sitting.ts';

export const mugwithcoffeecopy = clip({
  layers: [
    place(upperpart, { x: -0.1, y: 0.4 }),
    place('_155', { x: -6, y: -15, scale: 0.12 }),
    place(backpart, { x: 5.5, y: -13.1 }),
  ],
});

type Steps = Readonly<Record<number, Placing>>;

/** The frames of a sip at which he has swallowed, and at which he goes on. */
const SIPS = [
  [34, 53],
  [73, 92],
] as const;

/** Up to his mouth, there a little to and fro with each sip, and down. */
function sips(what: Layer, lifted: Placing, swallowing: Placing = {}, up: Steps = {}, down: Steps = {}) {
  what.through({ ...up, 14: lifted });
  for (const [swallow, next] of SIPS) what.through({ [swallow]: swallowing, [next]: lifted });
  return what.through(down).back(107);
}

const ROUNDS = 3;

const uncle = sittingUncle(mc_uncleeyeblink);

export const Mc_Unclecoffeedrink = clip({
  frames: 120,
  layers: [
    sips(
      uncle.leftForearm.from({ x: 40.8, y: -41.5, scale: [0.83, 0.86], skew: [30.8, -118.5], pivot: [-23.7, -28.9] }),
      { x: 39.1, y: -36.4, scale: [0.99, 0.88], skew: [95, -82.8] },
      { scaleX: 1.02 },
    ),
    sips(
      uncle.leftPalm.from({
        x: 4.7,
        y: -40.3,
        scale: [0.768, 0.646],
        skew: [80, -89.3],
        pivot: [-4.2, -15.6],
        held: 1,
      }),
      { x: 6.9, y: -89.9, scale: [0.76, 0.69], skew: [113, -71.8] },
      { y: -91.8, scale: [0.79, 0.7], skew: [113.6, -72.3] },
      { 6: { x: -0.7, y: -57.7, skew: [94, -81.9] }, 10: { x: 0.1, y: -70.8, skew: [103.5, -77] } },
      { 96: { x: -0.4, y: -73.3, skew: [103.5, -77] }, 102: { x: -0.6, y: -52.8, skew: [94, -81.9] } },
    ),
    sips(
      place(mugwithcoffeecopy, { x: -24.9, y: -55.7, scale: [0.936, 1.075], skew: [-1.2, 176.6], pivot: [2.1, -17.7] }),
      { x: -19.4, y: -118.3, skew: [2, 182] },
      { y: -119.7 },
      { 6: { x: -30.6, y: -78.6, skew: [0, 179] }, 10: { x: -27.9, y: -95.5, skew: [1, 180.3] } },
      { 96: { x: -27.5, y: -98.2, skew: [1, 180.3] }, 102: { x: -29, y: -72.6, skew: [0, 179] } },
    ),
    sips(uncle.rightForearm.from({ x: -79, y: 14.8, skew: [-1.2, 0] }), { x: -77.6, skew: [0, 0] }),
    sips(uncle.rightPalm.from({ x: -51.2, y: 61.4, skew: [-1.2, 0] }), { x: -50.8, skew: [0, 0] }),
    sips(uncle.rightArm.from({ x: -90.2, y: -44.9, skew: [-1.2, 0] }), { x: -87.5, skew: [0, 0] }),
    sips(
      uncle.eyes.from({ x: -24, y: -144.6, skew: [-0.2, 1] }),
      { x: -16.9, y: -144.4, skew: [4.2, 4.2] },
      { x: -19.6, skew: [0.5, 0.5] },
    ),
    sips(
      uncle.mouth.from({ x: -27, y: -119.2, skew: [-0.2, 1] }),
      { x: -21.9, skew: [4.2, 4.2] },
      { x: -22.9, skew: [0.5, 0.5] },
    ),
    sips(
      uncle.face.from({ x: -26.3, y: -150.6, skew: [-0.2, 1] }),
      { x: -18.8, y: -150.4, skew: [4.2, 4.2] },
      { x: -21.8, skew: [0.5, 0.5] },
    ),
    sips(uncle.body.from({ x: 4, y: 183.8, skew: [-0.7, 0], pivot: [-2, 144.2] }), { skew: [0.1, 0] }),
    sips(uncle.leftArm.from({ x: 22, y: -87.3, scale: [1.001, 0.709], skew: [-1.9, 1.8], pivot: [-3.3, -40.5] }), {
      x: 25.5,
      skew: [-0.7, 1.8],
    }),
  ],
  scripts: {
    119: (uncle, game) => {
      game.drinkCnt++;
      if (game.drinkCnt !== ROUNDS) return;
      uncle.stop();
      game.drinkCnt = 0;
      game.coffeeDone();
    },
  },
});

export const Mc_Uncledrinkingwater01 = drinkingUncle('drinkUDone1');
