/*
 * Draws the page right in the browser, with no queue and no host. The address is returned only
 * after the bytes have been written.
 */
import { documents } from '../documents';
import { drawPageImage } from '../pageDrawing/drawPageImage.dom';
import { pageLibrary } from '../pageDrawing/storedPages.web';
import { imageAddress } from './imageAddress';
import type { RenderPageImage } from './types';

export const renderPageImage: RenderPageImage = async (file, pageIndex, scale) => {
  const image = await drawPageImage(pageLibrary, file, pageIndex, scale);
  const address = imageAddress(file, pageIndex);
  await documents.write(address, new Uint8Array(await image.file.arrayBuffer()));
  return { address, width: image.width, height: image.height };
};

/**
 * Renders nothing, since drawing here doesn't depend on a mounted component.
 */
export const PageImageHost = () => null;
