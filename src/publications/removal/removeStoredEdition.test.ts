import { openTestStore } from '@/backends/openTestStore';
import { getEditionExistsFile, getEditionPreviewFile } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { setEditionIsInFilesystem } from '@/store/slices/editionlist';
import { addLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import { queueShownEdition } from '../current/queueShownEdition';
import { removeStoredEdition } from './removeStoredEdition';

it('removes an edition, which comes back when it is opened and not before', async () => {
  const store = await openTestStore({});
  const edition = { id: 'nord', name: 'nord', uuid: '7', publicationDay: '2026-05-02' };
  const requests = () => store.getState().loadEditionRequest.requests;
  const marker = getEditionExistsFile('2026-05-02', 'nord');
  await documents.write(marker, 'exists');
  await documents.write(getEditionPreviewFile('2026-05-02', 'nord', '7'), 'cover');
  store.dispatch(setEditionIsInFilesystem('2026-05-02', 'nord', '7', true));
  store.dispatch(queueShownEdition(edition));
  expect(requests()).toEqual([edition]);

  let wasThereAtReset: Promise<boolean> | undefined;
  store.subscribe(() => {
    if (!store.getState().editionlist.data['7']) wasThereAtReset ??= documents.exists(marker);
  });
  await store.dispatch(removeStoredEdition('2026-05-02', 'nord'));
  expect(await wasThereAtReset).toBe(false);
  expect(await documents.list(`${documents.root}pubdays/2026-05-02`)).toEqual([]);

  store.dispatch(queueShownEdition(edition));
  expect(requests()).toEqual([]);
  store.dispatch(addLoadEditionRequest(edition)); // as the reader does
  store.dispatch(queueShownEdition(edition));
  expect(requests()).toEqual([edition]);
});
