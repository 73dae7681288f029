import { Image } from 'expo-image';
import type { PictureView, PreloadPicture } from './types';

export type { PictureFit } from './types';

/** The library fetches ahead only what lies on a server, and a stored picture is quickly read. */
export const preloadPicture: PreloadPicture = () => {};

export const Picture: PictureView = ({ transition, ...props }) => (
  <Image {...props} transition={transition ? { duration: transition, timing: 'ease-out' } : null} />
);
