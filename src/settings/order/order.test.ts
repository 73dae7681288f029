/*
 * Checks how the editor's list of tabs is built and how entries are moved and switched. Each tab
 * has a name of one character, with + for the "more" tab, so a short string stands for a whole
 * arrangement.
 */
import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';
import { chooseTabs } from '@/navigation/chooseTabs';
import { moved, toggled } from './arrange';
import { getBottomList } from './getBottomList';

const tab = (name: string, contentType: TabConfig['contentType'] = 'grid'): TabConfig => ({
  name,
  urlPath: name,
  contentType,
});
const tabbar = (names: string) => ({
  devicelimit: { smartphone: 4, tablet: 6 },
  tabs: [...names].map((name) => (name === '+' ? tab('+', 'more') : tab(name))),
});
const phone = { type: 'phone', width: 400, height: 800 };
/**
 * `entries('ab', 'b')` gives a visible a and a hidden b.
 */
const entries = (names: string, hidden = '') => [...names].map((name) => ({ name, visible: !hidden.includes(name) }));
const names = (list: { name?: string }[]) => list.map(({ name }) => name).join('');

// Beyond the limit of four there is one further button, for "more" or for a single remaining tab.
// In the third case x is dropped, because no configured tab has that name.
it.each([
  ['"more" while two tabs have no button', 'abcdef+', undefined, 'abcdef+'],
  ['no "more" for a single one', 'abcde+', undefined, 'abcde'],
  ['the reader’s order, then new tabs', 'abcd', entries('cxa'), 'cabd'],
  ['no "more" once enough are hidden', 'abcdef+', entries('abcdef+', 'f'), 'abcdef'],
])('the editor lists %s', (_case, configured, stored, listed) =>
  expect(names(getBottomList(tabbar(configured), stored, phone))).toBe(listed),
);

it('keeps tabs within reach that came after the reader’s choice', () => {
  // This stored list has no "more" tab, as a to e all have buttons. With f and g it is needed and
  // must appear all the same.
  const stored = getBottomList(tabbar('abcde+'), undefined, phone);
  const { shown, more } = chooseTabs(tabbar('abcdefg+'), [...stored, ...entries('fg')], phone);
  expect([names(shown), names(more)]).toEqual(['abcd+', 'efg']);
});

it('moves and hides entries, and numbers them anew', () => {
  const list = entries('abc');
  expect(names(moved(list, 0, 2))).toBe('bca');
  expect(moved(list, 2, 0).map(({ name, key }) => `${name}${key}`)).toEqual(['c0', 'a1', 'b2']);
  expect(toggled(list, 1).map(({ visible }) => visible)).toEqual([true, false, true]);
});
