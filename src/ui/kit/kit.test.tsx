/*
 * Runs several controls of the kit in a simulated browser, mostly through presses and keys as a
 * user would give them. `show` puts a control into a fresh store with its own configuration, so
 * the cases don't share settings. Navigation, gradients and documents are replaced, and where the
 * DOM has no layout the tests supply the sizes themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Linking, Text } from 'react-native';
import { Provider } from 'react-redux';
import { builtInTranslations, setI18nConfig } from '@/foundation/texts/locale';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setConfig } from '@/store/sharedActions';
import { setColorScheme } from '@/store/slices/settingsReducer';
import { DismissibleModal } from './DismissibleModal';
import { ReadMoreText } from './ReadMoreText';
import { ScrollButtons } from './ScrollButtons';
import { Slider } from './Slider';
import { TGButton } from './TGButton';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only when
 * their names begin with "mock". The function is read when `navigate` is called for, by which time
 * it is set.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));
// Writes the colours as text, so that a test can read from `textContent` whether a gradient was
// drawn and with which colours.
jest.mock('../look/LinearGradient', () => ({ LinearGradient: ({ colors }: { colors: string[] }) => colors.join() }));
jest.mock('@/platform/documents', () => ({ documents: { root: '/documents/', toUrl: (address: string) => address } }));

function show(element: ReactElement, config = {}) {
  const { store } = configureStore({ keyValueStore, secureStorage });
  // Configuration and scheme are set before the first drawing, so no control is seen with defaults
  // first. The fixed scheme decides which half of a light and dark pair is used.
  store.dispatch(setConfig(config));
  store.dispatch(setColorScheme('light'));
  return render(<Provider store={store}>{element}</Provider>);
}

const press = (text: string) => fireEvent.click(screen.getByText(text));

beforeAll(() => {
  jest.spyOn(console, 'info').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The tests find controls by their German texts, such as "Mehr", so the translations must be in
  // place before anything is drawn.
  setI18nConfig(builtInTranslations);
});

describe('DismissibleModal', () => {
  // `undefined` leaves the choice to the modal's own default, which the first test shows to be
  // dismissible.
  const dialog = (dismissible: boolean | undefined, onDismiss: () => void, onPress: () => void) => (
    <DismissibleModal visible transparent dismissible={dismissible} onDismiss={onDismiss}>
      <Text>Frage</Text>
      <TGButton text="Ja" onPress={onPress} />
    </DismissibleModal>
  );

  it('closes on a press that no control takes, and on the back key', () => {
    const [onDismiss, onPress] = [jest.fn(), jest.fn()];
    show(dialog(undefined, onDismiss, onPress));
    press('Ja');
    // The button keeps the press to itself: one call for it, none for the modal.
    expect([onPress.mock.calls.length, onDismiss.mock.calls.length]).toEqual([1, 0]);
    press('Frage');
    expect(onDismiss).toHaveBeenCalledTimes(1);
    // In the browser Escape takes the part of the back key, and it is heard on the document when
    // the key is let go.
    fireEvent.keyUp(document, { key: 'Escape' });
    expect(onDismiss).toHaveBeenCalledTimes(2);
  });

  it('stays while it must be answered', () => {
    const onDismiss = jest.fn();
    show(dialog(false, onDismiss, () => {}));
    press('Frage');
    fireEvent.keyUp(document, { key: 'Escape' });
    expect(onDismiss).not.toHaveBeenCalled();
  });
});

it.each(['flashlist', 'scrollview'] as const)('scrolls a %s by one visible width', (scrollType) => {
  // Has the methods of both kinds of list, so that a call to the wrong one is recorded instead of
  // failing.
  const list = { scrollToOffset: jest.fn(), scrollTo: jest.fn() };
  show(
    <ScrollButtons
      config={{ enabled: true, accessibleLeft: 'Zurück', accessibleRight: 'Vor' }}
      scrollView={{ current: list }}
      contDims={{ width: 300, height: 100 }}
      contentInfo={{ x: 10, y: 0, contentSize: { width: 900, height: 100 } }}
      listWidth={900}
      scrollType={scrollType}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Vor' }));
  fireEvent.click(screen.getByRole('button', { name: 'Zurück' }));
  const { used, unused, place } =
    scrollType === 'scrollview'
      ? { used: list.scrollTo, unused: list.scrollToOffset, place: 'x' }
      : { used: list.scrollToOffset, unused: list.scrollTo, place: 'offset' };
  // Forward from 10 by the visible 300 gives 310. Back would give -290 and stops at 0. The second
  // press also starts from 10, because `contentInfo` is fixed here.
  expect(used.mock.calls).toEqual([[{ [place]: 310, animated: true }], [{ [place]: 0, animated: true }]]);
  expect(unused).not.toHaveBeenCalled();
});

describe('TGButton', () => {
  // An entry may be one colour or a pair for the schemes; in the light one this gives #111111 and
  // #222222.
  const gradient = ['#111111', { light: '#222222', dark: '#333333' }];
  // Collects the backgrounds that can be seen, leaving out the transparent ones, so an empty list
  // means that no plain colour was drawn.
  const plainColors = (container: HTMLElement) =>
    [...container.querySelectorAll('*')]
      .map((node) => getComputedStyle(node).backgroundColor)
      .filter((color) => color && color !== 'rgba(0, 0, 0, 0)');

  it.each([
    ['the plain colour', false, undefined, ['rgb(1, 2, 3)']],
    ['red for an alarm', true, undefined, ['rgb(176, 64, 64)']],
    ['its gradient', false, gradient, []],
    ['red for an alarm without a gradient of its own', true, gradient, ['rgb(176, 64, 64)']],
  ])('is drawn in %s', (_name, useAlarmColor, buttonGradientBackgroundColor, colors) => {
    // #010203 is what computed styles call rgb(1, 2, 3).
    const commonGui = { customBackgroundColor: '#010203', buttonGradientBackgroundColor };
    const { container } = show(<TGButton text="Weiter" useAlarmColor={useAlarmColor} />, { commonGui });
    expect(plainColors(container)).toEqual(colors);
    // The replaced gradient puts its colours before the label, so the text shows that an alarm
    // draws no gradient even where one is configured.
    expect(container.textContent).toBe(colors.length > 0 ? 'Weiter' : '#111111,#222222Weiter');
  });
});

describe('ReadMoreText', () => {
  let layout: () => void;
  class FakeObserver implements ResizeObserver {
    constructor(callback: ResizeObserverCallback) {
      // Keeps the callback of the observer made last, for the test to say when a layout has
      // happened.
      layout = () => callback([], this);
    }
    observe() {}
    unobserve() {}
    disconnect() {}
  }
  beforeEach(() => {
    global.ResizeObserver = FakeObserver;
  });
  // The text needs `textHeight` while 60 are visible, so 60 just fits and 80 is cut. `act` lets
  // the resulting state be drawn before the test goes on.
  const lay = (textHeight: number) => {
    jest.spyOn(HTMLElement.prototype, 'scrollHeight', 'get').mockReturnValue(textHeight);
    jest.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(60);
    act(() => layout());
  };

  it('offers the rest only when there is more', () => {
    show(<ReadMoreText text="Ein Text" lines={3} />);
    lay(60);
    expect(screen.queryByText('Mehr')).toBeNull();
    lay(80);
    press('Mehr');
    // Closing again must bring the offer back, though no new layout was reported since.
    press('Weniger');
    expect(screen.getByText('Mehr')).toBeTruthy();
  });

  it('opens web pages in the app and other links by the system', () => {
    const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    // One text holds both kinds of link, and each is pressed as a part of its own.
    show(<ReadMoreText text="https://example.org/a oder a@example.org" lines={3} />);
    press('https://example.org/a');
    expect(mockNavigate).toHaveBeenCalledWith('WebViewScreen', { url: 'https://example.org/a' });
    expect(open).not.toHaveBeenCalled();
    // The address stands in the text without a scheme; `mailto:` is added for the system.
    press('a@example.org');
    expect(open).toHaveBeenCalledWith('mailto:a@example.org');
  });
});

describe('Slider', () => {
  // PageDown moves a tenth of the range where the steps allow it: 30 / 10 = 3 in the first row. In
  // the second a tenth would be 0.07, and the slider moves 0.1, two whole steps. Without a step,
  // in the third, an arrow moves 2 of 200.
  it.each([
    [{ minimumValue: 1, maximumValue: 31, step: 1, value: 3 }, [4, 5, 2, 31, 31, 28, 1]],
    [{ minimumValue: 0.8, maximumValue: 1.5, step: 0.05, value: 1 }, [1.05, 1.1, 1, 1.5, 1.5, 1.4, 0.8]],
    [{ maximumValue: 200, value: 0 }, [2, 4, 0, 200, 200, 180, 0]],
  ])('moves with the keyboard: %j', (range, expected) => {
    const [onValueChange, onSlidingComplete] = [jest.fn(), jest.fn()];
    show(<Slider {...range} onValueChange={onValueChange} onSlidingComplete={onSlidingComplete} />);
    const slider = screen.getByRole('slider');
    expect(slider.tabIndex).toBe(0);
    const keys = ['ArrowRight', 'ArrowUp', 'PageDown', 'End', 'ArrowRight', 'PageDown', 'Home'];
    // `fireEvent` returns false when the default was prevented, which keeps these keys from
    // scrolling the page. Tab must keep its default, or the focus could not leave the slider.
    for (const key of keys) expect(fireEvent.keyDown(slider, { key })).toBe(false);
    expect(fireEvent.keyDown(slider, { key: 'Tab' })).toBe(true);
    expect(onValueChange.mock.calls.flat()).toEqual(expected);
    // Each of the seven keys is a finished move, so both handlers get the same values. The arrow
    // after End is reported too, with the maximum once more.
    expect(onSlidingComplete.mock.calls.flat()).toEqual(expected);
    expect(slider.getAttribute('aria-valuenow')).toBe(String(expected.at(-1)));
  });
});
