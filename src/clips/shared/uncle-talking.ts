import type { Definition } from '../../stage/index.ts';
import { clip, type Layer, type Placing, place } from '../clip.ts';
import { each, type Moves } from '../families.ts';
import type { Ending } from '../game.ts';
import { ends, type Scripts } from '../scripts.ts';
import { type Speech, speech } from './balloon.ts';
import { mc_uncleeyeblinklookatmirel, mc_unclelipscopy } from './uncle-face.ts';
import { SITTING, type SittingPart, sittingUncle } from './uncle-sitting.ts';
import { BREATH, STANDING, standingUncle } from './uncle-standing.ts';

interface Talk {
  readonly frames: number;
  readonly eyes?: Definition;
  readonly speech: Speech;
  /** How his mouth runs from these frames on. */
  readonly mouth: Readonly<Record<number, Placing & { held?: number; synched?: number }>>;
  /** He turns to her from the beginning to the first of these frames, and back between the others. */
  readonly turns: readonly [turned: number, back: number, rest: number];
  readonly moves: Moves<SittingPart>;
  /** Called on the last frame. A talk without it goes on for ever. */
  readonly done?: Ending;
}

/** He turns to her, with a gesture of his hand. */
export const TO_HER: Moves<SittingPart> = {
  face: { x: -12.5, y: -151.8, turn: 3.4 },
  eyes: { x: -10.6, y: -145.8, turn: 3.4 },
  mouth: { x: -15.2, y: -120.6, turn: 3.4 },
  leftForearm: { x: 52.1, y: 8, turn: 1.5 },
  rightForearm: { x: -64.2, y: 1.9, turn: -34.2 },
  rightPalm: { x: -15.8, y: 25.2, turn: -35.2 },
  rightArm: { x: -86.3, y: -46.2, turn: 1.2 },
  leftArm: { x: 29.6, y: -45.1, turn: 2.7 },
  body: { x: 4, skew: [0.5, 0] },
};

/** The uncle sits and talks. `table` is what lies in front of him. */
export function talkingUncle(talk: Talk, table: readonly Layer[] = []) {
  const { frames, eyes = mc_uncleeyeblinklookatmirel, mouth, moves, done } = talk;
  const [turned, back, rest] = talk.turns;
  const parts = {
    ...sittingUncle(eyes),
    mouth: place(mc_unclelipscopy, { x: -20.1, y: -122.1, held: 0 }),
  };
  each(parts, moves, (part, how) => part.away([0, turned], [back, rest], how));
  for (const [frame, running] of Object.entries(mouth)) parts.mouth.set(Number(frame), running);
  const layers: Layer[] = [speech(talk.speech), ...table, ...SITTING.map((part) => parts[part])];
  return clip({ frames, layers, scripts: done ? { [frames - 1]: ends(done) } : {} });
}

interface StandingTalk extends Pick<Talk, 'frames' | 'eyes' | 'speech'> {
  /** His mouth's shape from these frames on. */
  readonly mouth: Readonly<Record<number, number>>;
  readonly scripts?: Scripts;
}

/** The uncle stands, lifts his head and talks. */
export function standingTalk({
  frames,
  eyes = mc_uncleeyeblinklookatmirel,
  mouth,
  scripts = {},
  ...talk
}: StandingTalk) {
  const parts = standingUncle(eyes);
  each(parts, BREATH, (part, how) => part.to(11, how));
  parts.mouth.poses(mouth);
  return clip({ frames, layers: [speech(talk.speech), ...STANDING.map((part) => parts[part])], scripts });
}
