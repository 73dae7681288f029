import { db } from './downloadDatabase';

/**
 * The server's change stamp of an edition, a page or an ad, as it is stored. A damaged database knows none, and keeps
 * nothing from being loaded.
 */
export const findStamp = (pubday: string, uuid: string): Promise<string | undefined> =>
  db.lastModified(pubday, uuid).catch(() => undefined);
