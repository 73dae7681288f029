/*
 * Drives the search screen from typing to navigation against a real store and a real navigator,
 * with the platform modules and two native list components mocked. `open` builds a fresh store,
 * fills it and renders the screen; `type` enters a word and submits it; the tests then read the
 * DOM, the store and the current route. The mocked `sendHttpRequest` is the shared control point:
 * its answer has to be set before the step that triggers a request.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { builtInTranslations, locale, setI18nConfig } from '@/foundation/texts/locale';
import type { RootStackParams } from '@/navigation/routes';
import { sendHttpRequest } from '@/platform/http';
import { HttpError } from '@/platform/http/httpError';
import { configureStore } from '@/store/configureStore';
import { publicationDayChanged, setConfig, setMainName } from '@/store/sharedActions';
import { setPlakorTicket, setPurchaseList } from '@/store/slices/loginReducer';
import { SearchScreen } from './SearchScreen';

// Automocked, so `sendHttpRequest` returns nothing useful until a test gives it a result or a
// rejection.
jest.mock('@/platform/http');
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(async () => 0) }));
jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage/testing'));
jest.mock('@/platform/randomBytes', () => jest.requireActual('@/platform/randomBytes/testing'));
jest.mock('@/platform/digests', () => jest.requireActual('@/platform/digests/testing'));
jest.mock('@/platform/documents', () => ({
  documents: { root: '/documents/', toUrl: (address: string) => address, exists: async () => true },
}));
// Reports a reachable network, so that the screen under test sees itself as online.
jest.mock('@/ui/device/NetInfoProvider', () => ({
  useNetInfo: () => ({ isInternetReachable: true, wifiConnect: true }),
}));
type RowProps = { children: ReactElement; renderRightActions?: (...values: unknown[]) => ReactElement };
/**
 * The `mock` prefix matters: Jest hoists `jest.mock` calls above the other code and lets their
 * factories refer only to outside variables named this way.
 */
const mockRow = { close: () => {}, openLeft: () => {}, openRight: () => {} };
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  // Puts the right-hand actions next to the row at once, because a swipe can't be performed here.
  // That is how the bookmark button can be found by its role.
  default: ({ children, renderRightActions }: RowProps) => [children, renderRightActions?.(0, 0, mockRow)],
}));
type ListProps = { data?: unknown[]; renderItem: (row: { item: unknown; index: number }) => ReactElement };
jest.mock('@shopify/flash-list', () => ({
  // Renders each item straight away, without the measuring and recycling of the real list, which
  // depends on a layout that jsdom doesn't compute.
  FlashList: ({ data, renderItem }: ListProps) => data?.map((item, index) => renderItem({ item, index })),
}));

/**
 * Reads come back empty and writes vanish, so no test inherits saved state from another.
 */
const storage = { get: async () => null, getMany: async () => [], set: async () => {}, remove: async () => {} };
const Stack = createNativeStackNavigator<RootStackParams>();
/**
 * Shared by the answers and the store, so the hit belongs to the publication day that is currently
 * set.
 */
const DAY = '2024-05-10';

beforeAll(() => {
  for (const level of ['info', 'warn', 'error', 'debug'] as const)
    jest.spyOn(console, level).mockImplementation(() => {});
  // jsdom reports 0 for element sizes; a fixed 400 by 800 gives components that measure themselves
  // some room.
  jest.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue({ width: 400, height: 800 } as DOMRect);
  // Has to run before the tests call `locale` to work out the labels they look for.
  setI18nConfig(builtInTranslations);
});

/**
 * One and the same hit in three response formats, keyed by the `interface` value that `open` puts
 * into the config. The first is XML, the others are JSON. Title, id 1 and day agree, which lets a
 * single test body check all three.
 */
const answers = {
  zarn: `<nodes><count>1</count><node xmdId="1"><channel name="Online"><Title>Der Hafen ruht</Title>
    <publication>${DAY}T00:00:00</publication></channel></node></nodes>`,
  hugo: JSON.stringify({
    searchResultEntities: [
      { articleId: 1, editionDefId: 7, title: 'Der Hafen ruht', publicationDate: DAY, pageNumber: 3 },
    ],
    count: 1,
  }),
  fcms: JSON.stringify({
    layerList: [{ id: 1, type: 'article', article: { id: 1, title: 'Der Hafen ruht', publicationDay: DAY } }],
  }),
};

