import {
  Eyefrontblinklookatbottle01,
  Eyefrontblinklookathat,
  Eyefrontblinklookatsheep,
} from '../shared/baby-eyes-front.ts';
import { body, HAT } from '../shared/baby-figure.ts';
import { CALM, CLAPPING, LAUGHING } from '../shared/baby-moods.ts';

// Mirel in the yard, seen from the front: she looks at what happens there.

const BREATH = { moves: { body: { scaleY: 1.01 } } };

export const bodyBabynormallookatuncle = body(CALM, HAT, { eyes: Eyefrontblinklookathat });
export const bodyBabynormallookuncle = body(CALM, HAT, { eyes: Eyefrontblinklookathat });
export const bodyBabynormallookingatsheep = body(CALM, HAT, { ...BREATH, eyes: Eyefrontblinklookatsheep });
export const bodyBabynormalhatcopy = body(CALM, HAT, { ...BREATH, eyes: Eyefrontblinklookatbottle01 });
export const bodyBabylaughathen = body(LAUGHING, HAT, { eyes: Eyefrontblinklookatbottle01 });
export const bodyBabyclapinghat_look_down = body(CLAPPING, HAT, { eyes: Eyefrontblinklookatbottle01 });
