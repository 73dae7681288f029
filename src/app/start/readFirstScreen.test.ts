/*
 * Runs readFirstScreen with a real store against a local server, for a first screen that shows an
 * issue and for one that does not. openApp serves a grid of one cell and makes its address the
 * default tab, so the content type it is given decides whether an issue day is chosen. What was
 * asked for is read from the server's list and from the preview requests in the store.
 */
import { startTestServer } from '@/files/testServer.testing';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setConfig, setMainName } from '@/store/sharedActions';
import { setCalendarData } from '@/store/slices/paperData';
import { readFirstScreen } from './readFirstScreen';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

const edition = { id: 'nord', uuid: 'u', previewUuid: 'c', previewMedium: '/cover.jpg' };

function openApp(cell: string) {
  const { store } = configureStore({ keyValueStore, secureStorage });
  const url = `${server.root}/${cell}.json`;
  server.answers[`/${cell}.json`] = {
    body: JSON.stringify({ grids: [{ pages: [{ cells: [{ contentType: cell }] }] }] }),
  };
  store.dispatch(
    setConfig({
      tabbar: {
        tabs: [
          { name: 'Archiv', url: '/other.json' },
          { name: 'Heute', url, default: true },
        ],
      },
    }),
  );
  store.dispatch(
    setCalendarData({ publDates: ['2027-01-15'], publicationList: [{ pubday: '2027-01-15', edition: [edition] }] }),
  );
  store.dispatch(setMainName({ name: 'nord' }));
  return store;
}

test('the issue of the day and its cover are asked for once the first screen is known to show them', async () => {
  const store = openApp('publication');
  // A document asked for here would stand in the list that is taken further down, so the single
  // entry there also shows that this call sent nothing.
  await store.dispatch(readFirstScreen(false));
  expect(store.getState().session.publicationDay).toBeUndefined();

  // Two reads at the same time must share one request for the document and one for the cover.
  await Promise.all([store.dispatch(readFirstScreen(true)), store.dispatch(readFirstScreen(true))]);
  expect(server.takeRequests()).toEqual(['GET /publication.json']);
  expect(store.getState().session.publicationDay).toBe('2027-01-15');
  expect(store.getState().publicationPreview.requests).toMatchObject([{ edition: 'nord', previewUuid: 'c' }]);
});

test('another first screen chooses no issue', async () => {
  const store = openApp('weather');
  await store.dispatch(readFirstScreen(true));
  expect(store.getState().session.publicationDay).toBeUndefined();
  expect(store.getState().publicationPreview.requests).toEqual([]);
});
