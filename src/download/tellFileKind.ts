/** How files begin: JPEG, PNG, GIF, WebP, and the family of AVIF. */
const pictures = [/^\xff\xd8\xff/, /^\x89PNG/, /^GIF8/, /^RIFF.{4}WEBP/s, /^.{4}ftyp/s];

/** What a file holds, whatever its name and its server say: these also send pages that tell of an error, with status 200. */
export function tellFileKind(beginning: Uint8Array = new Uint8Array()): 'pdf' | 'picture' | undefined {
  const start = String.fromCharCode(...beginning);
  if (pictures.some((picture) => picture.test(start))) return 'picture';
  // Readers of PDF files allow something before the mark.
  return start.includes('%PDF-') ? 'pdf' : undefined;
}
