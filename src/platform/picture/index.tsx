import { Image } from 'expo-image';
import type { PictureView, PreloadPicture } from './types';

export type { PictureFit } from './types';

export const preloadPicture: PreloadPicture = (address) => void Image.prefetch(address, 'memory');

export const Picture: PictureView = ({ transition, ...props }) => (
  <Image {...props} transition={transition ? { duration: transition, timing: 'ease-out' } : null} />
);
