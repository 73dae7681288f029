/*
 * Runs in the browser and offers a benchmark its timed steps: fetching an edition's files without
 * the app, downloading them with it, and loading the edition back from storage. The steps share
 * the page's storage but no store, so a restore needs a download before it. Download and restore
 * throw when the edition isn't there afterwards, lest a failed run pass for a fast one.
 */
import { loadEditionContentFromFilesytem } from '@/download/loadEditionContentFromFilesytem';
import { downloadJsonEditionFiles } from '@/download/pages/downloadJsonEditionFiles';
import { getEditionExistsFile } from '@/foundation/paths';
import type { PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStorage } from '@/platform/secureStorage';
import { configureStore } from '@/store/configureStore';
import { setReadingEditionData } from '@/store/slices/readingData';

export type BenchmarkPage = { id: string; url: string; preview: string; zip?: string };

const DAY = '2027-01-15';
const network = { isInternetReachable: true };

async function timed(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

const edition = { id: 'a', name: 'a', uuid: 'u', publicationDay: DAY };
/**
 * Pages count from 1 in the order given, so index 0 becomes page 1.
 */
const toEntries = (pages: BenchmarkPage[]): PageEntry[] =>
  pages.map((page, index) => ({ ...page, page: index + 1, typeUrl: 'pdf', typePreview: 'jpg', modified: 'one' }));

const steps = {
  ready: () => documents.ready(),

  /** Files of the same addresses without the app, in the same storage. */
  async bare(urls: string[]) {
    const root = await navigator.storage.getDirectory();
    const folder = await root.getDirectoryHandle('bare', { create: true });
    const time = await timed(() =>
      Promise.all(
        urls.map(async (url, index) => {
          const answer = await fetch(url);
          const file = await folder.getFileHandle(String(index), { create: true });
          await answer.body?.pipeTo(await file.createWritable());
        }),
      ),
    );
    // Removed after the clock has stopped, so that the next round writes new files again.
    await root.removeEntry('bare', { recursive: true });
    return time;
  },

  async download(pages: BenchmarkPage[]) {
    // Clears the last round's files before the clock starts. Files already in place could
    // otherwise spare the app work.
    await documents.remove(`${documents.root}pubdays`);
    const { store } = configureStore({ keyValueStore, secureStorage });
    const entries = toEntries(pages);
    const time = await timed(() =>
      store.dispatch(downloadJsonEditionFiles(network, 'u', DAY, edition, entries, undefined, true, 'benchmark', true)),
    );
    if (!(await documents.exists(getEditionExistsFile(DAY, 'a')))) throw new Error('the edition is incomplete');
    // Describes the stored edition under the same day, edition and uuid that restore asks for. It
    // is written outside the measured time.
    const record = { edition: 'a', pubday: DAY, uuid: 'u', pages: entries, usePdf: true };
    await documents.write(`${documents.root}pubdays/${DAY}/a/edition/u.json`, JSON.stringify(record));
    return time;
  },

  async restore() {
    // A new store knows nothing of the download, so the edition can count as loaded below only if
    // this step has loaded it.
    const { store } = configureStore({ keyValueStore, secureStorage });
    const state = { pubday: DAY, newpreviewLoaded: 1 };
    const time = await timed(() =>
      store.dispatch(
        loadEditionContentFromFilesytem(state, edition, true, undefined, setReadingEditionData, 'p', true),
      ),
    );
    if (!store.getState().editionlist.data.u?.isLoaded) throw new Error('the edition was not restored');
    return time;
  },
};

export type Steps = typeof steps;
// Functions handed to the page from outside can't reach this module's imports or constants, only
// globals. The exported type gives the callers their checks.
Object.assign(globalThis, { steps });
