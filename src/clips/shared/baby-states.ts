import type { SoundId } from '../../generated/sounds.ts';
import { type Layer, type Placing, Shape } from '../clip.ts';
import { type State, states } from '../families.ts';
import type { Game } from '../game.ts';

const SOUNDS: readonly (readonly [mood: string, sound: SoundId])[] = [
  ['watch', 'WatchSound'],
  ['tense', 'TensedSound'],
  ['cry', 'CrySound'],
  ['sob', 'SobSound'],
  ['clap', 'ClapSound'],
  ['laugh', 'LaughSound'],
];

/** A new state silences all moods but its own. Where she is not to be seen, nothing changes. */
function hush(label: string, game: Game) {
  if (label === '' || label === 'blank') return;
  for (const [mood, sound] of SOUNDS) if (!label.includes(mood)) game.stopSound(sound);
}

/** Where Mirel's bodies stand in her states. */
export const SPOT = { x: -2.4, y: -55.5, pivot: [0, -0.3] } as const;

export const babyStates = (rows: readonly State[], behind: readonly Layer[] = [], spot: Placing = SPOT) =>
  states(rows, spot, behind, hush);

/** What her clips hold until the game shows them with their first state. */
export const silhouette = new Shape([{ path: 'M-60-90Q0-150 60-90L40 110H-40Z', fill: '#333333' }]);
