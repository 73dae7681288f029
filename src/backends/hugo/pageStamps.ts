import { db } from '@/files/downloadDatabase';
import type { PageEntry } from '@/foundation/records/page';

/**
 * Remembers the stamps of a list whose changed pages were cleared: whatever page file is on the device from now on
 * belongs to them.
 */
export async function storePageStamps(pubday: string, pages: PageEntry[]): Promise<void> {
  const list = pages.flatMap(({ id, modified }) => (id && modified ? { uuid: String(id), modified } : []));
  await db.setModifiedList(pubday, list).catch(() => {});
}
