/*
 * Checks how tabs are chosen, where the app starts, which paths lead to tabs and how top bars are
 * measured. Small builders make tabs whose names are single letters, so that a whole list can be
 * compared as one string. Most tests are tables that call a function directly; the one about paths
 * goes through a test store, with the configuration and the reader's settings in it.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';
import type { ApplicationData } from '@/foundation/records/account';
import { chooseStartTab, chooseTabs } from '@/navigation/chooseTabs';
import { selectHomeTab, selectStartTab, selectTabPaths } from '@/navigation/selectTabs';
import { setApplicationData, setBottomLineConfig, setStartTabItem } from '@/store/slices/settingsReducer';
import { layoutTopTabs, topLabelSize } from './topTabLayout';

/**
 * The name doubles as the path, so expected paths read like names. Values in the second argument
 * come last and replace the defaults.
 */
const tab = (name: string, more: Partial<TabConfig> = {}): TabConfig => ({
  name,
  urlPath: name,
  contentType: 'grid',
  ...more,
});
const more = tab('more', { contentType: 'more' });
/**
 * Gives the first tabs of a to h, so tabs(3) is a, b, c; there are no more than eight.
 */
const tabs = (count: number) =>
  'abcdefgh'
    .slice(0, count)
    .split('')
    .map((name) => tab(name));
/**
 * Joined without a separator: a, b and the "more" tab become 'abmore'.
 */
const names = (list: TabConfig[]) => list.map(({ name }) => name).join('');

const phone = { type: 'phone', width: 360, height: 800 };
const limit = { devicelimit: { smartphone: 4, tablet: 6 } };
/**
 * Put first in several lists to show that a tab barred from phones neither appears nor uses up a
 * place of the limit.
 */
const noPhone = tab('x', { allowSmartphone: false });
const entry = (name: string, visible = true) => ({ name, visible });

// Columns are the case, the bar, the reader's choice, the device, the tabs shown and those behind
// "more". With a limit of four, six tabs show four plus "more", but five tabs fill the bar alone:
// the fifth takes the place that "more" would need. Without a device limit the width decides, as
// 360 / 90 leaves room for four.
it.each([
  ['six and "more"', { ...limit, tabs: [...tabs(6), more] }, undefined, phone, 'abcdmore', 'ef'],
  ['five and "more"', { ...limit, tabs: [...tabs(5), more] }, undefined, phone, 'abcde', ''],
  ['six without "more"', { ...limit, tabs: tabs(6) }, undefined, phone, 'abcd', 'ef'],
  ['six on a tablet', { ...limit, tabs: [...tabs(6), more] }, undefined, { ...phone, type: 'tablet' }, 'abcdef', ''],
  ['an unknown device', { ...limit, tabs: [...tabs(8), more] }, undefined, { ...phone, type: 'other' }, 'abcdefgh', ''],
  ['a width for four', { itemWidth: 90, tabs: [...tabs(6), more] }, undefined, phone, 'abcdmore', 'ef'],
  ['a width too small to count', { itemWidth: 30, tabs: [...tabs(6), more] }, undefined, phone, 'abcmore', 'def'],
  ['a tab for tablets only', { ...limit, tabs: [noPhone, ...tabs(5), more] }, undefined, phone, 'abcde', ''],
  [
    'the reader’s order',
    { ...limit, tabs: tabs(3) },
    [entry('c'), entry('gone'), entry('b', false), entry('a')],
    phone,
    'ca',
    '',
  ],
  [
    'new and renamed tabs after the reader’s',
    { ...limit, tabs: tabs(4) },
    [entry('c'), entry('gone'), entry('a', false)],
    phone,
    'cbd',
    '',
  ],
  [
    'the publisher’s when the reader’s are gone',
    { ...limit, tabs: tabs(2) },
    [entry('gone'), entry('a', false), entry('b', false)],
    phone,
    'ab',
    '',
  ],
  [
    'the publisher’s when the reader’s are for tablets only',
    { ...limit, tabs: [noPhone, ...tabs(2), more] },
    [entry('x'), entry('a', false), entry('b', false), entry('more')],
    phone,
    'ab',
    '',
  ],
  ['no choice of the reader', { ...limit, tabs: tabs(2) }, [], phone, 'ab', ''],
])('%s', (_case, tabbar, choice, device, shown, behind) => {
  const chosen = chooseTabs(tabbar, choice, device);
  expect([names(chosen.shown), names(chosen.more)]).toEqual([shown, behind]);
});

