/*
 * Renders whole grid screens inside a real store and navigator, and checks what the reader gets to
 * see. The layout document comes from `mockGrid` in place of the real hook, and the kinds of cell
 * come from `parts`. `open` fills `mockGrid` and then calls `show`, while tests that need another
 * document set it themselves and call `show` directly. Either way it has to be set before
 * rendering.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { GridDefinition } from '@/config/formats/grid';
import { builtInTranslations, locale, setI18nConfig } from '@/foundation/texts/locale';
import type { AppNavigation } from '@/navigation/routes';
import { configureStore } from '@/store/configureStore';
import { setConfig } from '@/store/sharedActions';
import { setSupplementDeepLink } from '@/store/slices/session';
import { GridAd } from './GridAd';
import { GridLink } from './GridLink';
import { GridNested } from './GridNested';
import { GridScreen } from './GridScreen';
import { GridText } from './GridText';
import { type GridParams, GridPartsContext } from './gridParts';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outside variables only if
 * their names begin with `mock`. The hook reads the variable at each call, so every test can
 * assign its own.
 */
let mockGrid: { definition?: GridDefinition; error?: string };
jest.mock('./useGridConfig', () => ({ useGridConfig: () => mockGrid }));
jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage/testing'));
jest.mock('@/platform/randomBytes', () => jest.requireActual('@/platform/randomBytes/testing'));
jest.mock('@/platform/digests', () => jest.requireActual('@/platform/digests/testing'));
jest.mock('@/platform/documents', () => ({ documents: { root: '/documents/', toUrl: (address: string) => address } }));

/**
 * A storage in which nothing is ever found, so each store starts without saved values.
 */
const storage = { get: async () => null, getMany: async () => [], set: async () => {}, remove: async () => {} };
const Stack = createNativeStackNavigator<ParamListBase>();

beforeAll(() => {
  for (const level of ['info', 'warn', 'error', 'debug'] as const)
    jest.spyOn(console, level).mockImplementation(() => {});
  // The DOM of the tests does no layout and would report a size of zero, which leaves a grid no
  // room for cells.
  jest.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue({ width: 400, height: 800 } as DOMRect);
  setI18nConfig(builtInTranslations);
});

/**
 * Throws while rendering, as a faulty cell would, to set off the boundary around it.
 */
const Broken = () => {
  throw new Error('kaputt');
};
/**
 * `pdf` is listed without a component and has to give the same message as a kind that is not known
 * at all.
 */
const parts = {
  cellTypes: { ad: GridAd, grid: GridNested, link: GridLink, text: GridText, pdf: undefined, youtube: Broken },
};

/** A grid screen with one layout for this window. */
function open(page: object, more: Partial<GridDefinition> = {}) {
  // The keys of `page` come last and override the defaults; in the same way `more` can replace
  // `grids` altogether.
  const grids = [{ orientation: 'portrait', size: 'mediumTablet', pages: [{ name: '', columns: 1, ...page }] }];
  mockGrid = { definition: { grids, ...more } as GridDefinition };
  return show();
}

function show(params: GridParams = {}) {
  // A new store for each call keeps what one test dispatches out of the next.
  const { store } = configureStore({ keyValueStore: storage, secureStorage: storage });
  store.dispatch(setConfig({}));
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <GridPartsContext value={parts}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="start">
              {(place) => (
                <GridScreen navigation={place.navigation as AppNavigation} route={{ ...place.route, params }} />
              )}
            </Stack.Screen>
            <Stack.Screen name="ziel">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </GridPartsContext>
    </Provider>,
  );
  return { store, navigation };
}

const text = (content: string, y: number) => ({ contentType: 'text', text: content, y });

it('confines each fault to its cell and names it', () => {
  // The fault sits one level down, beside a healthy neighbour: only the inner cell may fail, not
  // the nested grid around it.
  const nested = { columns: 1, rows: 2, cells: [{ template: 'innen' }, text('Nachbar', 1)] };
  const cells = [{ contentType: 'pdf' }, {}, { template: 'fehlt' }, { contentType: 'grid', config: nested }];
  open(
    { rows: 9, cells: [...cells, { contentType: 'youtube' }, { contentType: 'ad' }, text('Heil', 5)] },
    { templates: [] },
  );
  for (const problem of [
    'Nicht unterstützter Inhaltstyp: pdf',
    'Nicht unterstützter Inhaltstyp: undefined',
    'Template fehlt not found in LayoutConfig!',
    'Template innen not found in LayoutConfig!',
    'youtube: kaputt',
    'GridAd: missing adConfig.imageURL',
    'Nachbar',
    'Heil',
  ])
    expect(screen.getByText(problem)).toBeTruthy();
});

it('says why there is no layout', () => {
  open({}, { grids: [] });
  const problem = "Es wurde kein Layout für Breakpoint 'mediumTablet' und Orientierung 'portrait' gefunden.";
  expect(screen.getByText(`Fehlerhafte Layoutdefinition (start): ${problem}`)).toBeTruthy();
});

it('waits for its document, and shows the error when there is none', () => {
  // Neither a definition nor an error means that the document is still on its way.
  mockGrid = {};
  show();
  expect(screen.getByText(locale('global.loadLayout'))).toBeTruthy();
  mockGrid = { error: 'layoutConfig error: x' };
  show();
  expect(screen.getByText('layoutConfig error: x')).toBeTruthy();
});

it('creates what lies below when it is needed', async () => {
  // Two rows fill the visible height, so a cell at `y: 3` begins one and a half heights down and
  // is not created at first.
  const { store } = open({ rows: 2, cells: [text('oben', 0), text('unten', 3)] });
  expect([screen.queryByText('oben') !== null, screen.queryByText('unten')]).toEqual([true, null]);
  // Nothing is scrolled here: the deep link in the store is what makes the page create its lower
  // cells. That takes a moment, hence the awaited search.
  act(() => void store.dispatch(setSupplementDeepLink('Reise', '2026-05-14')));
  expect(await screen.findByText('unten')).toBeTruthy();
});

it('opens a screen with what the reader was on the way to', () => {
  mockGrid = {};
  const link = { contentType: 'link', linkConfig: { text: 'Weiter', navigateTo: 'ziel' } };
  // `size` is a list here, where `open` gives a single name; both forms have to match.
  const grids = [{ orientation: 'portrait', size: ['mediumTablet'], pages: [{ columns: 1, rows: 1, cells: [link] }] }];
  mockGrid = { definition: { grids } as GridDefinition };
  const goto = { name: 'PDFViewScreen' };
  // The link itself says nothing of `goto`. It has to travel from the parameters of the screen
  // through the cell to the new route.
  const { navigation } = show({ goto });
  fireEvent.click(screen.getByText('Weiter'));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'ziel', params: { goto } });
});
