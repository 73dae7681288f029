import { documents } from '../documents';
import type { LoadFonts } from './types';

/** By their names. One that is loaded again takes the place of the last. */
const installed = new Map<string, FontFace>();

export const loadFonts: LoadFonts = async (fonts) => {
  await documents.ready();
  await Promise.all(
    Object.entries(fonts).map(async ([name, address]) => {
      const font = new FontFace(name, `url("${documents.toUrl(address)}")`);
      await font.load();
      document.fonts.add(font);
      const last = installed.get(name);
      if (last) document.fonts.delete(last);
      installed.set(name, font);
    }),
  );
};
