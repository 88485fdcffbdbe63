import { place } from '../clip.ts';
import { body, HAT } from './baby-figure.ts';
import { CALM, CLAPPING, CRYING, EAGER, LAUGHING, SOBBING, TENSE, WATCHING } from './baby-moods.ts';
import { Heart001 } from './effects.ts';

// Mirel's moods while she stands in her hat.

export const bodyBabynormalhat = body(CALM, HAT);
export const bodyBabynormalwatch = body(WATCHING, HAT);
export const bodyBabyhappyhat = body(EAGER, HAT);
export const bodyBabywatchtensehat = body(TENSE, HAT);
export const bodyBabysobbinghat = body(SOBBING, HAT);
export const bodyBabycryhat = body(CRYING, HAT);
export const bodyBabyclapinghat = body(CLAPPING, HAT);

export const bodyBabylaughhart = body(LAUGHING, HAT, {
  front: [
    place(Heart001, { x: -17.3, y: -7.3, scale: [0.569, 0.652], skew: [-12.3, 157.4] }),
    place(Heart001, { x: 37.7, y: -2.6, scale: [0.513, 0.598], skew: [32.3, -149.3] }),
    place(Heart001, { x: -41.7, y: -15.8, scale: [0.514, 0.599], skew: [-88.3, 91.7] }),
    place(Heart001, { x: 16.5, y: -5.1, scale: [0.307, 0.357], skew: [28.8, -151.2] }),
  ],
});
