import type { KeepViewPicture } from './types';

export const keepViewPicture: KeepViewPicture = async () => false;
