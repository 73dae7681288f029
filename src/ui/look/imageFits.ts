import type { PictureFit } from '@/platform/picture';

/** How a picture fills its place, by the names that configurations use. */
export const imageFits: Record<'cover' | 'contain' | 'stretch' | 'center' | 'repeat', PictureFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
  repeat: 'cover',
};
