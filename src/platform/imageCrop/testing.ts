import { documents } from '../documents/testing';
import type { CropImage } from './types';

/** Notes the region in place of the picture. */
export const cropImage: CropImage = async (from, to, region) => {
  await documents.readBytes(from);
  await documents.write(to, JSON.stringify(region));
};
