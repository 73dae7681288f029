import { documents } from '@/platform/documents';

/** How files begin: JPEG, PNG, GIF, WebP, and the family of AVIF. */
const beginnings = [/^\xff\xd8\xff/, /^\x89PNG/, /^GIF8/, /^RIFF.{4}WEBP/s, /^.{4}ftyp/s];

/** Servers also send pages that tell of an error, with status 200. */
export async function isImageFile(file: string): Promise<boolean> {
  const bytes = await documents.readBytes(file);
  const start = String.fromCharCode(...bytes.subarray(0, 12));
  return beginnings.some((beginning) => beginning.test(start));
}
