import type { RenderPageImage } from './types';

/** Without a screen there is nothing to draw with. */
export const renderPageImage: RenderPageImage = () => Promise.reject(new Error('no drawing here'));
