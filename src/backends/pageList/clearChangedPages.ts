import { findStamp } from '@/files/findStamp';
import type { Logger } from '@/foundation/log/applog';
import type { PageEntry } from '@/foundation/records/page';
import { deleteFiles, filesOfPage } from './deletePageFiles';

type Options = {
  pubday: string;
  edition: string;
  log: Logger;
  isAborted: () => boolean;
  /** Told before the files of a page go. */
  onChanged?: (page: PageEntry) => void;
};

/** Deletes the files of pages whose stored stamp differs from their new one. An absent stamp is no change. */
export async function clearChangedPages(pages: PageEntry[], options: Options): Promise<void> {
  const { pubday, edition, log, isAborted, onChanged } = options;
  for (const page of pages) {
    if (isAborted()) return;
    if (!page.id || page.dummy || !page.modified) continue;
    const stamp = await findStamp(pubday, String(page.id));
    if (!stamp || stamp === page.modified) continue;
    onChanged?.(page);
    await deleteFiles(filesOfPage(pubday, edition, page), log);
  }
}
