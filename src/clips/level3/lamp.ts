import { clip, place, rectangle, Shape } from '../clip.ts';
import { prop } from '../families.ts';

const lamp = () => place('_443', { x: -33, y: -47, scale: 0.347 });
/** The lamp in the yard, and its light. */
export const light = prop(2, {
  0: lamp(),
  1: [place('_445', { x: -114, y: 197, scale: 0.592 }), place('_444', { x: -80, y: 4, scaleY: 0.991 }), lamp()],
});

/** Night over the whole farm. */
export const bluepatch = clip({
  layers: [
    place(
      new Shape([
        {
          path: rectangle(-400, -240, 800, 480),
          fill: {
            line: [-6.2, -233.6, 34.2, 193.4],
            stops: [
              [0, 'rgba(0,0,51,0.502)'],
              [1, 'rgba(83,66,100,0.302)'],
            ],
          },
        },
      ]),
    ),
  ],
});
