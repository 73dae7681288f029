import { documents } from '@/platform/documents';
import { measureImage } from '@/platform/imageSize';

/** `sizeRel` is height divided by width. */
export type MeasuredCover = { uri: string; sizeRel: number };

/** With the file's age, so that a rewritten file is drawn anew. Nothing when there is no file. */
export async function findCoverAddress(file: string): Promise<string | undefined> {
  const facts = await documents.info(file);
  return facts.exists ? `${documents.toUrl(file)}?${facts.modified}` : undefined;
}

/** Takes the address as it is, else without what follows the "?". */
export async function measureCover(address: string): Promise<MeasuredCover> {
  const measure = async (uri: string) => {
    const { width, height } = await measureImage(uri);
    return { uri, sizeRel: height / width };
  };
  const [plain = address] = address.split('?');
  return measure(address).catch(() => measure(plain));
}
