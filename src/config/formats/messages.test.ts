/*
 * Checks validateMessagesConfig by the warnings it leaves in the log, because it returns nothing.
 * Each row of the table gives a document and the full list of lines expected for it, so a surplus
 * warning fails a row just as a lacking one does.
 */
import { applog } from '@/foundation/log/applog';
import { validateMessagesConfig } from './messages';

// Jest lifts this call above the imports, so the logger has to be created inside the factory. It
// is created outside extend, so that the module and the test get the same warn mock whatever name
// they pass.
jest.mock('@/foundation/log/applog', () => {
  const logger = { warn: jest.fn() };
  return { applog: { ...logger, extend: () => logger } };
});
const warn = jest.mocked(applog.extend('').warn);

function warnings(document: object): string[] {
  warn.mockClear();
  validateMessagesConfig(document, 'messages');
  return warn.mock.calls.map(([line]) => `${line}`);
}

/**
 * The least document that passes: the three required keys, with an empty message list.
 */
const nothing = { version: 1, emergencyUrl: '', message: { item: [] } };

const text = { text: 'Weiter', color: '#fff', fontSize: 16 };
const frame = { backgroundColor: '%brand%', height: 40 };
const imageBackground = {
  name: { portrait: 'high.png', landscape: 'wide.png' },
  resizeMode: 'cover',
  gradient: ['#0000', '#000'],
};
const item = { label: { color: '#000' }, frame };
/**
 * The target 999 passes although there are two pages, since the format asks for an integer and
 * does not compare it with the number of pages.
 */
const onboarding = {
  enabled: true,
  counter: 2,
  scrollEnabled: false,
  pages: [
    { imageBackground, title: text, info: text, nextButton: { label: text, frame } },
    {
      imageBackground: { ...imageBackground, name: 'editions.png' },
      title: text,
      info: { content: { mode: 'sectionlist', itemSelected: item, itemUnselected: item, frame: {} } },
      functionButton: { action: 'askSectionlist', label: text, frame },
      selectButtons: [{ label: text, frame, jumpToIndex: 999 }],
    },
  ],
};

test.each([
  ['every message turned off', nothing, []],
  ['an onboarding with an edition picker', { ...nothing, onboarding }, []],
  [
    'a consent request without its text',
    {
      ...nothing,
      startupRequest: { enabled: true, requests: [{ default: true, font: 'Lato', label: 'A', fontSize: 12 }] },
    },
    ['messages: startupRequest.requests.0.explanation: missing'],
  ],
  ['an unknown key', { ...nothing, startupinfo: {} }, ['messages: startupinfo: unknown key']],
])('%s', (_, document, expected) => {
  expect(warnings(document)).toEqual(expected);
});
