/*
 * Replaces preloading with a function that fetches nothing.
 */
import type { PreloadPicture } from './types';

export const preloadPicture: PreloadPicture = () => {};
