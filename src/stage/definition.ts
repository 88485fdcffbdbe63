import type { Clip } from './clip.ts';
import type { Picture } from './pictures.ts';
import { type Matrix, matrixOf, multiply } from './pose.ts';
import type { Shape } from './shape.ts';
import type { Cell, Track } from './track.ts';

/** Runs when its frame is entered; gets the clip and whatever the stage's owner handed to the stage. */
export type Script = (clip: Clip, game: unknown) => void;

/** A region to which drawing is cut, inside an outer one if there is any. */
export interface Region {
  readonly outline: string;
  readonly matrix: Matrix;
  readonly outer: Region | undefined;
}

interface Item {
  readonly matrix: Matrix;
  readonly alpha: number;
  readonly region: Region | undefined;
}

/** Something that looks the same whenever this frame shows: a picture, a drawing or a child drawn once. */
export interface Still extends Item {
  readonly still: Picture | Shape | Track;
  readonly cell?: undefined;
}

/** A child clip with a life of its own. */
export interface Living extends Item {
  readonly still?: undefined;
  /** The number of the child's track. */
  readonly slot: number;
  readonly cell: Cell;
}

/** All that a frame shows, front to back, and the living children among it. */
export interface Frame {
  readonly items: readonly (Still | Living)[];
  readonly living: readonly Living[];
}

export interface Timeline {
  readonly frames: number;
  /** A label that is written at several frames leads to the last of them. */
  readonly labels: Readonly<Record<string, number | readonly number[]>>;
  readonly layers: readonly Track<string>[];
  readonly scripts: Readonly<Record<number, Script>>;
}

const isClip = (content: Track['content']): content is Definition => content instanceof Definition;

/**
 * What a clip shows, frame by frame. Each frame is worked out when it is first shown: children that cannot move by
 * themselves melt into one list of pictures with finished matrices, so that a tick is look-ups and drawing.
 */
export class Definition<Children = unknown> {
  /** The named children, known to the compiler only. */
  declare readonly named: Children;
  readonly frames: number;
  readonly layers: readonly Track<string>[];
  readonly scripts: Readonly<Record<number, Script>>;
  /** The last label first. */
  private readonly labels: readonly (readonly [name: string, frame: number])[];
  /** They change a frame as much as its layers do. */
  private readonly masks: readonly Track[];
  private readonly worked: { cells: readonly (Cell | undefined)[]; frame: Frame }[] = [];

  constructor({ frames, labels, layers, scripts }: Timeline) {
    this.frames = frames;
    this.layers = layers;
    this.masks = [...new Set(layers.flatMap(({ mask }) => mask ?? []))];
    this.scripts = scripts;
    this.labels = Object.entries(labels)
      .flatMap(([name, at]) => [at].flat().map((frame) => [name, frame as number] as const))
      .sort((a, b) => b[1] - a[1]);
  }

  /** The frame of a label, undefined if there is none. */
  frameOf(label: string): number | undefined {
    return this.labels.find(([name]) => name === label)?.[1];
  }

  /** The last label at or before the frame. */
  labelAt(frame: number): string | undefined {
    return this.labels.find(([, at]) => at <= frame)?.[0];
  }

  get labelled(): readonly (readonly [name: string, frame: number])[] {
    return [...this.labels].reverse();
  }

  at(number: number): Frame {
    const known = this.worked[number];
    if (known) return known.frame;
    const cells = [...this.layers, ...this.masks].map((track) => track.at(number));
    const former = this.worked[number - 1];
    const same = former?.cells.every((cell, i) => cell === cells[i]);
    const frame = same ? former?.frame : undefined;
    const next = { cells, frame: frame ?? this.workOut(cells, number) };
    this.worked[number] = next;
    return next.frame;
  }

  private workOut(cells: readonly (Cell | undefined)[], number: number): Frame {
    const regions = new Map<Track | undefined, Region | undefined>();
    const items = this.layers.flatMap((track, slot): readonly (Still | Living)[] => {
      const cell = cells[slot];
      if (!cell || !track.content) return [];
      const matrix = matrixOf(cell.pose);
      const { alpha } = cell.pose;
      if (!regions.has(track.mask)) regions.set(track.mask, regionOf(track.mask?.at(number)));
      const region = regions.get(track.mask);
      if (!isClip(track.content) || (track.cache && !track.name)) {
        const still = track.cache || isClip(track.content) ? track : track.content;
        return [{ matrix, alpha, region, still }];
      }
      const melted = track.name ? undefined : track.content.still(cell);
      return melted ? through(melted, matrix, alpha, region) : [{ matrix, alpha, region, slot, cell }];
    });
    return { items, living: items.filter((item) => item.cell !== undefined) };
  }

  /** The pictures that a child shows for as long as its parent asks for this cell; undefined if it may change. */
  private still({ mode, frame }: Cell): readonly Still[] | undefined {
    const alone = mode === 'starts' && (this.frames > 1 || Object.keys(this.scripts).length > 0);
    if (alone) return undefined;
    const { items, living } = this.at(Math.min(frame, this.frames - 1));
    return living.length ? undefined : (items as readonly Still[]);
  }
}

function regionOf(mask: Cell | undefined): Region | undefined {
  return mask?.outline === undefined
    ? undefined
    : { outline: mask.outline, matrix: matrixOf(mask.pose), outer: undefined };
}

/** The items of a child as its parent shows them. Those that shared a region go on sharing it. */
function through(items: readonly Still[], matrix: Matrix, alpha: number, region: Region | undefined): Still[] {
  const known = new Map<Region | undefined, Region | undefined>([[undefined, region]]);
  const inner = (own: Region | undefined): Region | undefined => {
    if (own && !known.has(own)) {
      known.set(own, { outline: own.outline, matrix: multiply(matrix, own.matrix), outer: inner(own.outer) });
    }
    return known.get(own);
  };
  return items.map((item) => ({
    still: item.still,
    matrix: multiply(matrix, item.matrix),
    alpha: alpha * item.alpha,
    region: inner(item.region),
  }));
}
