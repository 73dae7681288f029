import { documents } from '@/platform/documents';

/** Pictures are found by their names, which end in ".jpg" when the server gives no ending. */
export async function importPictures(from: string, to: string): Promise<void> {
  const move = (name: string) => documents.move(from + name, to + (name.includes('.') ? name : `${name}.jpg`));
  await Promise.all((await documents.list(from)).map(move));
}
