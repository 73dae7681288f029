import type { ImageContentFit } from 'expo-image';

/** How a picture fills its place, by the names that configurations use. */
export const imageFits: Record<'cover' | 'contain' | 'stretch' | 'center' | 'repeat', ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
  repeat: 'cover',
};
