import { createDownloadRow, db } from '@/files/downloadDatabase';

/** Notes that the list at this address was just loaded, with the stamp that the answer names. */
export async function storeToLocalDatabase(url: string, headers: Record<string, string>): Promise<void> {
  const value = headers.expires ?? headers['last-modified'] ?? '';
  await db.modifyFileInDatabase(createDownloadRow(url, value, '-')).catch(() => {});
}
