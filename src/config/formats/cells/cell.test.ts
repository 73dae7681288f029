/*
 * Checks which cells validateCell accepts silently and which it reports. Each row of the two
 * tables gives the keys of a cell; warnings adds a place, runs the check and returns the logged
 * lines. The log is a mock, so its calls can be read back.
 */
import { applog } from '@/foundation/log/applog';
import { type GridCellConfig, validateCell } from './cell';

// Jest moves this call above the imports, so cell.ts already loads with the mock. The logger is
// therefore made inside the factory, where it exists in time.
jest.mock('@/foundation/log/applog', () => {
  const logger = { warn: jest.fn() };
  // extend returns the same logger for each name, so extend('') below reaches the very warn that
  // other callers of extend write to.
  return { applog: { ...logger, extend: () => logger } };
});
const warn = jest.mocked(applog.extend('').warn);

function warnings(keys: object): string[] {
  // The mock is shared by all rows; without this, a row would also return the lines of earlier
  // ones.
  warn.mockClear();
  // The schema requires the place, so a cell without it would add warnings that no row is about.
  const cell: GridCellConfig = { x: 0, y: 0, columns: 1, rows: 1, ...keys };
  validateCell(cell, 'home/0/0');
  return warn.mock.calls.map(([line]) => `${line}`);
}

const link = { text: 'Ausgabe vom <pubday>', format: 'DD.MM.YYYY', destUrl: 'https://example.org' };
const dateRow = { format: 'LL', fontSize: 14, textAlign: 'center', margin: 4 };
const publicationList = {
  scrolldirection: 'horizontal',
  elements: { from: 1, to: 4 },
  element: { height: 0.8, publicationtitle: dateRow },
};
const supplements = {
  interface: 'fcms',
  type: 'prospect',
  filter: [{ attribute: 'permission', value: 'free' }],
  scrollview: { enabled: true, direction: 'vertical', elements: 3 },
  title: { fontSize: 12, color: '#000' },
  space: 10,
};

// The last row passes although its inner cell is empty, because validateCell takes cells out
// before it checks the rest.
test.each([
  ['a link', { contentType: 'link', linkConfig: link }],
  ['a link in the cell itself', { contentType: 'link', ...link }],
  ['a list of links', { contentType: 'linkList', linkConfig: [link, link], elements: 2, scrollButtons: true }],
  ['an icon that closes the screen', { contentType: 'close', iconName: 'chevron-down', iconSize: 25 }],
  ['the newest edition', { contentType: 'publication', height: 0.5, publicationConfig: { publication: dateRow } }],
  ['a run of issues', { contentType: 'publicationList', publicationListConfig: publicationList }],
  ['the favourites without a block', { contentType: 'favPublicationList', ...publicationList }],
  ['brochures', { contentType: 'supplements', supplementsConfig: supplements }],
  ['a grid', { contentType: 'grid', config: { columns: 2, rows: 2, cells: [{ x: 1 }] } }],
  ['cells that are checked when they are drawn', { contentType: 'scrollView', cells: [{}] }],
])('%s gives no warning', (_, keys) => {
  expect(warnings(keys)).toEqual([]);
});

// An empty closeConfig already counts as present, so iconSize beside it is unknown. Without the
// block the same key is accepted, as in the table above.
test.each([
  ['an unknown kind', { contentType: 'links' }, ['contentType: expected one of']],
  ['a close key in another cell', { contentType: 'empty', iconName: 'chevron-down' }, ['iconName: unknown key']],
  ['a close key beside its block', { contentType: 'close', closeConfig: {}, iconSize: 2 }, ['iconSize: unknown key']],
  [
    'a wrong key in one of several links',
    { contentType: 'linkList', linkConfig: [link, { url: 'x' }] },
    ['linkConfig.1.url'],
  ],
])('%s is named in the log', (_, keys, expected) => {
  // The whole array is compared, so an extra warning fails the test too.
  expect(warnings(keys)).toEqual(expected.map((line) => expect.stringContaining(`home/0/0: ${line}`)));
});
