import { paintImage } from '../paper/draw/imagePainter';
import { libraryRequire } from '../paper/draw/loadLibrary';
import { pictureMark } from '../paper/draw/picture';

const SIZE = { width: 640, height: 360 };
const FRAMES = 60;
const PER_SECOND = 12;
/** Points that the camera goes sideways, and back again. */
const WAY = 120;

/** The image data of a lossy WebP file, which is a single picture of a VP8 film. */
function readVp8(webp: Uint8Array): Uint8Array {
  const view = new DataView(webp.buffer, webp.byteOffset, webp.byteLength);
  for (let at = 12; at + 8 <= webp.length; ) {
    const name = String.fromCharCode(...webp.subarray(at, at + 4));
    const length = view.getUint32(at + 4, true);
    if (name === 'VP8 ') return webp.subarray(at + 8, at + 8 + length);
    at += 8 + length + (length % 2);
  }
  throw new Error('The picture is not lossy.');
}

/** A short film of a picture, with the camera going along it. */
export async function makeFilm(picture: string): Promise<Uint8Array> {
  const library: typeof import('mediabunny') = libraryRequire('mediabunny');
  const { BufferTarget, EncodedPacket, EncodedVideoPacketSource, Output, WebMOutputFormat } = library;
  const output = new Output({ format: new WebMOutputFormat(), target: new BufferTarget() });
  const video = new EncodedVideoPacketSource('vp8');
  output.addVideoTrack(video, { frameRate: PER_SECOND });
  await output.start();
  const decoderConfig = { codec: 'vp8', codedWidth: SIZE.width, codedHeight: SIZE.height };
  for (let frame = 0; frame < FRAMES; frame++) {
    const x = (-WAY * (1 - Math.cos((2 * Math.PI * frame) / FRAMES))) / 2;
    const marks = [pictureMark(picture, { x, y: 0, width: SIZE.width + WAY, height: SIZE.height })];
    const webp = await paintImage({ ...SIZE, scale: 1, marks, format: 'webp' });
    await video.add(new EncodedPacket(readVp8(webp), 'key', frame / PER_SECOND, 1 / PER_SECOND), { decoderConfig });
  }
  await output.finalize();
  return new Uint8Array(output.target.buffer ?? []);
}
