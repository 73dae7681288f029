/*
 * Checks validateConfig block by block: the first table holds values that must pass silently, the
 * second faulty ones whose path must turn up in the log. The helper wraps the keys under test into
 * a document with an include entry, so that the other required keys of the root are not reported
 * as missing.
 */
import { applog } from '@/foundation/log/applog';
import { validateConfig } from './remoteConfig';

// The logger lives outside extend, so every call of extend hands out the same warn mock, and the
// test reads the very calls that the validation made.
jest.mock('@/foundation/log/applog', () => {
  const logger = { warn: jest.fn() };
  return { applog: { ...logger, extend: () => logger } };
});
const warn = jest.mocked(applog.extend('').warn);

/** What the log says about some keys of a document whose other keys come from an include file. */
function warnings(keys: object): string[] {
  // The mock is shared by all rows, so without clearing it the warnings of an earlier row would
  // count for this one.
  warn.mockClear();
  validateConfig({ '@include': ['rest'], ...keys }, 'main configuration');
  // Drops the label in front, so that expected paths begin at the key of the document.
  return warn.mock.calls.map(([line]) => `${line}`.replace('main configuration: ', ''));
}

const icon = { name: 'arrow', size: 20, color: '%brand%' };
const tab = { name: 'Home', urlPath: 'home', contentType: 'grid', url: 'grid.json', pullToRefresh: true };
const text = { text: 'Prospekte', fontSize: 14, android: { font: 'Lato' } };

// The calendar row leaves out required keys such as dotColorBuy and still passes, because its own
// include entry may supply them. The fr entry of i18n passes because that block is open.
test.each([
  ['general', { timeout: 5000, checkMinSpace: 100, removeAfterDays: 0, removeMaxDays: 31 }],
  ['customColors', [{ name: 'brand', color: { light: '#a00', dark: 'rgba(255,0,0,0.5)' } }]],
  ['i18n', { de: 'de.json', en: 'en.json', fr: 'fr.json' }],
  ['overlays', [{ name: 'menu', url: 'menu.json', modal: true, modalBackgroundColor: '#0008' }]],
  ['calendar', { '@include': ['calendar'], title: { text: 'Ausgaben', icon }, previous: icon, margin: { top: 4 } }],
  [
    'tabbar',
    {
      showLabel: true,
      devicelimit: { smartphone: 4 },
      colors: { active: '#000', inactive: '#888', background: '#fff', border: '#ccc', more: '#000' },
      tabs: [tab, { ...tab, contentType: 'topbar', tabbar: { swipeEnabled: false, tabs: [tab] } }],
    },
  ],
  ['pdfView', { '@include': ['reader'], insets: 8, scrollViewNeighborCount: 'all', usePDF: 'All' }],
  ['pdfView', { '@include': ['reader'], insets: { top: 0, bottom: 8, left: 0, right: 0 }, scrollViewNeighborCount: 2 }],
  ['notifications', [{ enabled: true, type: 'firebase', topics: { default: 'news' } }]],
  ['consentInfo', [{ type: 'default', info: text, activate: text }]],
])('%s with valid keys gives no warning', (key, value) => {
  expect(warnings({ [key]: value })).toEqual([]);
});

// The log row shows that an include entry at the root does not excuse gaps in a nested block. In
// the epaper row even an empty include list does so for its own block: only the wrong interface is
// reported, not the missing servername.
test.each([
  ['an unknown block', { generals: {} }, ['generals: unknown key']],
  ['a missing key', { log: {} }, ['log.keepDays: missing']],
  ['a backend kind with a capital', { epaper: { '@include': [], interface: 'Hugo' } }, ['epaper.interface']],
  ['insets as a text', { pdfView: { '@include': [], insets: '8' } }, ['pdfView.insets']],
  [
    'a tab of an unknown kind',
    { tabbar: { '@include': [], tabs: [tab, { ...tab, contentType: 'x' }] } },
    ['tabbar.tabs.1'],
  ],
])('%s is named in the log', (_, keys, expected) => {
  // The lists must also agree in length, so one fault that leads to two warnings fails the row.
  expect(warnings(keys)).toEqual(expected.map((path) => expect.stringContaining(path)));
});
