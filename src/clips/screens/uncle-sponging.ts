import { clip, place } from '../clip.ts';
import { Mc_BubbleAnim1245, Mc_BubbleAnim1245copy } from '../shared/effects.ts';
import { spongecopy } from '../shared/prop-leaves.ts';
import { mc_uncleeyeblinklookatmirel } from '../shared/uncle-face.ts';
import { standingUncle } from '../shared/uncle-standing.ts';

const uncle = standingUncle(mc_uncleeyeblinklookatmirel);
const HEAD = { scale: [0.508, 0.488], turn: -10.2 } as const;

/** The uncle rubs the cow's side with a sponge. */
export const mc_unclerubbingwithspongecopy = clip({
  frames: 30,
  layers: [
    place('_231', { x: 73.1, y: -176.7, scale: 1.159, turn: 95 }),
    ...[
      uncle.rightForearm
        .from({ x: 0.3, y: -86.5, scale: [0.519, 0.57], skew: [40.5, -144.3], pivot: [-8.7, -40.9] })
        .to(14, { x: -5.5, y: -87.3, skew: [14, -170.8] }),
      uncle.rightPalm
        .from({ x: -44.5, y: -60.4, scale: [0.564, 0.573], skew: [34.6, -139.6], held: 0 })
        .to(14, { x: -35.4, y: -41.4, skew: [7.3, -165.6] }),
      place(spongecopy, { x: -49.6, y: -63.2, scale: [0.567, 0.761], skew: [64.9, 64] }).to(14, {
        x: -41.3,
        y: -41.7,
        skew: [38.2, 37.4],
      }),
      uncle.rightArm
        .from({ x: 22.5, y: -125.4, scale: [0.508, 0.624], skew: [35.2, -146], pivot: [9.4, -44.5] })
        .to(14, { x: 15.5, y: -126.3, skew: [30.8, -149.8] }),
      uncle.eyes.from({ x: -16.4, y: -150.1, ...HEAD }).to(14, { x: -20.6, y: -150.2, turn: 5.4 }),
      uncle.mouth.from({ x: -12.6, y: -138.2, ...HEAD, held: 0 }).to(14, { x: -20.2, y: -137.6, turn: 5.4 }),
      uncle.face.from({ x: -15.8, y: -153.3, ...HEAD }).to(14, { x: -19.1, y: -153.1, turn: 5.4 }),
      uncle.body.from({ x: 13.5, y: 64.6, scale: [0.769, 0.776], turn: -2.6, pivot: [12, 129.3] }).to(14, {
        skew: [-4.4, -2.5],
      }),
      uncle.leftForearm
        .from({ x: -33.8, y: -86.6, scale: [0.512, 0.505], skew: [19.3, -158.6], pivot: [-28.3, -24.9] })
        .to(14, { x: -38.1, y: -84.1, scale: [0.47, 0.46] }),
      uncle.leftArm
        .from({ x: -29.1, y: -122.1, scale: [0.518, 0.498], skew: [6.4, -173.1], pivot: [-2.1, -37.7] })
        .to(14, { x: -34.6, y: -122.2, scaleY: 0.53, skew: [4.3, -177.4] }),
      uncle.leftPalm
        .from({ x: -70.8, y: -69.4, scale: 0.509, skew: [11.8, -165.9], held: 0 })
        .to(14, { x: -71.8, y: -68.4, scale: 0.46 }),
    ].map((part) => part.back(29)),
    place('_67', { x: -29.8, y: 56.2, scale: [0.259, 0.339] }),
  ],
});

const foam = (x: number, y: number, scale: number, bubbles = Mc_BubbleAnim1245) =>
  place(bubbles, { x, y, scale, pivot: [0, 8.5], alpha: 0 }).to(59, { alpha: 0.699 });
/** The foam gathers on the cow and stays. */
export const shampoofolmcopy = clip({
  frames: 60,
  layers: [
    foam(93.8, 68.7, 1.44, Mc_BubbleAnim1245copy),
    foam(8.6, 96, 1.2),
    foam(-36.3, 183.5, 1.2),
    foam(71.4, 144.1, 1.2),
    foam(113.9, 196.9, 1),
    foam(37.9, 223.4, 1.2),
  ],
  scripts: { 59: (foam) => foam.stop() },
});
