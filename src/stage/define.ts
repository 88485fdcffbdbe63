import type { Clip } from './clip.ts';
import { Definition, type Script } from './definition.ts';
import type { Picture } from './pictures.ts';
import type { Placing } from './pose.ts';
import type { Shape } from './shape.ts';
import { type Content, type Running, Track } from './track.ts';

type AnyTrack = Track<string>;

/** The named children of a clip's layers. */
// biome-ignore format: one line a case
export type Named<Layers extends readonly AnyTrack[]> = {
  [N in Layers[number] as N extends Track<infer Name, unknown> ? Name : never]:
    N extends Track<string, infer Children> ? Clip & Children : never;
};

interface Drawn<Game, Layers extends readonly AnyTrack[]> {
  /** 1 if not given. */
  frames?: number;
  /** A label written at several frames leads to the last of them. */
  labels?: Readonly<Record<string, number | readonly number[]>>;
  /** Front to back. */
  layers: Layers;
  /** Run when their frame is entered. */
  scripts?: Readonly<Record<number, (clip: Clip & Named<Layers>, game: Game) => void>>;
}

/** Words to write clips with, for a game whose frame scripts talk to `Game`, with the sizes of its pictures. */
export function words<Game, Id extends string>(sizes: Readonly<Record<Id, readonly [width: number, height: number]>>) {
  const pictures = new Map<Id, Picture>();

  /** One object a picture, so that equal frames are seen to be equal. */
  function picture(id: Id): Picture {
    const [width, height] = sizes[id];
    const made = pictures.get(id) ?? { id, width, height };
    pictures.set(id, made);
    return made;
  }

  function clip<const Layers extends readonly AnyTrack[]>(drawn: Drawn<Game, Layers>): Definition<Named<Layers>> {
    const { frames = 1, labels = {}, layers, scripts = {} } = drawn;
    return new Definition({ frames, labels, layers, scripts: scripts as Readonly<Record<number, Script>> });
  }

  /** A child and how it lies in the clip: a picture by its top-left corner, a drawing or a clip by its origin. */
  function place<Children = unknown>(what: Id | Shape | Definition<Children>, how: Placing & Running = {}) {
    const content: Content = typeof what === 'string' ? picture(what) : what;
    return new Track<never, Children>(content, how);
  }

  /** A clip of one picture, centred on its origin unless the picture's corner is given. */
  function leaf(id: Id, scale: Placing['scale'] = 1, how: Placing = {}): Definition<unknown> {
    const { width, height } = picture(id);
    return clip({ layers: [place(id, { x: 0, y: 0, ...centred(width, height), scale, ...how })] });

    function centred(across: number, down: number): Placing {
      return how.x === undefined && how.y === undefined ? { pivot: [across / 2, down / 2] } : {};
    }
  }

  return { clip, place, leaf };
}
