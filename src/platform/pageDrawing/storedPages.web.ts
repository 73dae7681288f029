/*
 * Sets up the browser's page library for stored documents, keeping up to four unused pages open
 * and four pictures.
 */
import { documents } from '../documents';
import { createPageLibrary } from './pageLibrary.dom';
import { readFileVersion } from './readFileVersion';

export const pageLibrary = createPageLibrary(
  { version: readFileVersion, read: (address) => documents.readBytes(address) },
  { openPages: 4, pictures: 4 },
);
