import { pathParts } from './pathParts';
import { DOCUMENTS } from './privateFiles';

/** Where the browser's service worker answers for the documents folder. */
export const ROOT = `/${DOCUMENTS}/`;

/** The place of a document in the browser's private file system. */
export const privatePath = (address: string): string[] => [DOCUMENTS, ...pathParts(ROOT, address)];
