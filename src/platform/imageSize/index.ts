import { Image } from 'react-native';

type Size = { width: number; height: number };

/** Pixels of the picture at an address that a view could show. Rejects when there is none or it can't be read. */
export const measureImage = (url: string): Promise<Size> =>
  new Promise((resolve, reject) => Image.getSize(url, (width, height) => resolve({ width, height }), reject));
