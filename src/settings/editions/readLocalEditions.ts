import { applog } from '@/foundation/log/applog';
import { getEditionPreviewFolder, getPubdayEditionFolder } from '@/foundation/paths';
import type { EditionDefinition } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import { findStoredEditions, type StoredEdition } from './findStoredEditions';

const log = applog.extend('DownloadedEditions');

export type LocalEditionEntry = {
  /** Place in the list. */
  index: number;
  publicationDay: string;
  /** The definition's `name` and `title`. */
  edition: string;
  editionTitle: string;
  /** Bytes. */
  size: number;
  /** Address of the cover, or "". */
  preview: string;
};

async function readEdition({ pubday, edition }: StoredEdition): Promise<Omit<LocalEditionEntry, 'index'> | undefined> {
  const { name, title = name } = edition;
  const previews = getEditionPreviewFolder(pubday, name);
  try {
    const [size, files] = await Promise.all([
      documents.folderSize(getPubdayEditionFolder(pubday, name)),
      documents.list(previews),
    ]);
    const cover = files.find((file) => file.includes('.jpg'));
    return { publicationDay: pubday, edition: name, editionTitle: title, size, preview: cover ? previews + cover : '' };
  } catch (error) {
    log.warn(`left out ${name}/${pubday}: ${error}`);
    return undefined;
  }
}

/** The editions on the device. One that can't be read is left out. Never rejects. */
export async function readLocalEditions(editions: readonly EditionDefinition[]): Promise<LocalEditionEntry[]> {
  try {
    const entries = await Promise.all((await findStoredEditions(editions)).map(readEdition));
    return entries.flatMap((entry) => entry ?? []).map((entry, index) => ({ ...entry, index }));
  } catch (error) {
    log.warn(`the stored editions can't be listed: ${error}`);
    return [];
  }
}

/** Megabytes of a million bytes, with one decimal at most. */
export const writeSize = (bytes: number): string => `${Math.round(bytes / 100_000) / 10} MB`;