// A reader's tab that is gone leads to the first tab, even where the publisher has marked another
// as default: 'b' is missing, 'c' is the default, and 'a' is expected.
it.each([
  ['the reader’s', [tab('a'), tab('b'), tab('c', { default: true })], 'b', 'b'],
  ['the first when the reader’s is gone', [tab('a'), tab('c', { default: true })], 'b', 'a'],
  ['the publisher’s', [tab('a'), tab('c', { default: true })], undefined, 'c'],
  ['the first', [tab('a', { urlPath: '' }), tab('b')], undefined, 'a'],
])('starts with %s', (_case, list, chosen, start) => expect(chooseStartTab(list, chosen)).toBe(start));

it('ways lead to the tabs that the reader has on this device', async () => {
  const inner = { tabs: [tab('d'), noPhone] };
  // The tab barred from phones stands both here and in the inner bar, so the expected paths show
  // that it is dropped on both levels. 'c' yields a path of its own and one for its inner tab.
  const tabbar = { tabs: [tab('a'), tab('b'), noPhone, tab('c', { contentType: 'topbar', tabbar: inner })] };
  const store = await openTestStore({ tabbar });
  // The cast allows a record with just the device type, the only part this test sets.
  store.dispatch(setApplicationData({ detectDeviceType: 'phone' } as ApplicationData));
  store.dispatch(setBottomLineConfig([entry('b', false)]));
  expect(selectTabPaths(store.getState())).toEqual([['a'], ['c'], ['c', 'd']]);
  // Whoever begins with another tab still finds an issue on the publisher's first one.
  store.dispatch(setStartTabItem('c'));
  expect([selectStartTab(store.getState())?.name, selectHomeTab(store.getState())?.name]).toEqual(['c', 'a']);
});

describe('tabs at the top', () => {
  // At size 20 and a factor of 0.5 a character takes 10, so the 4 and 15 characters are 40 and 150
  // wide, or 64 and 174 with 12 of padding on both sides. Together they need 238.
  const labels = ['Kurz', 'Ein langer Name'];
  // In a bar of 400 the widest fits twice (348), so both get 200. Dynamic widths share the spare
  // 162, adding 81 to each: 145 and 255. At 240 two equal shares are too narrow, but 238 still
  // fits, and each gains 1. At 150 only scrolling is left, unless it is forbidden.
  it.each([
    ['share the bar when the widest fits', 400, {}, false, [200, 200]],
    ['are as wide as their labels when those fit', 400, { dynamicTabWidth: true }, false, [145, 255]],
    ['are as wide as their labels when an equal share is too narrow', 240, {}, false, [65, 175]],
    ['scroll when nothing fits', 150, {}, true, [64, 174]],
    ['scroll when they are told to', 400, { scrollEnabled: true }, true, [64, 174]],
    ['keep equal widths when they are told to', 150, { scrollEnabled: false }, false, [75, 75]],
  ])('%s', (_case, width, bar, isScrolling, widths) => {
    const layout = layoutTopTabs(labels, 20, width, { charWidthFactor: 0.5, ...bar });
    expect([layout.isScrolling, layout.tabWidths]).toEqual([isScrolling, widths]);
  });

  // Below the limit of 380 the size drops by one for every 10 of missing width: 14 - (380 - 360) /
  // 10 = 12. At 400 it stays 14.
  it.each([
    [360, 12],
    [400, 14],
  ])('%i wide have labels of size %i', (width, size) => {
    expect(topLabelSize({ fontSize: 14, adjustFontSize: { android: { limit: 380, steps: 10 } } }, width)).toBe(size);
  });
});
