export interface SoundHandle {
  /** 0 to 1, under the player's own volume. */
  volume: number;
  stop(): void;
}

/** One sound may overlap itself this often; then its earliest playing gives way. */
const AT_ONCE = 4;
/** Files longer than this are music. */
const MUSIC_BYTES = 100_000;
/** Decoded, a piece of music takes 25 MB. So only few are kept: what plays, and what comes next. */
const MUSIC_DECODED = 2;
/** A sound held back by the browser for longer than this would come too late. */
const LATE = 500;

const clamp = (volume: number) => Math.min(Math.max(volume, 0), 1);

/** Turns to the new volume within about 10 ms, since a jump would click. */
const fade = (gain: GainNode, volume: number) => gain.gain.setTargetAtTime(volume, gain.context.currentTime, 0.0025);

class Playing implements SoundHandle {
  readonly asked = performance.now();
  private level = 1;
  private stopped = false;
  private nodes: { source: AudioBufferSourceNode; gain: GainNode } | undefined;

  constructor(
    readonly id: string,
    readonly loop: boolean,
    private readonly ended: (playing: Playing) => void,
  ) {}

  start(buffer: AudioBuffer, output: AudioNode) {
    if (this.stopped) return;
    const { context } = output;
    const source = new AudioBufferSourceNode(context, { buffer, loop: this.loop });
    const gain = new GainNode(context, { gain: 0 });
    this.nodes = { source, gain };
    fade(gain, this.level);
    source.connect(gain).connect(output);
    source.onended = () => {
      gain.disconnect();
      this.ended(this);
    };
    source.start();
  }

  get volume() {
    return this.level;
  }

  set volume(volume: number) {
    this.level = clamp(volume);
    if (this.nodes && !this.stopped) fade(this.nodes.gain, this.level);
  }

  stop() {
    if (this.stopped) return;
    this.stopped = true;
    this.ended(this);
    if (!this.nodes) return;
    const { source, gain } = this.nodes;
    fade(gain, 0);
    source.stop(gain.context.currentTime + 0.02);
  }
}

export class SoundPlayer {
  // The sounds are made for this rate; at another the seams of some loops can be heard.
  private readonly context = new AudioContext({ sampleRate: 48000 });
  private readonly output = new GainNode(this.context);
  private readonly effects = new Map<string, AudioBuffer>();
  private readonly music = new Map<string, ArrayBuffer>();
  /** The least recently used first. */
  private readonly decoded = new Map<string, Promise<AudioBuffer>>();
  private readonly sounding = new Set<Playing>();
  private readonly missing = new Set<string>();

  constructor() {
    this.output.connect(this.context.destination);
    // Browsers allow sound from the first touch on, and phones take it away again for a call or in the background.
    const wake = () => {
      if (this.context.state !== 'running' && !document.hidden) this.context.resume().catch(() => {});
    };
    for (const touch of ['pointerdown', 'pointerup', 'touchend', 'click', 'keydown']) {
      window.addEventListener(touch, wake, { capture: true, passive: true });
    }
    document.addEventListener('visibilitychange', wake);
    this.context.addEventListener('statechange', () => {
      if (this.context.state !== 'running') return;
      for (const playing of this.sounding) {
        if (!playing.loop && performance.now() - playing.asked > LATE) playing.stop();
      }
    });
  }

  async add(id: string, file: ArrayBuffer) {
    if (file.byteLength > MUSIC_BYTES) this.music.set(id, file);
    else this.effects.set(id, await this.context.decodeAudioData(file));
  }

  /** Loops go on without a gap until they are stopped. */
  play(id: string, loop = false): SoundHandle {
    const playing = new Playing(id, loop, (ended) => this.sounding.delete(ended));
    const effect = this.effects.get(id);
    if (!effect && !this.music.has(id)) {
      if (!this.missing.has(id)) console.warn(`There is no sound ${id}`);
      this.missing.add(id);
      return playing;
    }
    const same = [...this.sounding].filter((other) => other.id === id);
    // Started again, a loop takes its own place: the game knows only the last one, to stop it.
    if (loop) for (const other of same) other.stop();
    else if (same.length >= AT_ONCE) same[0]?.stop();
    this.sounding.add(playing);
    if (effect) playing.start(effect, this.output);
    else
      this.decode(id).then(
        (buffer) => playing.start(buffer, this.output),
        () => playing.stop(),
      );
    return playing;
  }

  /** Gets music ready, so that it begins at once when it is played next. */
  async prepare(id: string) {
    if (this.music.has(id)) await this.decode(id).catch((error) => console.warn(`${id}: ${error}`));
  }

  set volume(volume: number) {
    fade(this.output, clamp(volume));
  }

  /** The sounds that play now, for tests and the console. */
  get playing(): readonly { readonly id: string; readonly loop: boolean }[] {
    return [...this.sounding];
  }

  private decode(id: string) {
    // Decoding empties the data it is given.
    const buffer = this.decoded.get(id) ?? this.context.decodeAudioData((this.music.get(id) as ArrayBuffer).slice(0));
    this.decoded.delete(id);
    this.decoded.set(id, buffer);
    for (const oldest of this.decoded.keys()) if (this.decoded.size > MUSIC_DECODED) this.decoded.delete(oldest);
    return buffer;
  }
}
