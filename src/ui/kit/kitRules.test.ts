/*
 * Checks the rules behind icons, scroll buttons and link splitting by calling them with plain
 * values, without rendering anything. The tables give one case per row, and whole results are
 * compared, so an extra field or a changed order of parts fails too.
 */
import { buildIconData, getIconDefaultSize } from './icons';
import { scrollButtonMeasures, shownScrollButtons } from './scrollButtonRules';
import { splitLinks } from './splitLinks';

it('finds the first icon of a name', () => {
  const icons = [
    { name: 'a', size: 0 },
    { name: 'b', filename: 'x.png', size: 30 },
    { name: 'b', filename: 'y.png' },
  ];
  // The size stays out of the icon data, and the later `b` is ignored.
  expect(buildIconData(icons, 'b')).toEqual({ filename: 'x.png' });
  expect(buildIconData(icons, 'c')).toBeUndefined();
  expect(buildIconData(undefined, 'b')).toBeUndefined();
  expect(getIconDefaultSize(icons, 'b', 24)).toBe(30);
  // A stored size of 0 counts as none, so the given 24 comes back.
  expect(getIconDefaultSize(icons, 'a', 24)).toBe(24);
});

it('measures scroll buttons, a 0 being unset', () => {
  // The vdistance of 0 gives way to the default 10: the height is 30 + 2 * 10 = 50, and the top
  // (150 - 50) / 2 = 50.
  expect(scrollButtonMeasures({ iconSize: 30, hdistance: 5, vdistance: 0 }, 150)).toEqual({
    iconSize: 30,
    hdistance: 5,
    width: 40,
    height: 50,
    top: 50,
    opacity: 0.5,
    hitSlop: 25,
  });
});

// With content 900 wide in a view of 300, forward ends at 900 - 300 - 1 = 599.
it.each([
  ['at the start', true, 0, 900, 900, { back: false, forward: true }],
  ['just before the end', true, 598, 900, 900, { back: true, forward: true }],
  ['at the end', true, 599, 900, 900, { back: true, forward: false }],
  ['before the list has reported its content', true, 0, 0, 900, { back: false, forward: true }],
  ['with a list that fits', true, 0, 300, 300, { back: false, forward: false }],
  ['when not switched on', 'yes', 10, 900, 900, { back: false, forward: false }],
])('chooses the scroll buttons %s', (_name, enabled, x, contentWidth, listWidth, shown) => {
  const contentInfo = { x, y: 0, contentSize: { width: contentWidth, height: 100 } };
  expect(shownScrollButtons({ enabled }, { width: 300, height: 100 }, contentInfo, listWidth)).toEqual(shown);
});

// The first link keeps its closing bracket because it also holds the opening one; the second
// leaves `).` to the text after it.
it.each([
  ['no link: a.b', [{ text: 'no link: a.b' }]],
  [
    'See https://example.org/a_(b), or (www.example.org).',
    [
      { text: 'See ' },
      { text: 'https://example.org/a_(b)', url: 'https://example.org/a_(b)' },
      { text: ', or (' },
      { text: 'www.example.org', url: 'https://www.example.org' },
      { text: ').' },
    ],
  ],
  ['mail@example.org', [{ text: 'mail@example.org', url: 'mailto:mail@example.org' }]],
])('splits %j at its links', (text, parts) => {
  expect(splitLinks(text)).toEqual(parts);
});
