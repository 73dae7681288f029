/*
 * Renders the rows for choices, counts and switches against a real store, and checks both what
 * they show and what they leave in the settings slice. Each case opens its own store, so no
 * setting carries over from one to the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { SettingsElement } from '@/config/formats/cells/settingsTable';
import { configureStore } from '@/store/configureStore';
import { setSetting } from '@/store/slices/settingsReducer';
import { TableCellOption } from './TableCellOption';
import { TableCellOptionNumber } from './TableCellOptionNumber';
import { TableCellSwitch } from './TableCellSwitch';

// Jest lifts this call above the imports, so modules that load the documents platform get this
// object instead.
jest.mock('@/platform/documents', () => ({ documents: { root: '/documents/', toUrl: (address: string) => address } }));

/**
 * Reads find nothing and writes are dropped, so a store begins without saved choices.
 */
const storage = { get: async () => null, getMany: async () => [], set: async () => {}, remove: async () => {} };

function openStore() {
  // Keeps the log output of store and rows out of the test report.
  for (const level of ['info', 'warn', 'error', 'debug'] as const)
    jest.spyOn(console, level).mockImplementation(() => {});
  return configureStore({ keyValueStore: storage, secureStorage: storage }).store;
}

it('counts from the configured number, and goes on from the stored one', () => {
  const store = openStore();
  // The placeholder names "days" while the setting is "keep": a counting row puts its own number
  // in, whatever the placeholder says.
  const config: SettingsElement = { label: { text: '%days% Tage' }, settingName: 'keep', value: 3 } as SettingsElement;
  const row = (
    <Provider store={store}>
      <TableCellOptionNumber config={config} />
    </Provider>
  );
  const { unmount } = render(row);
  // The button's accessible name contains the current count, so the next press has to look for "4
  // Tage +".
  fireEvent.click(screen.getByRole('button', { name: '3 Tage +' }));
  fireEvent.click(screen.getByRole('button', { name: '4 Tage +' }));
  // Two presses from the configured 3 give 5, and the field beside it marks the value as a count.
  expect(store.getState().settingsReducer).toMatchObject({ keep: 5, 'keep-variable': true });
  unmount();
  // A new mount starts again from the configured 3, so a 5 on the screen can only come from the
  // store.
  render(row);
  expect(screen.getByText('5 Tage')).toBeTruthy();
  // A choice of the same setting isn't a count.
  act(() => void store.dispatch(setSetting('keep', 9)));
  // The 9 was stored without the mark of a count, so the row keeps its last number.
  expect(screen.getByText('5 Tage')).toBeTruthy();
});

it('checks the choice that is stored', () => {
  const store = openStore();
  // Both rows name the same setting and differ only in their value, which makes them one group.
  const option = (value: string) => ({ label: { text: value }, settingName: 'paper', value }) as SettingsElement;
  render(
    <Provider store={store}>
      <TableCellOption config={option('dünn')} />
      <TableCellOption config={option('dick')} />
    </Provider>,
  );
  const chosen = () => screen.getAllByRole('radio', { checked: true }).map(({ textContent }) => textContent);
  fireEvent.click(screen.getByText('dünn'));
  // One checked row after each press shows that the earlier choice is released as the new one is
  // taken.
  expect(chosen()).toHaveLength(1);
  fireEvent.click(screen.getByText('dick'));
  expect(chosen()).toHaveLength(1);
  // A choice must not leave the mark of a count behind.
  expect(store.getState().settingsReducer).toMatchObject({ paper: 'dick', 'paper-variable': undefined });
});

// Each line gives the action, the settings before, the position expected then, and the settings
// after one press. An undefined field is a choice not made yet: for mobileDownload it shows on and
// a press stores false, for pdfScrollButtons it shows off and a press stores true.
it.each([
  ['mobileDownload', { mobileDownloadEdition: undefined }, true, { mobileDownloadEdition: false }],
  ['newsstandDownload', { autoDownloadEdition: false }, false, { autoDownloadEdition: true }],
  ['singlePageLandscape', { doublePage: true }, false, { doublePage: false }],
  ['singlePageLandscape', { doublePage: undefined }, false, { doublePage: true }],
  ['pageFullWidth', { singlePageInLandscape: true }, true, { singlePageInLandscape: false }],
  ['pdfScrollButtons', { showNextButton: undefined }, false, { showNextButton: true }],
])('the switch of %s with %o', (action, before, isOn, after) => {
  const store = openStore();
  // Writes the fields directly by name, so the starting state doesn't depend on the action
  // creators that the switches use.
  for (const [name, value] of Object.entries(before)) store.dispatch(setSetting(name, value));
  render(
    <Provider store={store}>
      <TableCellSwitch config={{ label: { text: 'Schalter' }, action } as SettingsElement} />
    </Provider>,
  );
  const control = screen.getByRole<HTMLInputElement>('switch', { name: 'Schalter' });
  // Has to be checked before the press, which changes the position.
  expect(control.checked).toBe(isOn);
  fireEvent.click(control);
  expect(store.getState().settingsReducer).toMatchObject(after);
});
