import { utimesSync } from 'node:fs';
import { openTestStore } from '@/backends/openTestStore.testing';
import { holdOpen } from '@/download/openEditions';
import { getEditionExistsFile, getEditionIsReadFile } from '@/foundation/paths';
import type { PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { setPagePDFLoaded } from '@/store/slices/contentData';
import { setEditionInlayData, setEditionIsInFilesystem } from '@/store/slices/editionlist';
import { setReadingEditionData } from '@/store/slices/readingData';
import { setArchivedDeleteDays } from '@/store/slices/settingsReducer';
import { cleanUp } from './cleanUp';

const WEEK = 7 * 24 * 60 * 60;

it('removes what was opened long ago, but not from under its reader', async () => {
  const store = await openTestStore({});
  store.dispatch(setArchivedDeleteDays(3));
  const store7DaysAgo = async (pubday: string, edition: string, uuid: string, marker: typeof getEditionIsReadFile) => {
    const file = marker(pubday, edition);
    await documents.write(file, '');
    utimesSync(file, Date.now() / 1000 - WEEK, Date.now() / 1000 - WEEK);
    const record = { pubday, edition, uuid, pages: [{ id: `${uuid}001` } as PageEntry] };
    store.dispatch(setReadingEditionData(record));
    store.dispatch(setEditionIsInFilesystem(pubday, edition, uuid, true));
    store.dispatch(setPagePDFLoaded(pubday, `${uuid}001`, true));
    return record;
  };
  await store7DaysAgo('2026-05-01', 'Süd West', '1', getEditionIsReadFile);
  await store7DaysAgo('2026-05-02', 'nord', '2', getEditionIsReadFile);
  const magazine = await store7DaysAgo('2026-04-30', 'magazin', '3', getEditionExistsFile);
  store.dispatch(setEditionInlayData('2026-05-02', 'nord', '2', [magazine]));

  const stored = () => {
    const { editionlist, contentData } = store.getState();
    return [Object.keys(editionlist.data), Object.keys(contentData.pagelist)];
  };
  const close = holdOpen({ name: 'nord', uuid: '2', publicationDay: '2026-05-02' });
  await store.dispatch(cleanUp());
  expect(await documents.list(`${documents.root}pubdays/2026-05-01`)).toEqual([]);
  expect(stored()).toEqual([
    ['2', '3'],
    ['2001', '3001'],
  ]);
  expect(await documents.list(`${documents.root}pubdays/2026-04-30`)).toEqual(['magazin']);

  close();
  await store.dispatch(cleanUp());
  expect(await documents.list(`${documents.root}pubdays/2026-05-02`)).toEqual(['nord']);
  expect(stored()).toEqual([['2'], ['2001']]);
});
