import { db } from '@/files/downloadDatabase';
import { findStamp } from '@/files/findStamp';
import type { PageEntry } from '@/foundation/records/page';

/** Remembers which version of a page the files on the device are. */
export type PageStamps = {
  add(page: PageEntry): void;
  /** Resolves when all are stored. */
  stored(): Promise<void>;
};

export function createPageStamps(pubday: string): PageStamps {
  let waiting: { uuid: string; modified: string }[] = [];
  let writing = Promise.resolve();
  // What arrives during one write goes into the next one together.
  const write = () => {
    const list = waiting;
    waiting = [];
    return db.setModifiedList(pubday, list).catch(() => {});
  };
  return {
    add({ id, modified }) {
      if (!modified) return;
      waiting.push({ uuid: String(id), modified });
      if (waiting.length === 1) writing = writing.then(write);
    },
    stored: () => writing,
  };
}

/** The files are of a page that has changed since: a transfer outlasted the check for changes. */
export async function isOutdated(pubday: string, { id, modified }: PageEntry): Promise<boolean> {
  if (!modified) return false;
  const stamp = await findStamp(pubday, String(id));
  return Boolean(stamp) && stamp !== modified;
}
