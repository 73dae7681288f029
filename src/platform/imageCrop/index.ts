/*
 * Cuts the region with the native image library, which saves the PNG under an address of its own;
 * that file is then moved to its place.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { documents, moveIn } from '../documents';
import type { CropImage } from './types';

export const cropImage: CropImage = async (from, to, { x, y, width, height }) => {
  const context = ImageManipulator.manipulate(documents.toUrl(from));
  const picture = await context.crop({ originX: x, originY: y, width, height }).renderAsync();
  const { uri } = await picture.saveAsync({ format: SaveFormat.PNG, compress: 1 });
  await moveIn(uri, to);
};
