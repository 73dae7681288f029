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

export async function readFont(name: string): Promise<Buffer | undefined> {
  const folder = dirname(require.resolve('@expo-google-fonts/newsreader/package.json'));
  const file = Object.hasOwn(files, name) ? files[name] : undefined;
  return file ? readFile(join(folder, `${file}.ttf`)) : undefined;
}

/** For the pages of the web site. */
export const fontStyles = (origin = '') =>
  ['Titel', 'Text', 'Kursiv']
    .map(
      (name) =>
        `@font-face { font-family: 'Morgenglocke ${name}'; src: url('${origin}/config/schriften/${name.toLowerCase()}.ttf'); }`,
    )
    .join('\n  ');
