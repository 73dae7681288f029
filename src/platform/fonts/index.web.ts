import { documents } from '../documents';
import type { LoadFonts } from './types';

export const loadFonts: LoadFonts = async (fonts) => {
  await documents.ready();
  await Promise.all(
    Object.entries(fonts).map(async ([name, address]) => {
      const font = new FontFace(name, `url("${documents.toUrl(address)}")`);
      await font.load();
      document.fonts.add(font);
    }),
  );
};
