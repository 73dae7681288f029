/*
 * Runs each id builder twice, with ids switched on and then off, by changing the shared
 * `testConfig`.
 */
import {
  bottomTabTestID,
  buttonTestID,
  editionTestID,
  settingsTestID,
  testConfig,
  testID,
  topTabTestID,
} from './testIds';

/**
 * Kept so that the shared flag can be put back after the tests.
 */
const { enabled } = testConfig;
afterAll(() => {
  testConfig.enabled = enabled;
});

// The builders are wrapped in functions because the flag is read when they run. In 'Süd & West!'
// both spaces become underscores before the `&` goes, hence the two in a row.
it.each([
  [() => testID('x'), 'test_x'],
  [() => buttonTestID('close'), 'test_button_close'],
  [() => settingsTestID('switch_a'), 'test_settings_switch_a'],
  [() => editionTestID('open'), 'test_edition_open'],
  [() => editionTestID('item', 3), 'test_edition_item_3'],
  [() => editionTestID('item', 0), 'test_edition_item_0'],
  [() => bottomTabTestID('Meine  Zeitung'), 'test_bottom_tab_meine_zeitung'],
  [() => topTabTestID('Süd & West!'), 'test_top_tab_süd__west'],
  [() => bottomTabTestID('?!'), 'test_bottom_tab_unknown'],
  [() => bottomTabTestID(), 'test_bottom_tab_unknown'],
])('builds the id %# only when ids are on', (build, id) => {
  testConfig.enabled = true;
  expect(build()).toEqual({ testID: id });
  expect(testID('')).toEqual({});
  testConfig.enabled = false;
  expect(build()).toEqual({});
});
