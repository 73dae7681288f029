/*
 * Renders the size dialog against a real store with storage made for tests, and reads the
 * resulting settings. `open` prepares the store, mounts the component and returns a function for
 * looking at the settings. The cases cover the three forms that the configuration can choose.
 */
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setConfig } from '@/store/sharedActions';
import { setArticleConfig } from '@/store/slices/article';
import { setFontSizeSliderValue } from '@/store/slices/settingsReducer';
import { FontSizeComp } from './FontSizeComp';

jest.mock('@/platform/documents', () => ({ documents: { root: '/documents/', toUrl: (address: string) => address } }));

/**
 * Its mere presence selects the bar with a slider; an empty object selects the one with steps.
 */
const slider = { width: 100 };
function open(percentage: number, confFontSizeModal?: object) {
  // Keeps the log output of store and components out of the test report.
  for (const kind of ['info', 'warn', 'error'] as const) jest.spyOn(console, kind).mockImplementation(() => {});
  const { store } = configureStore({ keyValueStore, secureStorage });
  store.dispatch(setConfig({}));
  store.dispatch(setArticleConfig({ baseFontSize: { smartphone: 20, tablet: 20 } }));
  // Sent before the render, so that the component finds this percentage when it mounts.
  store.dispatch(setFontSizeSliderValue(percentage));
  render(
    <Provider store={store}>
      <FontSizeComp
        confFontSizeModal={confFontSizeModal as never}
        viewSize={{ width: 400, height: 800 }}
        setShowFontSize={() => {}}
        headerHeight={56}
      />
    </Provider>,
  );
  // A function rather than a value, so that a test reads the state at the time it asks.
  return () => store.getState().settingsReducer;
}

test.each([
  ['the panel', undefined, 110, 22],
  ['the bar with a slider', { slider }, 110, 22],
  ['the bar with steps, which has no such size,', {}, 100, 20],
])('%s begins with the size from the settings', (_case, confFontSizeModal, percentage, size) => {
  // With a base size of 20, 110 percent gives 22. The bar with steps doesn't offer 110 and falls
  // back to 100, which gives 20.
  const { fontSizeSliderValue, fontSizeCurView } = open(110, confFontSizeModal)();
  expect([fontSizeSliderValue, fontSizeCurView]).toEqual([percentage, size]);
});

test('the panel writes a whole percentage, and keeps the fraction', () => {
  // A fraction like this one must survive the mount: the heading rounds it, the store must not.
  const settings = open(107.142857);
  screen.getByText(/ 107 %$/);
  expect(settings().fontSizeSliderValue).toBe(107.142857);
});
