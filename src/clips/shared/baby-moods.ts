import { type Layer, place } from '../clip.ts';
import { posed, rise } from '../families.ts';
import { Babycryexpression, Babycrysobing, Babyst4happy, Babyst4tense, Eyefrontblink } from './baby-eyes-front.ts';
import { DRESSED, HEAD, type Mood } from './baby-figure.ts';
import { Babyhand01copy } from './baby-front.ts';

// Mirel's moods from the front.

const ARMS = ['rightArm', 'leftArm'] as const;
const FOREARMS = ['rightForearm', 'leftForearm'] as const;
const HANDS = ['rightHand', 'leftHand'] as const;

const STRETCH = { body: { scaleY: 1.01 } };

/** She leans her head. */
export const CALM: Mood = {
  eyes: Eyefrontblink,
  mouth: 1,
  beats: [12, 24],
  moves: {
    ...rise(0.4, ...ARMS),
    ...rise(0.7, ...HANDS, 'rightForearm'),
    ...rise(1, 'leftForearm'),
    face: { dturn: 2.7, dx: 5.1, dy: 0.2 },
    eyes: { dturn: 2.7, dx: 3.9, dy: 0.4 },
    mouth: { dturn: 2.7, dx: 1.4 },
  },
};

export const WATCHING: Mood = {
  eyes: Babyst4happy,
  mouth: 7,
  beats: [12, 24],
  moves: { ...rise(1.2, ...HEAD), ...rise(0.9, ...ARMS, ...HANDS), ...rise(1, ...FOREARMS), ...STRETCH },
};

export const TENSE: Mood = { ...WATCHING, eyes: Babyst4tense, mouth: 0 };

/** Watching with more life in it. */
export const EAGER: Mood = {
  ...WATCHING,
  moves: {
    ...rise(2.5, ...HEAD),
    ...rise(1.3, ...ARMS),
    ...rise(1, ...FOREARMS),
    ...rise(0.7, ...HANDS),
    ...STRETCH,
  },
};

export const SOBBING: Mood = {
  eyes: Babycrysobing,
  mouth: 0,
  beats: [9, 18],
  pose: (figure) => posed(figure, { mouth: { y: -2.5, scale: [1.014, 1.036] } }),
  moves: {
    ...rise(2.1, ...ARMS, ...FOREARMS, ...HANDS),
    face: { dx: -2.1, dy: -4.8 },
    eyes: { dx: -2.1, dy: -4.7 },
    mouth: { dx: -2.1, dy: -8.2, scaleY: 0.87 },
    ...STRETCH,
  },
};

/** Shakes a raised fist twice in a loop. */
function shake(fist: Layer, turn: number, half: number, full: number) {
  for (const start of [0, 8]) {
    fist.to(start + 2, { dturn: turn, dx: half, dy: -5.7 }).to(start + 4, { dturn: 2 * turn, dx: full, dy: -13.8 });
    fist.to(start + 6, { dturn: turn, dx: half, dy: -5.7 }).back(start + 8);
  }
}

export const CRYING: Mood = {
  eyes: Babycryexpression,
  mouth: 4,
  beats: [8, 16],
  order: [...HEAD, 'rightHand', 'rightForearm', 'leftHand', 'leftForearm', ...DRESSED],
  pose(figure, { sleeves }) {
    const { rightHand, leftHand } = posed(figure, {
      eyes: { x: 3.5, y: -57.2, scale: 1.375 },
      rightHand: { x: 95.8, y: 41.1, turn: -144.9, held: 3 },
      leftHand: { x: -97.1, y: 41.1, turn: 144.9, held: 3 },
      rightForearm: { x: 65.4, y: 77.2, skew: [-140.6, -140.6], held: 4 },
      leftForearm: { x: -66.5, y: 77.2, skew: [140.6, -39.4], held: 4 },
      rightArm: { x: 41, y: 31.4, skew: [-28.6, -25.3], pivot: [-0.3, -29.3] },
    });
    shake(rightHand, -41.9, 1.9, 1.5);
    shake(leftHand, 41.9, 0.1, 0.6);
    const leftArm = place(Babyhand01copy, {
      x: -41.2,
      y: 31.5,
      scale: [0.998, 0.997],
      skew: [28.6, -154.7],
      pivot: [-0.3, -29.3],
      held: sleeves ? 1 : 0,
    });
    return { ...figure, leftArm };
  },
  moves: {
    face: { dturn: 2.2, dx: 4.2, dy: 0.1 },
    eyes: { dturn: 2.2, dx: 3.2, dy: 0.3 },
    mouth: { dturn: 2.2, dx: 1.1 },
  },
  quick: {
    rightForearm: { dturn: -7.7, dx: 2.5, dy: -5.2 },
    leftForearm: { dturn: 7.2, dy: -5.9 },
    rightArm: { dturn: -5.5, dy: -0.6, scaleY: 0.95 },
    leftArm: { dturn: 5.5, dy: -0.7, scaleY: 0.95 },
    ...STRETCH,
  },
};

export const LAUGHING: Mood = {
  eyes: Eyefrontblink,
  mouth: 7,
  beats: [5, 10],
  moves: {
    ...rise(2, ...ARMS, ...FOREARMS),
    ...rise(2.4, ...HANDS),
    face: { dturn: 1.9, dx: 3.4, dy: -3.5 },
    eyes: { dturn: 1.9, dx: 2.6, dy: -3.3 },
    mouth: { dturn: 1.9, dx: 0.9, dy: -3.6 },
    ...STRETCH,
  },
};

/** One clap a loop, in front of her chest. */
export const CLAPPING: Mood = {
  eyes: Eyefrontblink,
  mouth: 7,
  beats: [5, 10],
  order: [...HANDS, ...HEAD, ...FOREARMS, ...DRESSED],
  pose: (figure) =>
    posed(figure, {
      mouth: { y: -7.3, scaleY: 0.801 },
      rightHand: { x: 23.3, y: 63.1, turn: 127.3, held: 1 },
      leftHand: { x: -13.5, y: 53.8, skew: [150.1, 150.1], held: 5 },
      rightForearm: { x: 71.9, y: 79.1, scaleY: 1.154, skew: [99.9, -81.7], held: 6 },
      leftForearm: { x: -74.4, y: 81.1, scaleY: 1.319, skew: [-106.2, -103.6], held: 6 },
      rightArm: { skew: [-21.6, -20.9] },
    }),
  moves: {
    rightHand: { turn: 119.1, dx: -9.8, dy: -3.2 },
    leftHand: { turn: 176.6, dx: 4.6, dy: 0.3 },
    rightForearm: { dturn: 2.1, dx: -4.9, dy: 0.8, scaleY: 1.22 },
    leftForearm: { dx: 1.9, dy: 0.6 },
    rightArm: { skew: [-15.2, -15.8], scaleY: 0.98, dy: -1.5 },
    leftArm: { skew: [15.6, 11.4], scaleY: 1.01, dy: -1.6 },
    face: { dturn: 1.5, dx: 2.6, dy: -2.1 },
    eyes: { dturn: 1.7, dx: 2, dy: -3.1 },
    mouth: { dturn: 1.5, dx: 0.9, dy: -1.5, scaleY: 0.97 },
    ...STRETCH,
  },
};
