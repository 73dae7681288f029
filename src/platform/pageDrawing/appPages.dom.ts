import { fileUrl } from '../documents/fileUrl';
import { createPageLibrary, type PageLibrary } from './pageLibrary.dom';
import { readLocalFile } from './readLocalFile.dom';

/** Draws pages in a web view. It reads their files itself: on the way through the app each would be copied many times. */
export const createAppPages = (readVersion: (address: string) => Promise<string>): PageLibrary =>
  createPageLibrary(
    { version: readVersion, read: async (address) => new Uint8Array(await readLocalFile(fileUrl(address))) },
    // There are several such views, and each shows one page after the other.
    { openPages: 1, pictures: 1 },
  );
