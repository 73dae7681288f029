import { documents } from '@/platform/documents';

/** How files begin: JPEG, PNG, GIF, WebP, and the family of AVIF. */
const pictures = [/^\xff\xd8\xff/, /^\x89PNG/, /^GIF8/, /^RIFF.{4}WEBP/s, /^.{4}ftyp/s];

/** Readers of PDF files allow something before the mark. */
const BEGINNING = 1024;

/** What a file holds, whatever its name and its server say: these also send pages that tell of an error, with status 200. */
export async function readFileKind(file: string): Promise<'pdf' | 'picture' | undefined> {
  const start = String.fromCharCode(...(await documents.readBytes(file, BEGINNING)));
  if (pictures.some((beginning) => beginning.test(start))) return 'picture';
  return start.includes('%PDF-') ? 'pdf' : undefined;
}
