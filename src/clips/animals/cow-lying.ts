import { clip, type Layer, type Placing, place } from '../clip.ts';
import { alike, each, type Moves } from '../families.ts';
import { ends } from '../scripts.ts';
import { CowLeg2, cowear, cowhair, cowtail, Horn, vxzvzvz } from '../shared/animal-leaves.ts';
import { Cowleg, cowbackleg, cowbody, coweye, coweyecopy, cownose, mc_cowface } from './cow-parts.ts';
import { cow, HEAD, MUDDY } from './cow-standing.ts';

// The cow as the level finds her: muddy, asleep, and then getting up.

const SMALL = 0.902;
const EYES = { x: -109.2, y: -86.1, scale: SMALL };

/** Her legs are folded under her. Front to back. */
const lyingCow = () => ({
  hair: place(cowhair, { x: -99.7, y: -126, scale: SMALL }),
  nearEye: place(coweyecopy, EYES),
  farEye: place(coweye, EYES),
  nearEar: place(cowear, { x: -65.1, y: -88.2, scale: SMALL, pivot: [-27.2, -34.8] }),
  nearShin: place(CowLeg2, { x: -53.4, y: 128.4, scale: [0.91, 0.89], skew: [-81.1, -82.3] }),
  nearLeg: place(Cowleg, { x: -24.4, y: 88.1, scale: [0.906, 1], turn: 65.2, pivot: [0, -29.3], held: 1 }),
  nearHorn: place(Horn, { x: -71.5, y: -111.2, scale: SMALL, pivot: [-12.3, 9.6] }),
  nearHoof: place(vxzvzvz, { x: -34.9, y: 129.4, scale: 0.9, skew: [-125.2, -123.4], pivot: [7.5, -13.3] }),
  face: place(mc_cowface, { x: -82.7, y: -24, scale: SMALL, pivot: [35.4, 54.5], held: 0 }),
  farHorn: place(Horn, { x: -123.6, y: -105.3, scale: SMALL, mirror: true, pivot: [0, 20.2] }),
  hindLeg: place(cowbackleg, { x: 128.2, y: 39.8, turn: 45.5, pivot: [-0.1, -50.1], held: 1 }),
  hindHoof: place(vxzvzvz, { x: 57.7, y: 103.9, scale: 0.814, turn: 37.8, pivot: [-0.8, -14] }),
  body: place(cowbody, { x: 5.8, y: 16.9, held: 2 }),
  farShin: place(CowLeg2, { x: -116.2, y: 99.8, scale: [0.865, 0.846], skew: [-81.1, -82.2], pivot: [-0.1, -22.9] }),
  farLeg: place(Cowleg, { x: -69.5, y: 64.4, scale: [0.861, 0.95], turn: 65.2, pivot: [0, -29.4], held: 1 }),
  farHoof: place(vxzvzvz, { x: -79.5, y: 103.7, scale: 0.855, skew: [-125.2, -123.4], pivot: [7.5, -13.3] }),
  farEar: place(cowear, { x: -115.4, y: -103, scale: SMALL, mirror: true, turn: 17, pivot: [-27.9, -36.1] }),
  tail: place(cowtail, { x: 79.3, y: -40.9, scale: [0.968, 0.914], pivot: [-49.1, -87.2] }),
});
type Away = Moves<keyof ReturnType<typeof lyingCow>>;

const nod = (dturn: number, dx: number, dy: number): Placing => ({ dturn, dx, dy, about: [-82.7, -24] });

