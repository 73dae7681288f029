/*
 * Builds the `testID` props for elements, all of them through `testID`, which adds the common
 * prefix. With ids off or an empty name the result is an empty object, so spreading it adds no
 * prop.
 */
import { areTestIdsEnabled } from '@/foundation/buildValues';

/** Ids by which automated tests find elements; a build for readers has none. */
export const testConfig = { enabled: areTestIdsEnabled(), logTestIDs: false, prefix: 'test_' };

type TestProps = { testID?: string };

/** Spread the result into the element's props. */
export function testID(name: string | undefined): TestProps {
  // Read at each call, so a change to `testConfig.enabled` takes effect without building the
  // helpers anew.
  if (!testConfig.enabled || !name) return {};
  const id = testConfig.prefix + name;
  if (testConfig.logTestIDs) console.log(`[TestID] ${id}`);
  return { testID: id };
}

const family = (part: string) => (name: string) => testID(part + name);

export const screenTestID = family('screen_');
export const buttonTestID = family('button_');
export const inputTestID = family('input_');
export const articleTestID = family('article_');
export const pdfTestID = family('pdf_');
export const searchTestID = family('search_');
export const onboardingTestID = family('onboarding_');
export const settingsTestID = family('settings_');
export const modalTestID = family('modal_');

/**
 * Compared with undefined and '' rather than tested for truth, so that an index of 0 still gives
 * `edition_item_0`.
 */
export const editionTestID = (a: string | number, b?: string | number) =>
  testID(b === undefined || b === '' ? `edition_${a}` : `edition_${a}_${b}`);

/**
 * Spaces turn into underscores before other characters are dropped, or words would run together.
 * Names that differ just in dropped characters share an id.
 */
const normalise = (tabName: string | undefined) =>
  (tabName ?? '')
    .toLowerCase()
    .replace(/\s+/g, '_')
    .replace(/[^a-z0-9_äöü]/g, '') || 'unknown';

export const bottomTabTestID = (tabName?: string) => testID(`bottom_tab_${normalise(tabName)}`);
export const topTabTestID = (tabName?: string) => testID(`top_tab_${normalise(tabName)}`);
