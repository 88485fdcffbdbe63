/** The loaded pictures by identifier. A picture that is not here draws nothing. */
export const images = new Map<string, CanvasImageSource>();

/** A picture and its size in its own units, whatever the size of its file. */
export interface Picture {
  readonly id: string;
  readonly width: number;
  readonly height: number;
}
