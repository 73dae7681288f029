export { preloadPicture } from '@/platform/picture/testing';
/**
 * As a plain string, it makes React create a host element of that name.
 */
export const Picture = 'Picture';
