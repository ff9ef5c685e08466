// Turns samples into an MP3 from which every decoder gets back exactly as many samples.
import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Wave } from '../kit/wave.ts';

/** A `vbrQuality` of 7 or more would quietly lower the sample rate. */
const QUALITY = { vbrQuality: 5 };
const SAMPLES_A_FRAME = 1152;
const ENCODER_DELAY = 576;

type Encoder = Awaited<ReturnType<typeof createMp3Encoder>>;
let encoder: Encoder | undefined;

export async function toMp3(channels: Wave[]): Promise<Buffer> {
  encoder ??= await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: channels.length === 1 ? 1 : 2, ...QUALITY });
  // Each call reuses the encoder's memory, so its result is copied first.
  const music = Buffer.concat([Buffer.from(encoder.encode(channels)), Buffer.from(encoder.finalize())]);
  return Buffer.concat([infoFrame(music, channels), music]);
}

/**
 * Makes a silent first frame, which tells decoders how many samples the encoder added before and after the
 * sound. Without this frame a sound starts 25 ms late and a loop has a hole of 30 ms.
 */
function infoFrame(music: Buffer, channels: Wave[]): Buffer {
  const isMono = channels.length === 1;
  const frames = countFrames(music);
  const padding = frames * SAMPLES_A_FRAME - channels[0]!.length - ENCODER_DELAY;
  const frame = Buffer.alloc(208);
  const size = frame.length + music.length;
  frame.writeUInt32BE(isMono ? 0xfffb50c0 : 0xfffb5040, 0);

  const xing = isMono ? 21 : 36;
  const hasFramesSizeSeekQuality = 15;
  frame.write('Xing', xing, 'latin1');
  frame.writeUInt32BE(hasFramesSizeSeekQuality, xing + 4);
  frame.writeUInt32BE(frames, xing + 8);
  frame.writeUInt32BE(size, xing + 12);
  for (let percent = 0; percent < 100; percent++) frame[xing + 16 + percent] = Math.floor(percent * 2.56);
  frame.writeUInt32BE(50, xing + 116);

  const lame = xing + 120;
  frame.write('LAME3.100', lame, 'latin1');
  frame.writeUIntBE((ENCODER_DELAY << 12) | padding, lame + 21, 3);
  frame.writeUInt32BE(size, lame + 28);
  frame.writeUInt16BE(checksum(music), lame + 32);
  frame.writeUInt16BE(checksum(frame.subarray(0, lame + 34)), lame + 34);
  return frame;
}

const KILOBITS = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];

function countFrames(music: Buffer): number {
  let count = 0;
  for (let at = 0; at + 4 <= music.length; count++) {
    const [, version = 0, rates = 0] = music.subarray(at, at + 3);
    const isAsExpected = music[at] === 0xff && (version & 0xfe) === 0xfa && (rates & 0x0c) === 0;
    if (!isAsExpected) throw new Error(`The encoder wrote something else than MP3 at ${RATE} Hz.`);
    at += Math.floor((144000 * KILOBITS[rates >> 4]!) / RATE) + ((rates >> 1) & 1);
  }
  return count;
}

/** CRC-16, polynomial A001. */
function checksum(bytes: Buffer): number {
  let crc = 0;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >> 1) ^ 0xa001 : crc >> 1;
  }
  return crc;
}
