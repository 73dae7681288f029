/*
 * Brings the articles behind search hits onto the device. Hits are reduced to distinct pages, the
 * address of each page's archive is looked up in the page documents, and the archive is downloaded
 * and unpacked into the folders of the hit's issue. Loads under way are shared through a map at
 * module level, so searches that overlap wait for the same promise.
 */
import { loadZipFile } from '@/files/zipDownload';
import { getImageFolder } from '@/foundation/folders/filePaths';
import { makeFolder } from '@/foundation/folders/makeFolder';
import { applog } from '@/foundation/log/applog';
import { getArticleFolder } from '@/foundation/paths';
import type { SearchHit } from '@/foundation/records/search';
import type { AppThunk } from '@/store/types';
import { findPageDoc, type HugoPageDoc } from './documents';
import { unpackHugoZip } from './unpackHugoZip';

const log = applog.extend('useSearchResult');

/** By page: another search may want the same one. */
const onTheirWay = new Map<string, Promise<void>>();

async function loadPage(url: string | undefined, { pubday = '', edition = '' }: SearchHit, id: string): Promise<void> {
  const read = async (archive: string) => {
    const articleFolder = getArticleFolder(pubday, edition);
    await makeFolder(articleFolder);
    const { countArticles, countImages } = await unpackHugoZip(
      archive,
      articleFolder,
      await getImageFolder(pubday, edition),
    );
    log.info(`unzipped ${countArticles} articles, ${countImages} images of ${edition}/${pubday}.`);
  };
  await loadZipFile({ url, edition, id, log, source: 'useSearchResult', read });
}

/** Puts the pages of the hits on the device, each once. A page that can't be had leaves its hits as they are. */
export const loadPageArticles =
  (hits: SearchHit[], pageDocs: HugoPageDoc[]): AppThunk<Promise<void>> =>
  async () => {
    // For hits of the same page the last one wins, and its day and edition name the folders.
    const pages = new Map(hits.flatMap((hit) => (hit.pageDocId ? [[hit.pageDocId, hit] as const] : [])));
    const loads = [...pages].flatMap(([pageDocId, hit], index) => {
      const page = findPageDoc(pageDocs, pageDocId);
      if (!page) return [];
      const known = onTheirWay.get(pageDocId);
      if (known) return known;
      const url = page.pageDocUrls?.find(({ key }) => key === 'PAGEZIP')?.url;
      // The stored promise has its errors logged, so one failed page doesn't end the wait for the
      // others. Once settled it leaves the map, and a later search tries again.
      const load = loadPage(url, hit, `-${index}`)
        .catch((error) => log.error('could not load all page zip files: ', error))
        .finally(() => onTheirWay.delete(pageDocId));
      onTheirWay.set(pageDocId, load);
      return load;
    });
    await Promise.all(loads);
  };
