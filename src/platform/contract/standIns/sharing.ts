import { readFile } from 'node:fs/promises';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';

/** What other apps have got, by the name that they see. */
export const sharedFiles = new Map<string, string>();

/** Takes addresses only, like SharingModule.kt. */
export async function shareAsync(url: string) {
  if (!url.startsWith('file:')) throw new Error("Only local file URLs are supported (expected scheme to be 'file'");
  const path = fileURLToPath(url);
  sharedFiles.set(basename(path), await readFile(path, 'utf8'));
}
