/*
 * Renders the whole kit page with a small configuration and checks two things: that nothing but
 * the deliberately unknown icon logs an error, and that a long text can be unfolded. Layout
 * doesn't happen in this environment, so the test itself sends the event with the measured lines.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { builtInTranslations, setI18nConfig } from '@/foundation/texts/locale';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setConfig } from '@/store/sharedActions';
import { KitPage } from './KitPage';

jest.mock('@/platform/documents', () => ({
  documents: { root: 'file:///data/', toUrl: (address: string) => address },
}));
jest.mock('@/platform/device', () => jest.requireActual('@/platform/device/testing'));
jest.mock('@/platform/network', () => jest.requireActual('@/platform/network/testing'));
// A plain string makes React render a host element of that name, without native code.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

it('draws the whole kit with its Android parts', async () => {
  jest.spyOn(console, 'info').mockImplementation(() => {});
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  const errors = jest.spyOn(console, 'error').mockImplementation(() => {});
  setI18nConfig(builtInTranslations);
  const { store } = configureStore({ keyValueStore, secureStorage });
  // The icons must be in the store before rendering, or the first effects would report them as
  // unknown too.
  store.dispatch(
    setConfig({
      icons: [{ name: 'nonetwork', filename: 'icons/a.png' }],
      commonGui: { buttonGradientBackgroundColor: ['red', 'transparent'] },
    }),
  );
  render(
    <Provider store={store}>
      <NavigationContainer>
        <KitPage />
      </NavigationContainer>
    </Provider>,
  );
  // Lets promises started by effects settle, so that late errors are counted as well.
  await act(async () => {});
  const reported = errors.mock.calls.flat();
  // Both messages come from the one icon named "unknown". The order matters: the child's effect
  // runs before its parent's.
  expect(reported).toEqual(['IconView | filename: undefined', "IconViewConfig | unknown icon 'unknown'"]);

  // The measured copy is hidden from accessibility, and queries skip such elements unless told
  // otherwise. The visible text comes first in the tree.
  const [shown, unseen] = screen.getAllByText(/Der neue Steg/, { includeHiddenElements: true });
  if (!shown || !unseen) throw new Error('The text needs a copy that is measured.');
  expect(screen.queryByText('Mehr')).toBeNull();
  // Four lines against the page's limit of three make the text count as cut, and only then does
  // "Mehr" appear.
  fireEvent(unseen, 'textLayout', { nativeEvent: { lines: [{}, {}, {}, {}] } });
  fireEvent.press(screen.getByText('Mehr'));
  expect(screen.getByText('Weniger')).toBeTruthy();
});
