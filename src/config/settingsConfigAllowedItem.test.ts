/*
 * Checks which rows of the settings are shown, with one table row for each combination of checks,
 * device and reader state.
 */
import { settingsConfigAllowedItem } from './settingsConfigAllowedItem';

const twoColors = { light: 'white', dark: 'black' };
/**
 * Tablets are barred from landscape, while phones have no entry, which must count as allowed.
 */
const onlyPhonesTurn = { landscape: { tablet: false } };

// The design check passes with a pair of light and dark colours and fails with a single one; the
// consent check needs a request that is enabled.
test.each([
  [{}, 'phone', undefined, false, 'white', true],
  [{ checkLoggedIn: true }, 'phone', undefined, false, 'white', false],
  [{ checkLoggedIn: true, checkDesign: true }, 'phone', undefined, true, twoColors, true],
  [{ checkDesign: true }, 'phone', undefined, true, 'white', false],
  [{ checkConsent: true }, 'phone', undefined, true, 'white', false],
  [{ checkConsent: true }, 'phone', { enabled: true }, true, 'white', true],
  [{ checkLandscape: true }, 'tablet', undefined, true, 'white', false],
  [{ checkLandscape: true }, 'phone', undefined, true, 'white', true],
])('a row with %j on a %s (%#)', (item, device, startupRequest, isLoggedIn, mainColor, expected) => {
  expect(settingsConfigAllowedItem([], item, device, onlyPhonesTurn, startupRequest, isLoggedIn, mainColor)).toBe(
    expected,
  );
});
