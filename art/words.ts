/** A piece of lettering. It is drawn as outlines, so the game needs no font. */
export interface Lettering {
  /** One text a line. With `width`, texts that are too long go on in further lines. */
  readonly lines: readonly string[];
  readonly size: number;
  readonly width?: number;
  /** From one baseline to the next; 1.1 times the size when not given. */
  readonly leading?: number;
  /** Lines are centred on x = 0, or start there. */
  readonly align?: "center" | "left";
}

/** All words that the game shows. `words` of `src/generated/words.ts` holds their outlines under the same names. */
export const words = {
  breakfast: { lines: ["Breakfast"], size: 48 },
  farmFun: { lines: ["Farm Fun"], size: 48 },
  harvest: { lines: ["Harvest"], size: 48 },
  wellDone: { lines: ["Well done!"], size: 48 },
  youDidIt: { lines: ["You did it!"], size: 48 },
  madeWithLove: { lines: ["Made with love for little farmers"], size: 24 },
} as const satisfies Record<string, Lettering>;
