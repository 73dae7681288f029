import { readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

/** Newsreader, which was drawn for news on screens. Each file is a face of its own, whose weight texts don't name. */
const files: Record<string, string> = {
  titel: '700Bold/Newsreader_700Bold',
  text: '400Regular/Newsreader_400Regular',
  kursiv: '400Regular_Italic/Newsreader_400Regular_Italic',
};

export const fontFiles = [
  { name: 'Morgenglocke Titel', url: 'schriften/titel.ttf' },
  { name: 'Morgenglocke Text', url: 'schriften/text.ttf' },
  { name: 'Morgenglocke Kursiv', url: 'schriften/kursiv.ttf' },
];

/** The highest letters, such as "Ü", in parts of the type size. */
const HIGHEST = 0.9;

/**
 * The face says that its lines are lower than its "Ü", and devices cut off what stands above a line. Here the font's own
 * tables get the true height.
 */
function heightenLines(font: Buffer): Buffer {
  const tableAt = (tag: string): number => {
    for (let entry = 12; entry < 12 + 16 * font.readUInt16BE(4); entry += 16) {
      if (font.toString('latin1', entry, entry + 4) === tag) return font.readUInt32BE(entry + 8);
    }
    throw new Error(`the font has no ${tag}`);
  };
  const height = Math.round(HIGHEST * font.readUInt16BE(tableAt('head') + 18));
  font.writeInt16BE(height, tableAt('hhea') + 4);
  font.writeInt16BE(height, tableAt('OS/2') + 68);
  font.writeUInt16BE(height, tableAt('OS/2') + 74);
  return font;
}

export async function readFont(name: string): Promise<Buffer | undefined> {
  const folder = dirname(require.resolve('@expo-google-fonts/newsreader/package.json'));
  const file = Object.hasOwn(files, name) ? files[name] : undefined;
  return file ? heightenLines(await readFile(join(folder, `${file}.ttf`))) : undefined;
}

/** For the pages of the web site. */
export const fontStyles = (origin = '') =>
  ['Titel', 'Text', 'Kursiv']
    .map(
      (name) =>
        `@font-face { font-family: 'Morgenglocke ${name}'; src: url('${origin}/config/schriften/${name.toLowerCase()}.ttf'); }`,
    )
    .join('\n  ');
