import { documents } from '@/platform/documents';
import { dayjs } from '../dayjs';
import { applog } from '../log/applog';
import { getPubdayBaseFolder, getPubdayEditionFolder } from '../paths';
import type { EditionRecord } from '../records/page';

const logger = applog.extend('FileSystem');

type DeleteModifiedRows = (pubdays: string[]) => Promise<unknown>;

type Options = {
  /** Days of which nothing goes. */
  openDays?: ReadonlySet<string>;
  /** Told of each folder that is gone. */
  onRemoved?: (pubday: string, name: string) => void;
};

/** When the edition was last opened, else downloaded, else changed. */
async function decisiveTime(folder: string, marker: string) {
  for (const ending of ['read', 'exists']) {
    const facts = await documents.info(`${folder}/${marker}.${ending}`);
    if (facts.exists) return { time: facts.modified, byMarker: true };
  }
  const facts = await documents.info(folder).catch((error) => {
    logger.warn(`cannot read fileinfo from folder ${folder}: ${error}`);
    return { exists: false } as const;
  });
  // A folder without files has no age: it may just have been made.
  return { time: (facts.exists && facts.modified) || Number.POSITIVE_INFINITY, byMarker: false };
}

/** Those of the issues that are bound into the editions of a folder, and are read with them. */
async function listBoundFolders(folder: string): Promise<string[]> {
  const records = `${folder}/edition/`;
  const bound: string[] = [];
  for (const file of await documents.list(records)) {
    try {
      const { inlays = [] }: Partial<EditionRecord> = JSON.parse(await documents.readText(records + file));
      bound.push(...inlays.map(({ publicationDay, name }) => getPubdayEditionFolder(publicationDay, name)));
    } catch (error) {
      logger.warn(`cannot read what is bound into ${records}${file}: ${error}`);
    }
  }
  return bound;
}

type OldFolder = { pubday: string; name: string; folder: string; byMarker: boolean };

/**
 * Removes the edition folders that were last used before the given days, but for what is bound into an edition that stays,
 * and answers how many carried a marker. The walk always goes on to its end; the last failure then rejects.
 */
export async function reorgPublicationFolders(
  days: number,
  deleteModifiedByPubdays: DeleteModifiedRows,
  { openDays, onRemoved }: Options = {},
) {
  const base = getPubdayBaseFolder();
  const limit = dayjs().subtract(days, 'day').valueOf();
  let deleted = 0;
  let failure: { error: unknown } | undefined;
  const kept: string[] = [];
  const old: OldFolder[] = [];

  async function judge(pubday: string, name: string): Promise<void> {
    const folder = `${base}${pubday}/${name}`;
    if (openDays?.has(pubday)) {
      kept.push(folder);
      return;
    }
    const { time, byMarker } = await decisiveTime(folder, `${pubday}_${name}`);
    if (time < limit) old.push({ pubday, name, folder, byMarker });
    else kept.push(folder);
  }

  async function remove({ pubday, name, folder, byMarker }: OldFolder): Promise<void> {
    try {
      await documents.remove(folder);
      onRemoved?.(pubday, name);
      // By their stamps, the day's other editions learn of corrected pages.
      if ((await documents.list(base + pubday)).length === 0) await deleteModifiedByPubdays([pubday]);
      logger.info(` => deleted local publication ${pubday}/${name}`);
      if (byMarker) deleted++;
    } catch (error) {
      logger.warn(`cannot remove folder ${folder}: ${error}`);
      if (byMarker) failure = { error };
    }
  }

  const pubdays = await documents.list(base).catch((error) => {
    logger.warn(`cannot read folder ${base}: ${error}`);
    throw error;
  });
  for (const pubday of pubdays.sort().reverse()) {
    try {
      for (const name of await documents.list(base + pubday)) {
        await judge(pubday, name).catch((error) => {
          logger.warn(`cannot judge folder ${base}${pubday}/${name}: ${error}`);
          failure = { error };
        });
      }
    } catch (error) {
      failure = { error };
    }
  }
  const needed = new Set<string>();
  if (old.length > 0) {
    for (const folder of kept) for (const bound of await listBoundFolders(folder)) needed.add(bound);
  }
  for (const entry of old) if (!needed.has(`${entry.folder}/`)) await remove(entry);
  if (failure) throw failure.error;
  logger.info(`reorgPublicationFolders(): deleted ${deleted} entries.`);
  return deleted;
}
