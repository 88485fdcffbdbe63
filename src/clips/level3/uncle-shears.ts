import { clip, Mask, type Placing, place } from '../clip.ts';
import { sheepmachinecopy } from '../shared/prop-leaves.ts';
import { reach, type Stop } from '../shared/reach.ts';
import { mc_uncleeyeblinkdown } from '../shared/uncle-face.ts';
import { uncleBySheep } from './uncle-by-sheep.ts';

/** How the uncle sits as he shears. */
interface Pose {
  /** How far he leans over from his hips, and where his head goes. */
  readonly leans: number;
  readonly head: Placing;
  /** Where the wrist is, how the clipper is turned with it, and where the leaning brings his shoulder. */
  readonly hand: Stop;
}

const UPRIGHT = { leans: 0, head: { dx: 0, dy: 0, dturn: 0 } } as const;
/** The clipper at the sheep's tail; set on; along the back; lifted; and down the side. */
export const REST: Pose = { ...UPRIGHT, hand: [-33, -39] };
export const LEAN: Pose = { leans: -7, head: { dx: -16.4, dy: 4.5, dturn: -15.2 }, hand: [-33.4, -31.8, -8, 3.2, -6] };
export const BACK: Pose = {
  leans: -7,
  head: { dx: -13.3, dy: 3.8, dturn: -8.5 },
  hand: [-15.7, -19.3, -39.6, 3.2, -6],
};
export const LIFT: Pose = { ...UPRIGHT, hand: [-19.2, -32.1, -27.2] };
export const FLANK: Pose = {
  leans: -10.1,
  head: { dx: -18.9, dy: 8, dturn: -17.4 },
  hand: [-17, -14, -12.2, 4.9, -8.6],
};

/** His poses by frame; he goes straight from one to the next. */
export type Strokes = Readonly<Record<number, Pose>>;

const WAIST = [16, -43] as const;

/** The parts of him that are in front of the sheep, and those behind it. */
export function shearingUncle(strokes: Strokes) {
  const { leftForearm, leftPalm, leftArm, body, ...behind } = uncleBySheep(mc_uncleeyeblinkdown);
  const { rightForearm, rightPalm, rightArm, ...head } = behind;
  const clipper = place(sheepmachinecopy, { x: -43.7, y: -31.2, scale: [1.203, 1], turn: -22.2 });
  // He bends in the waist, which the sheep's head hides.
  const chest = place(clip({ layers: [body.within(new Mask('M-60-140H80V-38H-60Z'))] }));
  const seat = uncleBySheep().body.within(new Mask('M-60-48H80V80H-60Z'));
  for (const [frame, { leans, head: turned }] of Object.entries(strokes)) {
    for (const part of [chest, rightArm, rightForearm, rightPalm])
      part.to(Number(frame), { dturn: leans, about: WAIST });
    for (const part of Object.values(head)) part.to(Number(frame), { ...turned, about: [14.6, -138.3] });
  }
  reach(
    {
      pieces: [leftArm, leftForearm, leftPalm, clipper],
      joints: [
        [-7.3, -94],
        [-8, -63.6],
        [-33, -39],
      ],
      steady: true,
    },
    Object.fromEntries(Object.entries(strokes).map(([frame, { hand }]) => [frame, hand])),
  );
  return { front: [leftForearm, leftPalm, clipper], behind: [...Object.values(behind), chest, leftArm, seat] };
}
