import type { Definition } from '../../stage/index.ts';
import { clip, type Layer, type Placing, place } from '../clip.ts';
import { states, thereAndBack } from '../families.ts';
import { backnest, EGG, uppernest } from '../shared/animal-leaves.ts';
import { Mc_Hengoingout, Mc_Hennormal, Mc_Henreating, Mc_Henroamingherethere } from './hen.ts';

/** From her nest to the doorway, where the hen of the yard takes over. */
const [SEAT, DOORWAY] = [
  { x: 2.6, y: -5.8 },
  { x: -97.6, y: 15 },
];

export const hengoingout = clip({
  frames: 13,
  layers: [place(Mc_Hengoingout, SEAT).to(12, DOORWAY)],
  scripts: {
    12: (out, { currentStep }) => {
      out.stop();
      currentStep.hen.visible = true;
      currentStep.hen.gotoAndStop('walk1');
      currentStep.nest_h.gotoAndStop('empty');
    },
  },
});
export const hengoingoutcopy = clip({
  frames: 13,
  layers: [place(Mc_Hengoingout, { ...DOORWAY, mirror: true }).to(12, SEAT)],
});

const [HOME, FAR] = [
  { x: -0.1, y: -4.6 },
  { x: -300.1, y: 19.4 },
];

/** She walks to and fro, and stops on this frame if there is something to eat. */
const wandering = (far: Placing, stop: number) =>
  clip({
    frames: 120,
    layers: [thereAndBack(Mc_Henroamingherethere, HOME, far)],
    scripts: {
      [stop]: (walk, game) => {
        if (!game.henShow && !game.goHen) return;
        walk.stop();
        game.henShow = false;
        game.currentStep.hen.gotoAndStop('eat');
      },
    },
  });
export const roaming = wandering(FAR, 59);

export const goingtonest = clip({
  frames: 60,
  layers: [place(Mc_Henroamingherethere, { ...FAR, mirror: true, synched: 0 }).to(59, { ...HOME, synched: 0 })],
  scripts: { 59: (walk) => walk.stop() },
});

const outside = (wanders: Definition, eating: Placing) => {
  const walk = place(wanders).as('h1');
  return states(
    [
      ['', place('_325', { x: -28, y: 10, scale: [0.61, 0.523] })],
      ['walk', walk],
      ['walk1', walk],
      ['eat', place(Mc_Henreating, eating)],
      ['go_back', goingtonest],
    ],
    {},
  );
};
export const Mc_henoutside = outside(roaming, { ...FAR, mirror: true });
/** In the third level she keeps away from the basket and the boots that stand at the far end, and eats near her house. */
export const henByHerHouse = outside(wandering({ x: -230.1, y: 19.4 }, 17), { x: -66.4, y: 2.3 });

const rim = () => place(uppernest, { x: -2.8, y: 25.3 });
const nest = (...within: readonly Layer[]) => clip({ layers: [rim(), ...within] });
const behind = () => [place(backnest, { y: 16.8 })];
const hen = nest(place(Mc_Hennormal, SEAT));
/** Her nest in the second level; she hops over its rim. */
export const Mc_henall = states(
  [
    ['empty', rim()],
    ['hen', hen],
    ['go_out', clip({ layers: [place(hengoingout), rim()] })],
    ['go_back', clip({ layers: [place(hengoingoutcopy), rim()] })],
  ],
  {},
  behind(),
);

const threeEggs = () => [
  place(EGG, { x: 9.1, y: 23.7, scale: [0.153, 0.139], skew: [-40.4, 161.3] }),
  place(EGG, { x: -12.8, y: 21.9, scale: [0.166, 0.123], skew: [-142.7, 22.5] }),
  place(EGG, { x: 0.8, y: 13.2, scale: [0.121, 0.167], skew: [-69.3, 123.9] }),
];
/** Her eggs as they are carried. */
export const MC_egg_drag_L3 = clip({
  layers: [place(clip({ layers: threeEggs() }), { scale: 1.35, pivot: [-1, 18] })],
});

/** Her nest in the third level. */
export const Mc_henallins3 = states(
  [
    ['blank', rim()],
    ['normal', hen],
    ['with_egg', nest(...threeEggs())],
  ],
  {},
  behind(),
);
