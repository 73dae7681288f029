import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { showAlert } from '@/platform/alert';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setConfig } from '@/store/sharedActions';
import { addBookmark } from '@/store/slices/bookmarks';
import { GridBookmarks } from './GridBookmarks';
import { Bookmark } from './list/Bookmark';

/**
 * Jest moves the mock factories above the imports and lets them refer only to outer variables
 * whose names start with "mock".
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/documents', () => ({
  documents: {
    root: '/documents/',
    toUrl: (address: string) => address,
    exists: async () => true,
    list: async () => [],
    remove: async () => {},
    // Every file yields the same day, 15 January. The entries made below have the 14th or no day
    // at all, so seeing the 15th proves that the article's file was read.
    readText: async (file: string) => JSON.stringify({ uuid: file, channel: 'Online', pubday: '2027-01-15' }),
  },
}));
jest.mock('@/ui/kit/useMeasuredSize', () => ({
  useMeasuredSize: () => ({ size: { width: 400, height: 800 }, measured: {} }),
}));
// Lists and swipes measure what they draw, which nothing here can tell them.
type ListProps = { data: object[]; renderItem: (row: object) => ReactNode; ListEmptyComponent: ReactNode };
jest.mock('@shopify/flash-list', () => ({
  FlashList: ({ data, renderItem, ListEmptyComponent }: ListProps) =>
    data.length > 0 ? data.map((item, index) => renderItem({ item, index })) : ListEmptyComponent,
}));
type SwipeProps = { children: ReactNode; renderRightActions?: (...values: unknown[]) => ReactNode };
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  // The actions are drawn beside the row without a swipe, so that their buttons can be found and
  // clicked straight away.
  default: ({ children, renderRightActions }: SwipeProps) => [
    renderRightActions?.(0, 0, { close: () => {}, openLeft: () => {} }),
    children,
  ],
}));

const texts = [{ type: 'publication' }, { type: 'title' }];
const config = { search: { UI: { searchResult: { item: { height: 100, elements: texts } } } } };

/**
 * Gives back a function rather than a list, so that a test reads the current uuids each time it
 * asks. New bookmarks go to the front: the order is b, a.
 */
function show(element: ReactElement) {
  const { store } = configureStore({ keyValueStore, secureStorage });
  store.dispatch(setConfig(config));
  store.dispatch(addBookmark({ uuid: 'a', title: 'Fähre', pubday: '2027-01-14' }));
  store.dispatch(addBookmark({ uuid: 'b', title: 'Steg' }));
  render(<Provider store={store}>{element}</Provider>);
  return () => store.getState().bookmarks.bookmarkList.map(({ uuid }) => uuid);
}

beforeAll(() => {
  for (const kind of ['info', 'warn', 'error'] as const) jest.spyOn(console, kind).mockImplementation(() => {});
});

it('lists bookmarks, opens them in a row, and deletes them without a question', async () => {
  const listed = show(<Bookmark />);
  await screen.findByText(/15\.01\.2027/);
  fireEvent.click(screen.getByText('Steg'));
  expect(mockNavigate).toHaveBeenLastCalledWith(
    'ArticleScreen',
    expect.objectContaining({
      uuid: 'b',
      pubday: '2027-01-15',
      articleList: [expect.objectContaining({ uuid: 'b' }), expect.objectContaining({ uuid: 'a' })],
    }),
  );
  // The first delete button belongs to the top row, which is b, so a has to remain.
  const [first] = screen.getAllByRole('button', { name: 'Löschen' });
  if (first) fireEvent.click(first);
  await waitFor(() => expect(listed()).toEqual(['a']));
  expect(showAlert).not.toHaveBeenCalled();
});

it('asks in a cell before it deletes', async () => {
  const bookmarklistConfig = {
    title: { text: 'Gemerkt: <n>' },
    articleItemConfig: { elements: ['title'], title: {}, icons: { set: ['delete'] } },
  };
  const props = { config: { bookmarklistConfig } } as never as Parameters<typeof GridBookmarks>[0];
  const listed = show(<GridBookmarks {...props} />);
  screen.getByText('Gemerkt: 2');
  const remove = () => {
    // The first button on the page is skipped and the second one is the delete icon of the top
    // row, b.
    const [, icon] = screen.getAllByRole('button');
    if (icon) fireEvent.click(icon);
  };
  // The alert answers with the index of its button: 0 is cancel and must leave both bookmarks, 1
  // further down is confirm.
  jest.mocked(showAlert).mockResolvedValue(0);
  remove();
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(listed()).toEqual(['b', 'a']);
  jest.mocked(showAlert).mockResolvedValue(1);
  remove();
  await waitFor(() => expect(listed()).toEqual(['a']));
  await screen.findByText('Gemerkt: 1');
});
