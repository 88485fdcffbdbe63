import { Mc_Cowstandnomud } from '../animals/cow-standing.ts';
import { Symbol40 } from '../animals/ducklings.ts';
import { Symbol38 } from '../animals/ducks.ts';
import { Mc_Duckins3 } from '../animals/hatching.ts';
import { Symbol39 } from '../animals/hen.ts';
import { Mc_henallins3 } from '../animals/hen-yard.ts';
import { machine01 } from '../animals/milking.ts';
import { Mc_Sheepnormalcopy2 } from '../animals/sheep.ts';
import { clip, type Layer, place } from '../clip.ts';
import { wool } from '../shared/animal-leaves.ts';
import { HAT } from '../shared/baby-figure.ts';
import { babyPortrait } from '../shared/baby-portrait.ts';
import { Mc_Bucket001copy, Mc_eggbasket, saucebowlcopy5 } from '../shared/farm-props.ts';
import { hintBubble, requestPictures } from '../shared/hint-bubble.ts';
import { Glass, Symbol8 } from '../shared/prop-leaves.ts';
import { cloudshape } from '../shared/scenery-leaves.ts';
import { Mc_blanktractor } from '../shared/tractor.ts';
import { dadmask, dadmaskcopy } from '../shared/uncle-portraits.ts';
import { Symbol122 } from './table-cleared.ts';
import { Mc_bunplate, twoBananas } from './table-props.ts';

// What Mirel and her uncle ask for from breakfast to dusk, in their bubbles.

const cloud = () => place(cloudshape, { x: 0.3, y: 0.7, mirror: true, pivot: [-0.3, 0.3] });

const duck = () => place(Symbol38, { y: -16 });
const hen = () => place(Symbol39, { y: -14 });
const henHouse = { x: -47, y: 26.9, scale: 0.588 } as const;
export const Symbol121 = clip({ layers: [place(Mc_eggbasket, { scale: 1.2, held: 1 })] });
export const mirelhintcopy = babyPortrait(HAT);

export const hint103 = requestPictures(cloud(), {
  blank: [],
  banana_h: place(clip({ layers: twoBananas() }), { x: -8, y: -12 }),
  spoon_h: place('_415', { x: -48, y: -50, scale: 0.6 }),
  bottle_h: place('_416', { x: -20, y: -66, scale: 0.37 }),
  swing_h: place('_394', { x: -36, y: -62, scale: 0.55 }),
  // This bubble hangs upside down.
  duck_h: place('_393', { ...henHouse, y: -61 }),
  basket_h: place(Mc_eggbasket, { x: -3.9, y: -17.9, scale: 1.2, held: 0 }),
  egg_h: place(Mc_henallins3, { y: -38, scale: 1.25, held: 2 }),
  egg1_h: place(Mc_Duckins3, { y: -32, scale: 1.25, held: 7 }),
  uncle_h: place(dadmaskcopy, { x: -0.6, y: 2 }),
  duck1_h: duck(),
  duck_u: duck(),
  seed_h: place(saucebowlcopy5, { y: -14, scale: 1.2, held: 0 }),
  hen_h: hen(),
  'duck11_h duck12_h duck13_h duck14_h': place(Symbol40, { y: -14, scale: 1.6 }),
  door_h: place('_393', { ...henHouse, flip: true }),
  eggB_h: place(Symbol121, { x: -3.9, y: -17.9 }),
  tractor_h: place(Mc_blanktractor, { x: 1.1, y: -13.6, scale: 0.21, mirror: true }),
});

const bucket = (...milk: Layer[]) => [
  place('_404', { x: -30, y: -34, scale: 0.33 }),
  ...milk,
  place('_409', { x: -30, y: -39, scale: 0.33 }),
  place('_406', { x: -30, y: -62, scale: 0.33 }),
];
const tuft = (x: number, y: number) => place(wool, { x, y, scale: 0.9 });

export const hint103uncle = requestPictures(cloud(), {
  blank: [],
  bun_u: place(Mc_bunplate, { y: -12, scale: 2, held: 0 }),
  spoon_u: place('_415', { x: 55, y: -55, scale: 0.63, mirror: true }),
  glass_u: place(Glass, { y: -14 }),
  cow_u: place(Mc_Cowstandnomud, { y: -14, scale: 0.26, mirror: true, held: 0 }),
  table_u: place('_425', { x: -55, y: -56, scale: 0.52 }),
  foodD_u: place(Symbol122, { y: -12, scale: 1.3 }),
  bucket_u: bucket(),
  'machine_u machine1_u': place(machine01, { y: -12, scale: 0.36 }),
  'uncle2_u uncle_h': place(dadmask, { x: -0.6, y: 2 }),
  sheep_u: place(Mc_Sheepnormalcopy2, { y: -14, scale: 0.9, held: 0 }),
  'duck_u duck1_h': duck(),
  hen_h: hen(),
  'milk_u milk1_u': bucket(place(Symbol8, { x: 0, y: -28, scale: 0.72 })),
  wool1_u: [tuft(-18, -2), tuft(18, 0), tuft(0, -22)],
  wool_u: place(Mc_Bucket001copy, { y: -6, held: 3 }),
  lamp_u: place('_443', { x: -40, y: -54, scale: 0.45 }),
  woolR_u: place('_410', { x: -8, y: -64, scale: 0.55 }),
  tractor_u: place(Mc_blanktractor, { x: 1.1, y: -13.6, scale: 0.21 }),
});

export const Mc_HintinS3 = hintBubble(hint103, { x: -18, y: 14.4, scale: 0.8 }, (game) => game.actHint());
export const Mc_HintinS3uncle = hintBubble(hint103uncle, { x: -18, y: 13.4, scale: 0.8 }, (game) => game.actHint(), 3);
