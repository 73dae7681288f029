import { getEditionExistsFile, getPubdayEditionFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents/testing';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { checkEditionIsRead, setEditionExistFile, setEditionIsReadFile, setPdfLoadedFile } from './markers';

const DAY = '2025-12-22';
const EDITION = 'Süd Ausgabe';

it('tells the store how far an edition is on the device', async () => {
  const { store, persistence } = configureStore({ keyValueStore, secureStorage });
  const state = () => store.getState().editionlist.data.u;
  await store.dispatch(checkEditionIsRead(DAY, EDITION, 'u'));
  expect(state()?.isread).toBe(false);
  // The read marker has to come first: it is written without a folder check and so brings the
  // folder into being, while the other two return false as long as that is missing.
  expect(await setEditionIsReadFile(DAY, EDITION)).toBe(true);
  expect(await setPdfLoadedFile(DAY, EDITION)).toBe(true);
  await store.dispatch(checkEditionIsRead(DAY, EDITION, 'u'));
  expect(state()?.isread).toBe(true);
  expect(await setEditionExistFile(DAY, EDITION)).toBe(true);
  expect(await documents.list(getPubdayEditionFolder(DAY, EDITION))).toEqual([
    `${DAY}_${EDITION}.exists`,
    `${DAY}_${EDITION}.hideprogress`,
    `${DAY}_${EDITION}.read`,
  ]);
  await persistence.flush();
});

// No folder exists for this name, so the write is refused before it starts and `mark` turns the
// error into false.
it('does not bring back a deleted edition as a complete one', async () => {
  expect(await setEditionExistFile(DAY, 'gone')).toBe(false);
  expect(await documents.exists(getEditionExistsFile(DAY, 'gone'))).toBe(false);
});
