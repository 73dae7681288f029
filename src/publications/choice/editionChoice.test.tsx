/*
 * Plays the choice of editions against a real store: `open` fills the store, renders the list
 * together with the filter that names the choice, and returns helpers to read and change the
 * state. The tests tick titles, leave the screen and compare what was stored for the archive, for
 * the favourites and as main edition. They pin down when a choice is stored, at once or on
 * leaving, and which of the three it touches.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { EditionDefinition } from '@/foundation/records/edition';
import { builtInTranslations, setI18nConfig } from '@/foundation/texts/locale';
import type { GridParams } from '@/grid/gridParts';
import { configureStore } from '@/store/configureStore';
import { setConfig, setMainName } from '@/store/sharedActions';
import { setFavoriteEditionList } from '@/store/slices/favEditionListReducer';
import { setPaperConfig } from '@/store/slices/paperConfig';
import { setIsLatestPubday } from '@/store/slices/paperData';
import { setScreenData } from '@/store/slices/screenData';
import { EditionFilter } from '../filters/EditionFilter';
import { GridMultiEditionList } from '../GridMultiEditionList';

// Jest lifts these calls above the imports, so the store already gets the testing modules when it
// loads.
jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage/testing'));
jest.mock('@/platform/randomBytes', () => jest.requireActual('@/platform/randomBytes/testing'));
jest.mock('@/platform/digests', () => jest.requireActual('@/platform/digests/testing'));
jest.mock('@/platform/documents', () => ({ documents: { root: '/documents/', toUrl: (address: string) => address } }));

/**
 * Remembers nothing, so no test finds what another one has stored.
 */
const storage = { get: async () => null, getMany: async () => [], set: async () => {}, remove: async () => {} };
const Stack = createNativeStackNavigator();

beforeAll(() => {
  for (const level of ['info', 'warn', 'error', 'debug'] as const) jest.spyOn(console, level).mockImplementation();
  setI18nConfig(builtInTranslations);
});

