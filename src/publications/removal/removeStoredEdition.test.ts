/*
 * Runs `removeStoredEdition` against a test store, the `documents` files and the download
 * database. The first test follows one edition through request, removal and reopening, and also
 * checks the order of the steps inside the thunk. The other two make sure that a removal leaves
 * alone what belongs to other editions: their pages in the state and the modification stamps of
 * their day.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { db } from '@/files/downloadDatabase';
import { getEditionExistsFile, getEditionPreviewFile } from '@/foundation/paths';
import type { PageEntry } from '@/foundation/records/page';
import { refreshEdition } from '@/grid/refreshEdition';
import { documents } from '@/platform/documents';
import { publicationDayChanged, setMainName } from '@/store/sharedActions';
import { setPagePDFLoaded } from '@/store/slices/contentData';
import { setEditionIsInFilesystem } from '@/store/slices/editionlist';
import { addLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import { setCalendarData } from '@/store/slices/paperData';
import { setReadingEditionData } from '@/store/slices/readingData';
import { removeStoredEdition } from './removeStoredEdition';

it('removes an edition, which comes back when it is opened and not before', async () => {
  const store = await openTestStore({});
  const edition = { id: 'nord', name: 'nord', uuid: '7', publicationDay: '2026-05-02' };
  const requests = () => store.getState().loadEditionRequest.requests;
  store.dispatch(setCalendarData({ publicationList: [{ pubday: '2026-05-02', edition: [edition] }] }));
  store.dispatch(setMainName({ name: 'nord' }));
  store.dispatch(publicationDayChanged('2026-05-02'));
  const marker = getEditionExistsFile('2026-05-02', 'nord');
  await documents.write(marker, 'exists');
  await documents.write(getEditionPreviewFile('2026-05-02', 'nord', '7'), 'cover');
  store.dispatch(setEditionIsInFilesystem('2026-05-02', 'nord', '7', true));
  store.dispatch(refreshEdition());
  // The baseline: the refresh does queue this edition, so the empty list after the removal means
  // something.
  expect(requests()).toEqual([edition]);

  let wasThereAtReset: Promise<boolean> | undefined;
  // Subscribers run after each dispatch, and `??=` keeps the first look, taken at the moment the
  // edition's state is gone. If the thunk forgot the state before deleting the files, that look
  // would still find the marker and give true. If the state never went, the value would stay
  // undefined and the check would fail too.
  store.subscribe(() => {
    if (!store.getState().editionlist.data['7']) wasThereAtReset ??= documents.exists(marker);
  });
  await store.dispatch(removeStoredEdition('2026-05-02', 'nord'));
  expect(await wasThereAtReset).toBe(false);
  expect(await documents.list(`${documents.root}pubdays/2026-05-02`)).toEqual([]);

  // The same refresh that queued the edition before must now leave it alone; an explicit request,
  // added below, makes refreshing keep it again.
  store.dispatch(refreshEdition());
  expect(requests()).toEqual([]);
  expect(store.getState().editionlist.data['7']).toBeUndefined();
  store.dispatch(addLoadEditionRequest(edition)); // as the reader does
  store.dispatch(refreshEdition());
  expect(requests()).toEqual([edition]);
});

it('leaves the pages of other editions readable', async () => {
  const store = await openTestStore({});
  for (const edition of ['nord', 'sued']) {
    const pages = [{ id: edition } as PageEntry];
    store.dispatch(setReadingEditionData({ pubday: '2026-05-02', edition, uuid: `${edition}7`, pages }));
    store.dispatch(setPagePDFLoaded('2026-05-02', edition, true));
  }
  // Both editions share the day, so a removal that went by the day alone would take the pages of
  // 'nord' as well.
  await store.dispatch(removeStoredEdition('2026-05-02', 'sued'));
  expect(Object.keys(store.getState().contentData.pagelist)).toEqual(['nord']);
});

it('lets the other editions of the day know of corrected pages', async () => {
  const store = await openTestStore({});
  await documents.write(getEditionExistsFile('2026-05-02', 'nord'), 'exists');
  await db.setModified('2026-05-02', 'nord7', 'stamp');
  // The marker of 'nord' still lies in the day's folder, so the folder is not empty and the stamp
  // has to survive.
  await store.dispatch(removeStoredEdition('2026-05-02', 'sued'));
  expect(await db.lastModified('2026-05-02', 'nord7')).toBe('stamp');
  await store.dispatch(removeStoredEdition('2026-05-02', 'nord'));
  // With 'nord' gone the folder lists nothing and the stamps are dropped. The thunk does not await
  // that deletion, so this check relies on it taking effect before the read.
  expect(await db.lastModified('2026-05-02', 'nord7')).toBeUndefined();
});
