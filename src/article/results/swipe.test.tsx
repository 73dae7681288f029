/*
 * Renders a swipeable row with both of its actions in a browser-like environment and works its
 * buttons without any swipe. The buttons are found by their accessible names, so the test also
 * covers their labels.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';

// Stands in for the documents folder with just a root and an address function that returns its
// input.
jest.mock('@/platform/documents', () => ({ documents: { root: '/documents/', toUrl: (address: string) => address } }));

it('has buttons beside the row that a keyboard reaches', async () => {
  for (const kind of ['info', 'warn', 'error'] as const) jest.spyOn(console, kind).mockImplementation(() => {});
  // The library asks for it as soon as it is loaded.
  const [addListener, removeListener] = [() => {}, () => {}];
  // Offers both the older and the newer way of listening, with functions that do nothing.
  const answer = { matches: true, addListener, removeListener };
  Object.assign(window, {
    matchMedia: () => ({ ...answer, addEventListener: addListener, removeEventListener: removeListener }),
  });
  // Loaded here and not at the top, because static imports would run before `matchMedia` is in
  // place.
  const { GestureHandlerRootView } = await import('react-native-gesture-handler');
  const { ResultSwipeable } = await import('./ResultSwipeable');
  const { store } = configureStore({ keyValueStore, secureStorage });
  const [remove, save] = [jest.fn(), jest.fn()];
  render(
    <Provider store={store}>
      <GestureHandlerRootView>
        <ResultSwipeable cellHeight={100} radius={4} itemConf={{}} onPressDelete={remove} onPressBookmark={save}>
          <Text>Zeile</Text>
        </ResultSwipeable>
      </GestureHandlerRootView>
    </Provider>,
  );
  screen.getByText('Zeile');
  const button = screen.getByRole('button', { name: 'Löschen' });
  // Focus asks the row to open on the side of the delete button, as it would for someone moving by
  // keyboard.
  fireEvent.focus(button);
  fireEvent.click(button);
  fireEvent.click(screen.getByRole('button', { name: 'Lesezeichen' }));
  // One click on each button has to reach its own handler exactly once.
  expect([remove.mock.calls.length, save.mock.calls.length]).toEqual([1, 1]);
});
