import { createPageLibrary, type PageLibrary } from './pageLibrary.dom';

/** Draws pages in a web view, which gets their files from the app: as base64, the only form that passes between them. */
export const createAppPages = (readFile: (address: string) => Promise<string>): PageLibrary =>
  createPageLibrary({
    // For another file the app makes a new web view.
    version: async () => '',
    async read(address) {
      // The browser decodes a data address much faster than a script could.
      const answer = await fetch(`data:application/octet-stream;base64,${await readFile(address)}`);
      return new Uint8Array(await answer.arrayBuffer());
    },
  });