/** The choice among three editions, of which the first is the only favourite. */
function open(multiSelection: boolean, params: GridParams, stored?: EditionDefinition[]) {
  const { store } = configureStore({ keyValueStore: storage, secureStorage: storage });
  store.dispatch(setConfig({}));
  const titles = { a: 'Anfurt', b: 'Berghof', c: 'Clausthal' };
  const Editions = Object.entries(titles).map(([name, title]) => ({ name, title }));
  store.dispatch(setPaperConfig([{ name: 'p', Editions }]));
  // Read back from the store, so that the main edition and the favourite are the definitions that
  // the store holds itself.
  const [first] = store.getState().paperConfig.editions;
  store.dispatch(setMainName(first));
  store.dispatch(setFavoriteEditionList(first ? [first] : []));
  // Has to happen before rendering, as a choice that was there when the screen opened.
  if (stored) store.dispatch(setScreenData('archiv', 'selectedEditions', stored));
  const cell = {
    config: { editionSelectionConfig: { multiSelection, edition: {} } },
    gridname: 'wahl',
    pagename: '',
    params,
  };
  // The filter fills in the title, so "Nur Anfurt" on the screen proves which edition it takes for
  // the choice.
  const filter = { iconText: 'Nur <edition>', multiIconText: '<editioncount> Ausgaben', text: {} };
  const { unmount } = render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="wahl">
            {() => (
              <>
                <EditionFilter config={filter} gridname="archiv" />
                <GridMultiEditionList {...cell} />
              </>
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Joins the names in their stored order, so "cb" and "bc" differ. A list that was never stored
  // gives `undefined`, but an empty one gives "". `toEqual` ignores undefined keys, so an
  // expectation without `archive` means that nothing was stored.
  const chosen = () => {
    const { screenData, favEditionListReducer, settingsReducer } = store.getState();
    const names = (list: unknown) => (list as { name: string }[] | undefined)?.map(({ name }) => name).join('');
    return {
      archive: names(screenData.data.archiv?.selectedEditions),
      favourites: names(favEditionListReducer.favoriteEditionList),
      main: settingsReducer.mainEdition?.name,
    };
  };
  // Replaces the favourites from outside the list, as a change made elsewhere would.
  const prefer = (name: string) =>
    act(() =>
      store.dispatch(setFavoriteEditionList(store.getState().paperConfig.editions.filter((one) => one.name === name))),
    );
  return { store, chosen, prefer, leave: unmount };
}

const tick = (...titles: string[]) => {
  for (const title of titles) fireEvent.click(screen.getByText(title));
};
/**
 * With both a screen and a data name the choice belongs to that screen; with the screen alone it
 * goes to the favourites.
 */
const forArchive = { screen: 'archiv', data: 'selectedEditions' };

it('stores several ticks together, when the reader leaves', () => {
  const { chosen, leave } = open(true, forArchive);
  const before = { favourites: 'a', main: 'a' };
  expect(chosen()).toEqual(before);
  // The choice starts from the favourite: "a" grows to "ac" and "acb", and the last tick takes "a"
  // away. That leaves "cb", whose first edition becomes the main one.
  tick('Clausthal', 'Berghof', 'Anfurt');
  expect(chosen()).toEqual(before);
  leave();
  expect(chosen()).toEqual({ archive: 'cb', favourites: 'a', main: 'c' });
});

it('leaves the reader on a chosen day while the first edition stays, whatever its definition says', () => {
  // The stored "a" has a `readyTime` that the published one lacks. Editions must therefore be
  // compared by name, or the main edition would seem to change and the chosen day would be lost.
  const { store, chosen, leave } = open(true, forArchive, [{ name: 'a', readyTime: '+5' }]);
  act(() => store.dispatch(setIsLatestPubday(false)));
  tick('Berghof');
  leave();
  expect(chosen().archive).toBe('ab');
  expect(store.getState().paperData.latestPubday).toBe(false);
});

it('keeps an empty choice, and the main edition with it', () => {
  const { chosen, leave } = open(true, forArchive);
  tick('Anfurt');
  leave();
  // The empty text shows that an empty list was stored, unlike a choice that was never made. With
  // no first edition to take over, the main one stays.
  expect(chosen()).toEqual({ archive: '', favourites: 'a', main: 'a' });
});

it('drops editions that are published no longer', () => {
  const { chosen, leave } = open(true, forArchive, [{ name: 'gone' }, { name: 'b' }]);
  tick('Clausthal');
  leave();
  // "gone" isn't among the published editions and falls out, so "b" moves to the front and becomes
  // the main edition.
  expect(chosen()).toEqual({ archive: 'bc', favourites: 'a', main: 'b' });
});

it('is for the favourites without a screen that asks', () => {
  const { chosen, leave } = open(true, { screen: 'archiv' });
  tick('Berghof');
  leave();
  // The favourites grow in the order of the ticks, and the main edition stays as it was.
  expect(chosen()).toEqual({ favourites: 'ab', main: 'a' });
});

it('stores a single choice at once, and the filter names it', () => {
  const { chosen, prefer } = open(false, forArchive);
  expect(screen.getByText('Nur Anfurt')).toBeTruthy();
  // As long as the archive has no choice of its own, the filter follows the favourites.
  prefer('c');
  expect(screen.getByText('Nur Clausthal')).toBeTruthy();
  tick('Berghof');
  // Stored without leaving the screen. The single choice replaces the earlier one and leaves the
  // favourites alone.
  expect(chosen()).toEqual({ archive: 'b', favourites: 'c', main: 'b' });
  // From now on the archive has its own choice, so other favourites no longer change what the
  // filter names.
  prefer('a');
  expect(screen.getByText('Nur Berghof')).toBeTruthy();
});

it('is none when the reader only had a look', () => {
  const { chosen, leave } = open(true, forArchive);
  // The second tick undoes the first. The choice ends as it began, so leaving stores nothing for
  // the archive.
  tick('Berghof', 'Berghof');
  leave();
  expect(chosen()).toEqual({ favourites: 'a', main: 'a' });
});

it('gives way to the favourites when none of it is published any longer', () => {
  const { chosen, leave } = open(true, forArchive, [{ name: 'gone' }]);
  // With nothing left of the stored choice, the filter and the list both start from the favourite
  // "a"; the tick then makes it "ab".
  expect(screen.getByText('Nur Anfurt')).toBeTruthy();
  tick('Berghof');
  leave();
  expect(chosen()).toEqual({ archive: 'ab', favourites: 'a', main: 'a' });
});
