import type { Page } from 'playwright-core';
import type { State } from '../../src/game/state.ts';
import type { Clip } from '../../src/stage/index.ts';
import type { SoundPlayer } from '../../src/stage/sound.ts';

declare const game: State & { shell: { sounds: SoundPlayer } };
declare const speaker: AnalyserNode;

/** Runs in the page before the game: hears what goes to the loudspeaker. */
function listenIn() {
  const { connect } = AudioNode.prototype as { connect: (to: AudioNode) => AudioNode };
  Object.assign(AudioNode.prototype, {
    connect(this: AudioNode, to: AudioNode) {
      if (to instanceof AudioDestinationNode) {
        const speaker = new AnalyserNode(to.context, { fftSize: 8192 });
        connect.call(this, speaker);
        Object.assign(window, { speaker });
      }
      return connect.call(this, to);
    },
  });
}

const loudness = () => {
  const wave = new Float32Array(speaker.fftSize);
  speaker.getFloatTimeDomainData(wave);
  return speaker.context.state === 'running' ? Math.max(...wave.map(Math.abs)) : 0;
};

const look = () => ({
  screen: (['youWin', 'levelUp', 'currentStep', 'tutorial', 'creditScreen', 'instruction', 'welcome'] as const).find(
    (name) => game[name],
  ),
  screens: game.stage.screens.length,
  music: game.shell.sounds.playing.map(({ id }) => id).filter((id) => /^(Welcome|Win|Ingame)/.test(id)),
  volume: Object.entries(game).find(([name, sound]) => name.endsWith('MSC') && sound)?.[1].volume,
});

/** Where a clip of the shown screen is drawn, in the page's pixels. */
const spot = (path: string) => {
  // A screen that has just come is not drawn before the next tick.
  game.stage.draw();
  const clip = path.split('.').reduce<Clip>((clip, name) => (clip as never)[name], game as never);
  const canvas = document.getElementById('canvas') as HTMLCanvasElement;
  const { left, top, width, height } = canvas.getBoundingClientRect();
  return [left + (clip.world[4] * width) / canvas.width, top + (clip.world[5] * height) / canvas.height] as const;
};

/** Plays on a page by eye and ear. */
export async function playerAt(page: Page) {
  await page.addInitScript(listenIn);
  return {
    look: () => page.evaluate(look),
    spot: (path: string) => page.evaluate(spot, path),
    /** Waits until it is loud or silent. */
    async hear(wanted: 'sound' | 'silence') {
      const isLoud = async () => (await page.evaluate(loudness)) > 0.001;
      for (let tries = 0; (await isLoud()) !== (wanted === 'sound'); tries++) {
        if (tries > 2000) throw new Error(`no ${wanted} within minutes`);
        await new Promise((resolve) => setTimeout(resolve, 50));
      }
    },
  };
}
