const FOLDER = 'image/';

/** Pictures are found by their names, which end in ".jpg" when the server gives no ending. Null for another file. */
export function pictureName(entry: string): string | null {
  if (!entry.startsWith(FOLDER)) return null;
  const name = entry.slice(FOLDER.length);
  return name.includes('.') ? name : `${name}.jpg`;
}
