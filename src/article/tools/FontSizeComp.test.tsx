import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setConfig } from '@/store/sharedActions';
import { setArticleConfig } from '@/store/slices/article';
import { setFontSizeSliderValue } from '@/store/slices/settingsReducer';
import { FontSizeComp } from './FontSizeComp';

jest.mock('@/platform/documents', () => ({ documents: { root: '/documents/', toUrl: (address: string) => address } }));

const slider = { width: 100 };
test.each([
  ['the panel', undefined, 110, 22],
  ['the bar with a slider', { slider }, 110, 22],
  ['the bar with steps, which has no such size,', {}, 100, 20],
])('%s begins with the size from the settings', (_case, confFontSizeModal, percentage, size) => {
  for (const kind of ['info', 'warn', 'error'] as const) jest.spyOn(console, kind).mockImplementation(() => {});
  const { store } = configureStore({ keyValueStore, secureStorage });
  store.dispatch(setConfig({}));
  store.dispatch(setArticleConfig({ baseFontSize: { smartphone: 20, tablet: 20 } }));
  store.dispatch(setFontSizeSliderValue(110));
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
  const { fontSizeSliderValue, fontSizeCurView } = store.getState().settingsReducer;
  expect([fontSizeSliderValue, fontSizeCurView]).toEqual([percentage, size]);
});
