/*
 * Makes a WAV file of bell strokes in memory. Each bell is computed once, then added into a buffer
 * of floats at the beats, and the sum is squeezed to one byte a sample behind a header.
 */
import { createRandom } from '../paper/random';

const RATE = 11_025;
const HEADER = 58;
const BEAT = 0.42;
/** A bell rings over so many beats. */
const RINGING = 5;
const scale = [0, 2, 4, 7, 9, 12, 14, 16];

/** The telephone's eight bits: loud sounds coarse, quiet ones fine. */
function muLaw(sample: number): number {
  const sign = sample < 0 ? 0x80 : 0;
  // The cap keeps overlapping bells within range, so the exponent is at most 7. Silence gives 132,
  // exponent 0 and the byte 0xff.
  const size = Math.min(Math.abs(sample) * 32_635, 32_635) + 132;
  const exponent = Math.max(Math.floor(Math.log2(size)) - 7, 0);
  return ~(sign | (exponent << 4) | ((size >> (exponent + 3)) & 0x0f)) & 0xff;
}

function header(samples: number): Buffer {
  const bytes = Buffer.alloc(HEADER);
  bytes.write('RIFF', 0);
  // RIFF counts what follows its first 8 bytes: the other 50 of the header and one byte per
  // sample.
  bytes.writeUInt32LE(HEADER - 8 + samples, 4);
  bytes.write('WAVEfmt ', 8);
  bytes.writeUInt32LE(18, 16);
  bytes.writeUInt16LE(7, 20);
  bytes.writeUInt16LE(1, 22);
  bytes.writeUInt32LE(RATE, 24);
  bytes.writeUInt32LE(RATE, 28);
  bytes.writeUInt16LE(1, 32);
  bytes.writeUInt16LE(8, 34);
  bytes.write('fact', 38);
  bytes.writeUInt32LE(4, 42);
  bytes.writeUInt32LE(samples, 46);
  bytes.write('data', 50);
  bytes.writeUInt32LE(samples, 54);
  return bytes;
}

const ringing = Math.floor(BEAT * RINGING * RATE);

/** One stroke of a bell, which dies away. */
function strike(halfTones: number): Float32Array {
  const step = (2 * Math.PI * 262 * 2 ** (halfTones / 12)) / RATE;
  return Float32Array.from({ length: ringing }, (_, at) => {
    // The rise over the first 60 samples avoids a click at the start of the stroke.
    const loudness = 0.22 * Math.exp((-4 * at) / ringing) * Math.min(at / 60, 1);
    return loudness * (Math.sin(step * at) + 0.3 * Math.sin(2.76 * step * at));
  });
}

/** A carillon that plays its own tune for each episode. */
export function ringBells(seed: string, seconds: number): Uint8Array {
  const random = createRandom(seed);
  const bells = scale.map(strike);
  const samples = seconds * RATE;
  // Room for the last strokes to ring out in full; the copy below drops what lies past the wanted
  // length.
  const sound = new Float32Array(samples + ringing);
  for (let start = 0; start < samples; start += Math.floor(BEAT * RATE)) {
    // Drawn before the pause is decided, so a silent beat uses up a pick too. Swapping the two
    // would change the tunes.
    const bell = random.pick(bells);
    // Sometimes the ringer takes a breath.
    if (random.next() < 0.2) continue;
    for (let at = 0; at < ringing; at++) sound[start + at] = (sound[start + at] ?? 0) + (bell[at] ?? 0);
  }
  const bytes = new Uint8Array(samples);
  for (let at = 0; at < samples; at++) bytes[at] = muLaw(sound[at] ?? 0);
  return Buffer.concat([header(samples), bytes]);
}
