/*
 * Runs cleanUp twice against a test store and real files, with a limit of 3 days and markers a
 * week old. The first run happens while one edition is held open, the second after it is closed.
 * Both the folders and the store's records are checked, since the two have to disappear together.
 */
import { utimesSync } from 'node:fs';
import { openTestStore } from '@/backends/openTestStore.testing';
import { holdOpen } from '@/download/openEditions';
import { buildEditionUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { getEditionExistsFile, getEditionIsReadFile } from '@/foundation/paths';
import type { PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { setPagePDFLoaded } from '@/store/slices/contentData';
import { setEditionIsInFilesystem } from '@/store/slices/editionlist';
import { setReadingEditionData } from '@/store/slices/readingData';
import { setArchivedDeleteDays } from '@/store/slices/settingsReducer';
import { cleanUp } from './cleanUp';

/**
 * In seconds, as utimesSync expects, which is why Date.now() is divided by 1000.
 */
const WEEK = 7 * 24 * 60 * 60;

it('removes what was opened long ago, but not from under its reader', async () => {
  const store = await openTestStore({});
  store.dispatch(setArchivedDeleteDays(3));
  const makeOld = (file: string) => utimesSync(file, Date.now() / 1000 - WEEK, Date.now() / 1000 - WEEK);
  // Puts an edition on the device and in the store. Its uuid keys the edition list and, with 001
  // appended, the page list: '2' gives '2001'.
  const store7DaysAgo = async (pubday: string, edition: string, uuid: string, marker: typeof getEditionIsReadFile) => {
    const file = marker(pubday, edition);
    await documents.write(file, '');
    makeOld(file);
    const record = { pubday, edition, uuid, pages: [{ id: `${uuid}001` } as PageEntry] };
    store.dispatch(setReadingEditionData(record));
    store.dispatch(setEditionIsInFilesystem(pubday, edition, uuid, true));
    store.dispatch(setPagePDFLoaded(pubday, `${uuid}001`, true));
  };
  await store7DaysAgo('2026-05-01', 'Süd West', '1', getEditionIsReadFile);
  await store7DaysAgo('2026-05-02', 'nord', '2', getEditionIsReadFile);
  await store7DaysAgo('2026-04-30', 'magazin', '3', getEditionExistsFile);
  // The page list of nord names magazin as an inlay, so holding nord open must also keep magazin,
  // although that belongs to another day.
  const inlays = [{ name: 'magazin', uuid: '3', publicationDay: '2026-04-30' }];
  const pageList = await buildEditionUriByPubdayAndUuid('2026-05-02', 'nord', '2', '.json');
  await documents.write(pageList, JSON.stringify({ inlays }));

  const stored = () => {
    const { editionlist, contentData } = store.getState();
    return [Object.keys(editionlist.data), Object.keys(contentData.pagelist)];
  };
  const close = holdOpen({ name: 'nord', publicationDay: '2026-05-02' });
  await store.dispatch(cleanUp());
  expect(await documents.list(`${documents.root}pubdays/2026-05-01`)).toEqual([]);
  expect(stored()).toEqual([
    ['2', '3'],
    ['2001', '3001'],
  ]);
  expect(await documents.list(`${documents.root}pubdays/2026-04-30`)).toEqual(['magazin']);

  // The first run renewed the open edition, so its marker is made old again before the second.
  close();
  makeOld(getEditionIsReadFile('2026-05-02', 'nord'));
  await store.dispatch(cleanUp());
  expect(stored()).toEqual([[], []]);
});
