/*
 * Starts the app without screens against a sample newspaper's server and gives tests handles to
 * drive and watch it. The caller's settings are laid over the published ones, the store is filled
 * step by step, and only then are the loaders and `HomeScreen` rendered around it. Tests act by
 * dispatching to that one store and learn of results by polling its state with `until`. Call
 * `stop` at the end, as transfers outlive the rendered tree.
 */
import { Provider } from 'react-redux';
import { create } from 'react-test-renderer';
import { fetchTicket } from '@/account/fetchTicket';
import { loadPaperConfig } from '@/backends/loadPaperConfig';
import { openTestStore } from '@/backends/openTestStore.testing';
import { makeServerToken } from '@/backends/serverToken';
import { useCurrentEdition } from '@/config/accessors/currentEdition';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { loadArticleConfig } from '@/config/loading/article/loadArticleConfig';
import { getStaticFolder } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import { setMainName } from '@/store/sharedActions';
import { setLoadConfigUrl } from '@/store/slices/config';
import { setEditionHasToLoad } from '@/store/slices/editionlist';
import { addLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import { setUsePdf } from '@/store/slices/session';
import { AppStateProvider } from '@/ui/device/AppStateProvider';
import { NetInfoProvider } from '@/ui/device/NetInfoProvider';
import { PublicationPreviewLoader } from './covers/PublicationPreviewLoader';
import { EditionLoader } from './EditionLoader';
import { findDownload } from './pages/runEditionDownload';
import { useShownEdition } from './shown/useShownEdition';

/**
 * The condition is checked before the clock, so it gets at least one try even with a limit of 0.
 * `holds` may answer with a promise, and an error that it throws ends the wait at once.
 */
export async function until(what: string, holds: () => unknown, limit = 20_000): Promise<void> {
  for (const end = Date.now() + limit; !(await holds()); ) {
    if (Date.now() > end) throw new Error(`never came: ${what}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
}

/** As the cells of home screens do. Without an issue day there is nothing on show. */
function HomeScreen() {
  useShownEdition(useCurrentEdition());
  return null;
}

/** For tests: an app that reads the sample newspaper, without screens. */
export async function startReader(origin: string, { usePdf = true, config = {} } = {}) {
  Object.assign(globalThis, { IS_REACT_NATIVE_TEST_ENVIRONMENT: true });
  const configUrl = `${origin}/config/config.json`;
  const published = await (await fetch(configUrl)).json();
  // The settings are merged at the top level only: `{ general: { checkMinSpace: 1 } }` replaces
  // the whole published `general`, not just one value in it.
  const store = await openTestStore({ ...published, ...config });
  store.dispatch(setLoadConfigUrl(configUrl));
  await store.dispatch(fetchTicket());
  await store.dispatch(makeServerToken());
  await store.dispatch(loadPaperConfig());
  await store.dispatch(loadArticleConfig());
  // Reads what `loadPaperConfig` has brought, so it has to come after it.
  store.dispatch(setMainName(store.getState().paperConfig.editions[0]));
  store.dispatch(setUsePdf(usePdf));
  for (const ending of ['pdf', 'png']) await documents.write(`${getStaticFolder()}pageNotFound.${ending}`, 'not found');

  const app = create(
    <Provider store={store}>
      <AppStateProvider trackScreen={() => {}}>
        <NetInfoProvider>
          <EditionLoader />
          <PublicationPreviewLoader />
          <HomeScreen />
        </NetInfoProvider>
      </AppStateProvider>
    </Provider>,
  );

  const stateOf = ({ uuid }: IssuedEdition) => store.getState().editionlist.data[uuid];
  return {
    store,
    stateOf,
    /** The newest issue is 0. */
    async findIssue(index: number): Promise<IssuedEdition> {
      // Read through a function, since the list may be replaced in the store between two looks.
      const list = () => store.getState().paperData.editions.publicationList;
      await until('the list of issues', () => list()?.length);
      const { mainEdition } = store.getState().settingsReducer;
      const issue = getEditionInfo(list(), mainEdition?.name, list()?.[index]?.pubday);
      if (!issue) throw new Error(`no issue ${index}`);
      return issue;
    },
    choose(issue: IssuedEdition): void {
      const { name, uuid, publicationDay } = issue;
      // The mark comes before the request, so that `whenLoaded`, called right after, doesn't take
      // the state of an earlier load for the new one.
      store.dispatch(setEditionHasToLoad(publicationDay, name, uuid, true));
      store.dispatch(addLoadEditionRequest(issue));
    },
    whenLoaded: (issue: IssuedEdition) =>
      until(`${issue.publicationDay} on the device`, () => {
        const state = stateOf(issue);
        return state?.isLoaded && !state.contentIsLoading && !state.isLoading && !state.hasToLoad;
      }),
    // Where both records of a page have the same field, the one from `contentData` wins. An issue
    // without reading data has an empty list, not an error.
    pagesOf: (issue: IssuedEdition) =>
      (store.getState().readingData.data[issue.uuid]?.pages ?? []).map((page) => ({
        ...page,
        ...store.getState().contentData.pagelist[page.id],
      })),
    /** React takes a moment to clear up, and transfers run out. */
    async stop() {
      app.unmount();
      await new Promise((resolve) => setTimeout(resolve, 20));
      const { data } = store.getState().editionlist;
      // Issues without a running download add nothing to wait for.
      await Promise.all(Object.keys(data).map((uuid) => findDownload(uuid)?.done));
    },
  };
}
