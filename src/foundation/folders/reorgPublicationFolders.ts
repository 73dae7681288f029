import { documents } from '@/platform/documents';
import { dayjs } from '../dayjs';
import { applog } from '../log/applog';
import { getPubdayBaseFolder } from '../paths';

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

/**
 * Removes the edition folders that were last used before the given days and answers how many carried a marker. The walk
 * always goes on to its end; the last failure then rejects.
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

  async function reorgSingleFolder(pubday: string, name: string): Promise<void> {
    const folder = `${base}${pubday}/${name}`;
    const { time, byMarker } = await decisiveTime(folder, `${pubday}_${name}`);
    if (time >= limit) return;
    try {
      await documents.remove(folder);
      onRemoved?.(pubday, name);
      // By their stamps, the day's other editions learn of corrected pages.
      if ((await documents.list(base + pubday)).length === 0) await deleteModifiedByPubdays([pubday]);
      logger.info(` => deleted local publication ${pubday}/${name}`);
      if (byMarker) deleted++;
    } catch (error) {
      logger.warn(error);
      if (byMarker) throw error;
    }
  }

  const pubdays = await documents.list(base).catch((error) => {
    logger.warn(`cannot read folder ${base}: ${error}`);
    throw error;
  });
  for (const pubday of pubdays.sort().reverse()) {
    if (openDays?.has(pubday)) continue;
    try {
      for (const name of await documents.list(base + pubday)) {
        await reorgSingleFolder(pubday, name).catch((error) => {
          logger.warn(`cannot reorganise folder ${base}${pubday}/${name}: ${error}`);
          failure = { error };
        });
      }
    } catch (error) {
      failure = { error };
    }
  }
  if (failure) throw failure.error;
  logger.info(`reorgPublicationFolders(): deleted ${deleted} entries.`);
  return deleted;
}