/** She breathes and flicks her ears; her breath steams from both nostrils. */
function sleeping() {
  const cow = lyingCow();
  for (const eye of [cow.nearEye, cow.farEye]) eye.from({ held: 4 });
  const breath = place(cownose, { x: -115, y: -53, scale: 0.75 }).to(14, { dy: -5, turn: 9 }).back(29);
  const farBreath = place(cownose, { x: -158, y: -50, scale: 0.75, mirror: true })
    .to(14, { dy: -7, dturn: 6 })
    .back(29);
  const [up, halfWay] = [nod(4.2, -2.9, -3), nod(2.1, -1.5, -1.5)];
  const away: Away = {
    ...alike(up, 'hair', 'nearEye', 'farEye', 'face', 'nearHorn', 'farHorn'),
    body: { y: 15.9, scale: 1.01 },
    tail: { scale: [0.97, 0.87], skew: [-2.6, -3.7] },
  };
  each(cow, away, (part, how) => part.to(14, how).back(29));
  const flick = (ear: Layer, first: number, second: number) =>
    ear
      .to(7, { ...halfWay, dturn: first })
      .to(14, up)
      .to(22, { ...halfWay, dturn: second })
      .back(29);
  flick(cow.nearEar, 11.3, 11.3);
  flick(cow.farEar, -1.6, -1.9);
  const layers = Object.values(cow);
  layers.splice(layers.indexOf(cow.farHorn), 0, farBreath);
  return clip({ frames: 30, layers: [breath, ...layers] });
}
export const Mc_cowsitsleep = sleeping();

const KNEE = [0, -22.9] as const;
const ANKLE = [0, -13.3] as const;
const HIP = [128.2, 39.8] as const;
const HALF_UP: Away = {
  ...alike(nod(-13.7, 15.3, -25.7), ...HEAD),
  body: { x: 18.4, y: -4.9 },
  nearLeg: { x: -8, y: 70.2 },
  nearShin: { x: -46, y: 88, pivot: KNEE, scaleY: 1.07, skew: [-43.4, -44.5] },
  nearHoof: { x: -12, y: 122, pivot: ANKLE, skew: [-30, -30] },
  farLeg: { x: -56.6, y: 56.4 },
  farShin: { x: -92, y: 74, skew: [-51.4, -52.5] },
  farHoof: { x: -62, y: 98, pivot: ANKLE, skew: [-30, -30] },
  ...alike({ dturn: -12.2, dx: 4.6, dy: -20.7, about: HIP }, 'hindLeg', 'hindHoof'),
  tail: { x: 72.7, y: -59.4, turn: -5.5 },
};
const NEARLY_UP: Away = {
  ...alike(nod(-16.4, 31.8, -60.3), ...HEAD),
  body: { x: 34.9, y: -32.7 },
  nearLeg: { x: 5.8, y: 46.2, scale: 0.92, skew: [40.7, 31.9] },
  nearShin: { x: -21, y: 82, scaleY: 1.35, skew: [-31.5, -31.6] },
  nearHoof: { x: 11, y: 134, skew: [-2, -0.2] },
  farLeg: { x: -38.5, y: 30.7, scale: 0.92, skew: [40.7, 31.9] },
  farShin: { x: -66, y: 68, scaleY: 1.3, skew: [-31.5, -31.6] },
  farHoof: { x: -35, y: 119, skew: [-2, -0.2] },
  ...alike({ dturn: -15.6, dx: 19.4, dy: -30.9, about: HIP }, 'hindLeg', 'hindHoof'),
  tail: { x: 108.7, y: -91.3, turn: 4.5 },
};

function gettingUp() {
  const lying = lyingCow();
  each(lying, HALF_UP, (part, how) => part.set(2, how));
  each(lying, NEARLY_UP, (part, how) => part.set(4, how));
  const standing = clip({ layers: Object.values(cow(MUDDY)) });
  return clip({
    frames: 10,
    layers: [
      ...Object.values(lying).map((part) => part.during([0, 5])),
      place(standing, { x: 24, y: -33 }).during([6]),
      place('_296', { x: -124, y: 79 }).set(6, { x: -82, y: 91.2, scale: [0.85, 1.17] }),
    ],
    scripts: { 9: ends('cowGotUp') },
  });
}
export const Mc_cowawake = gettingUp();
