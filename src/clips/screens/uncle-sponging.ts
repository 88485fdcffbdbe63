import { place } from '../clip.ts';
import { posed, swaying } from '../families.ts';
import { gathering } from '../shared/foam.ts';
import { spongecopy } from '../shared/prop-leaves.ts';
import { mc_uncleeyeblinklookatmirel } from '../shared/uncle-face.ts';
import { standingUncle } from '../shared/uncle-standing.ts';

const HEAD = { scale: [0.508, 0.488], turn: -10.2 } as const;

/** The uncle rubs the cow's side with a sponge. */
export const mc_unclerubbingwithspongecopy = swaying(
  {
    ...posed(standingUncle(mc_uncleeyeblinklookatmirel), {
      rightForearm: { x: 0.3, y: -86.5, scale: [0.519, 0.57], skew: [40.5, -144.3], pivot: [-8.7, -40.9] },
      rightPalm: { x: -44.5, y: -60.4, scale: [0.564, 0.573], skew: [34.6, -139.6] },
      rightArm: { x: 22.5, y: -125.4, scale: [0.508, 0.624], skew: [35.2, -146], pivot: [9.4, -44.5] },
      eyes: { x: -16.4, y: -150.1, ...HEAD },
      mouth: { x: -12.6, y: -138.2, ...HEAD },
      face: { x: -15.8, y: -153.3, ...HEAD },
      body: { x: 13.5, y: 64.6, scale: [0.769, 0.776], turn: -2.6, pivot: [12, 129.3] },
      leftForearm: { x: -33.8, y: -86.6, scale: [0.512, 0.505], skew: [19.3, -158.6], pivot: [-28.3, -24.9] },
      leftArm: { x: -29.1, y: -122.1, scale: [0.518, 0.498], skew: [6.4, -173.1], pivot: [-2.1, -37.7] },
      leftPalm: { x: -70.8, y: -69.4, scale: 0.509, skew: [11.8, -165.9], held: 0 },
    }),
    post: place('_231', { x: 73.1, y: -176.7, scale: 1.159, turn: 95 }),
    sponge: place(spongecopy, { x: -49.6, y: -63.2, scale: [0.567, 0.761], skew: [64.9, 64] }),
    shadow: place('_67', { x: -29.8, y: 56.2, scale: [0.259, 0.339] }),
  },
  [
    ...(['post', 'rightForearm', 'rightPalm', 'sponge', 'rightArm', 'eyes', 'mouth', 'face', 'body'] as const),
    ...(['leftForearm', 'leftArm', 'leftPalm', 'shadow'] as const),
  ],
  [14, 29],
  {
    rightForearm: { x: -5.5, y: -87.3, skew: [14, -170.8] },
    rightPalm: { x: -35.4, y: -41.4, skew: [7.3, -165.6] },
    sponge: { x: -41.3, y: -41.7, skew: [38.2, 37.4] },
    rightArm: { x: 15.5, y: -126.3, skew: [30.8, -149.8] },
    eyes: { x: -20.6, y: -150.2, turn: 5.4 },
    mouth: { x: -20.2, y: -137.6, turn: 5.4 },
    face: { x: -19.1, y: -153.1, turn: 5.4 },
    body: { skew: [-4.4, -2.5] },
    leftForearm: { x: -38.1, y: -84.1, scale: [0.47, 0.46] },
    leftArm: { x: -34.6, y: -122.2, scaleY: 0.53, skew: [4.3, -177.4] },
    leftPalm: { x: -71.8, y: -68.4, scale: 0.46 },
  },
);

export const shampoofolmcopy = gathering(60);
