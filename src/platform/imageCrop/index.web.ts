/*
 * Takes the region out of the stored bytes as a bitmap, draws it on an off-screen canvas of the
 * same size and stores that as PNG.
 */
import { documents } from '../documents';
import type { CropImage } from './types';

export const cropImage: CropImage = async (from, to, { x, y, width, height }) => {
  const picture = await createImageBitmap(new Blob([await documents.readBytes(from)]), x, y, width, height);
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')?.drawImage(picture, 0, 0);
  picture.close();
  const png = await canvas.convertToBlob({ type: 'image/png' });
  await documents.write(to, new Uint8Array(await png.arrayBuffer()));
};
