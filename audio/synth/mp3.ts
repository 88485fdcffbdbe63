// MP3 files that play for exactly as long as their sound, so that loops have no gap.
//
// An MP3 encoder adds silence before and after the sound. Players cut it off again when the file starts
// with an information frame that tells how much to cut. The encoder writes none, so we do. We also feed it a little
// more than the sound at both ends (of a loop: the loop going on) and have that cut off too: the coder then never
// meets an edge at the seam.
import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Signal } from './signal.ts';

const FRAME = 1152; // samples in one MP3 frame
const ENCODER_DELAY = 576;

const encoder = await createMp3Encoder();

/** The file of one or two channels; `quality` goes from 0 (best, large) to 9. */
export function encodeMp3(channels: readonly Signal[], { loop, quality }: { loop: boolean; quality: number }) {
  const length = channels[0].length;
  const extended = channels.map((channel) => {
    const out = new Float32Array(length + 2 * FRAME);
    for (let i = 0; i < out.length; i++) {
      const at = i - FRAME;
      out[i] = (loop ? channel[(at + length * FRAME) % length] : channel[at]) ?? 0;
    }
    return out;
  });
  const count = channels.length === 1 ? 1 : 2;
  encoder.configure({ sampleRate: RATE, outputSampleRate: RATE, channels: count, vbrQuality: quality });
  const audio = Buffer.concat([Buffer.from(encoder.encode(extended)), Buffer.from(encoder.finalize())]);
  const frames = countFrames(audio);
  const before = ENCODER_DELAY + FRAME;
  return Buffer.concat([informationFrame(audio, frames, before, frames * FRAME - before - length), audio]);
}

const BITRATES = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];

function countFrames(audio: Buffer) {
  let frames = 0;
  for (let at = 0; at + 4 <= audio.length; frames++) {
    const bitrate = BITRATES[audio[at + 2] >> 4];
    if (audio[at] !== 0xff || !bitrate) throw new Error(`No MP3 frame at byte ${at}`);
    at += (144 * 1000 * bitrate) / RATE; // always whole at 48 kHz
  }
  return frames;
}

/** A silent first frame that holds the file's size and the samples to cut off before and after. */
function informationFrame(audio: Buffer, frames: number, before: number, after: number) {
  const frame = Buffer.alloc((144 * 64000) / RATE);
  const mono = audio[3] >> 6 === 3;
  frame.set([0xff, 0xfb, 0x54, audio[3]]); // MPEG 1 layer 3, 64 kbit/s, 48 kHz
  let at = 4 + (mono ? 17 : 32);
  frame.write('Xing', at, 'latin1');
  frame.writeUInt32BE(3, at + 4); // the next two fields are present
  frame.writeUInt32BE(frames, at + 8);
  frame.writeUInt32BE(frame.length + audio.length, at + 12);
  at += 16;
  frame.write('LAME3.100', at, 'latin1');
  frame[at + 9] = 4; // variable bit rate
  frame.writeUIntBE(before * 4096 + after, at + 21, 3);
  frame.writeUInt32BE(frame.length + audio.length, at + 28);
  frame.writeUInt16BE(crc16(frame.subarray(0, at + 34)), at + 34);
  return frame;
}

function crc16(bytes: Uint8Array) {
  let crc = 0;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >> 1) ^ 0xa001 : crc >> 1;
  }
  return crc;
}