/**
 * Everything is dispatched before the render, so the screen finds its config, edition and day on
 * the first pass. With a `searchString` the search starts during that render, so the HTTP mock
 * must be ready before this is called.
 */
async function open(kind: keyof typeof answers, searchString?: string) {
  const { store } = configureStore({ keyValueStore: storage, secureStorage: storage });
  store.dispatch(
    setConfig({
      epaper: { interface: kind, servername: 'https://e.example' },
      search: {
        query: { url: 'https://e.example/suche' },
        UI: {
          searchBarConfig: { iconRight: { name: 'x' } },
          searchResult: { item: { elements: [{ type: 'title' }] } },
        },
      },
    } as never),
  );
  store.dispatch(setMainName({ name: '7' }));
  store.dispatch(publicationDayChanged(DAY));
  store.dispatch(setPlakorTicket('guest'));
  const navigation = createNavigationContainerRef<RootStackParams>();
  // The async `act` also lets pending promises and the state updates they cause settle before the
  // caller looks at the screen.
  await act(async () => {
    render(
      <Provider store={store}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="SearchScreen" initialParams={{ searchString }}>
              {({ navigation: own, route }) => (
                <SearchScreen navigation={own} route={{ ...route, params: route.params }} />
              )}
            </Stack.Screen>
            <Stack.Screen name="LoginScreen">{() => null}</Stack.Screen>
            <Stack.Screen name="ArticleScreen">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
  });
  return { store, navigation };
}

/**
 * Enter submits the word; changing the text alone is not relied on to start a search. `getByRole`
 * also fails unless exactly one text box is present.
 */
const type = (text: string) =>
  act(async () => {
    const input = screen.getByRole('textbox');
    fireEvent.change(input, { target: { value: text } });
    fireEvent.keyDown(input, { key: 'Enter' });
  });

test.each(['zarn', 'hugo', 'fcms'] as const)('finds, marks and saves a hit (%s)', async (kind) => {
  jest.mocked(sendHttpRequest).mockResolvedValue({ status: 200, statusText: '', headers: {}, text: answers[kind] });
  const { store, navigation } = await open(kind);
  await type('Hafen!');
  // The typed "Hafen!" loses its exclamation mark, so the box itself shows the filtered word.
  expect(screen.getByRole('textbox')).toHaveProperty('value', 'Hafen');
  // The label is followed directly by the number of hits, here 1. The `getBy` queries throw when
  // nothing matches, so they need no `expect`.
  screen.getByText(`${locale('search.results')}1`);
  screen.getByText('Hafen');

  const bookmark = screen.getByRole('button', { name: locale('bookmark.title') });
  // Edition 7 has to count as purchased before the bookmark is pressed. The button was looked up
  // earlier, so its DOM node must also survive the redraw that this dispatch causes.
  await act(async () => void store.dispatch(setPurchaseList([{ edition: '7' }])));
  await act(async () => void fireEvent.click(bookmark));
  expect(store.getState().bookmarks.bookmarkList).toMatchObject([{ uuid: '1', title: 'Der Hafen ruht' }]);

  // With the purchase gone, pressing the hit leads to the login, and the article route travels
  // along as `goto` so that its target is not lost.
  await act(async () => void store.dispatch(setPurchaseList([])));
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Der Hafen ruht' })));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'LoginScreen',
    params: { goto: { name: 'ArticleScreen', params: { uuid: '1', pubday: DAY, editionAccess: '7' } } },
  });
});

// Here the word comes from the route parameter, so the first request goes out, and fails, inside
// `open`.
test('searches at once for the word it is opened with, and for the same word again after a failure', async () => {
  jest.mocked(sendHttpRequest).mockRejectedValue(new HttpError('status', 'failed', 500, '', 'Internal Server Error'));
  const { store } = await open('zarn', 'Hafen');
  screen.getByText('Internal Server Error');
  jest.mocked(sendHttpRequest).mockResolvedValue({ status: 200, statusText: '', headers: {}, text: answers.zarn });
  // The same word again: a search that skipped words it had already tried would leave the error
  // standing.
  await type('Hafen');
  screen.getByText(`${locale('search.results')}1`);
  expect(screen.queryByText('Internal Server Error')).toBeNull();
  // Two searches for one word leave a single history entry.
  expect(store.getState().settingsReducer.searchWordList).toEqual(['Hafen']);
});
