import assert from 'node:assert/strict';
import { mock, test } from 'node:test';
import { Mc_Babayduck, thirdDuckling } from '../src/clips/animals/ducklings-yard.ts';
import { Mc_duckeating } from '../src/clips/animals/ducks.ts';
import { Mc_Henreating } from '../src/clips/animals/hen.ts';
import { pigeatingapple } from '../src/clips/animals/pig.ts';
import { movinginwater } from '../src/clips/animals/pond.ts';
import { type Definition, Stage } from '../src/stage/index.ts';
import { startGame } from './playing.ts';

/** Lets an animal live alone for some ticks, and tells after which ones it had eaten enough. */
function live(animal: Definition, ticks: number, state: object) {
  const enough: number[] = [];
  let now = 0;
  const done = () => void enough.push(now);
  const game = { eatHen: 0, eatDuck: 0, eatHenDone: done, eatDuckDone: done, currentStep: null, ...state };
  const stage = new Stage({} as CanvasRenderingContext2D, game);
  stage.draw = () => {};
  const clip = stage.add(animal);
  for (now = 1; now <= ticks; now++) stage.tick();
  return { enough, clip };
}

test('the birds eat as often as the story of their level wants', () => {
  for (const [bird, state, expected] of [
    [Mc_Henreating, { currentLevel: 2 }, [279, 559]],
    [Mc_Henreating, { currentLevel: 3 }, [139, 279, 419, 559]],
    [Mc_Henreating, { currentLevel: 3, eatHen: 5 }, [69, 209, 349, 489]],
    [Mc_Henreating, { currentLevel: 3, goHen: true }, []],
    [Mc_Henreating, { currentLevel: 3, henStop: true }, []],
    [Mc_duckeating, { currentLevel: 2 }, [149]],
    [Mc_duckeating, { currentLevel: 3 }, []],
  ] as const) {
    assert.deepEqual(live(bird, 600, state).enough, [...expected], JSON.stringify(state));
  }
});

test('the pig walks to its second apple once and never goes back', () => {
  const { clip } = live(pigeatingapple, 180, {});
  assert.equal(clip.currentFrame, 109);
  const seen = new Set<number>();
  for (let tick = 0; tick < 500; tick++) {
    clip.stage.tick();
    seen.add(clip.currentFrame);
  }
  assert.equal(Math.min(...seen), 109);
});

test('the duck leaves the water at the end of a lap, if the hen has eaten and there is a yard to go to', () => {
  const sent: unknown[] = [];
  const listening = { gotoAndStop: (to: unknown) => sent.push(to) };
  const currentStep = { nest_d: listening, pond: listening };
  live(movinginwater, 400, { eatHen: 1 });
  live(movinginwater, 400, { currentStep });
  assert.deepEqual(sent, []);
  const { clip } = live(movinginwater, 400, { currentStep, eatHen: 1 });
  assert.deepEqual(sent, ['go_from_pond', 0]);
  assert.equal(clip.currentFrame, 179);
});

test('each duckling walks all the way to the seed, though another is there already', () => {
  const { clip: first } = live(Mc_Babayduck, 0, {});
  const third = first.stage.add(thirdDuckling);
  first.gotoAndStop('walk_food');
  const states = [];
  for (let tick = 0; tick < 200; tick += 50) {
    if (tick === 50) third.gotoAndStop('walk_food');
    for (let i = 0; i < 50; i++) first.stage.tick();
    states.push(`${first.currentLabel} ${third.currentLabel}`);
  }
  assert.deepEqual(states, ['walk_food normal', 'eat walk_food', 'eat eat', 'eat eat']);
});

test('hen and duck come out for the seed one after the other, and the duck finds back to her eggs', () => {
  mock.timers.enable({ apis: ['setTimeout'] });
  const { game, click, run, child } = startGame();
  game.currentLevel = 2;
  click('welcome.BtnPlay');
  run(8);
  click('tutorial.BtnStart');
  while (!game.currentStep) run(1);
  run(40);
  mock.timers.reset();
  const scene = (name: string) => child(`currentStep.${name}`);
  scene('nest_d').gotoAndStop('run_no_egg');
  const seen: string[] = [];
  for (let tick = 0; tick < 800; tick++) {
    run(1);
    if (tick === 100) game.henShow = true;
    const shown = ['nest_d', 'pond', 'duck', 'hen'].filter((name) => scene(name).visible);
    const now = shown.map((name) => scene(name).currentLabel).join();
    if (now !== seen.at(-1)) seen.push(now);
  }
  assert.deepEqual(seen, [
    'run_no_egg,blank',
    'empty,splash',
    'empty,roam_in_water',
    'empty,roam_in_water,walk1',
    'empty,roam_in_water,eat',
    'go_from_pond,blank,eat',
    'normal,blank,eat',
    'run_with_egg,blank,eat',
    'with_egg,blank,walk1,eat',
    'with_egg,blank,walk1,walk1',
    'with_egg,blank,eat,walk1',
    'with_egg,blank,walk,walk1',
    'sit_on_egg,blank,walk1',
    'normal,blank,walk1',
  ]);
});
