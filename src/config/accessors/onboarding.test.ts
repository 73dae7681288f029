/*
 * Checks which welcome pages remain, and that malformed input gives an empty list.
 */
import { findOnboardingPages } from './onboarding';

const button = { frame: { height: 40 } };
/**
 * Only a button with a frame counts: `choice` passes by its second select button, `frameless`
 * fails.
 */
const pages = {
  next: { nextButton: button },
  choice: { nextButton: { label: {} }, selectButtons: [{}, button] },
  text: { title: { text: 'Hallo' } },
  frameless: { nextButton: { label: { text: 'Weiter' } } },
};
type Name = keyof typeof pages;

// With swiping, `text` stays because `next` follows it; `frameless` comes after the last page with
// a button and goes.
it.each<[string, Name[], boolean, Name[]]>([
  ['leaves out what would hold up its reader', ['text', 'next', 'frameless', 'choice'], false, ['next', 'choice']],
  ['keeps what can be swiped on', ['text', 'next', 'frameless'], true, ['text', 'next']],
  ['has nothing when no page leads on', ['text', 'frameless'], true, []],
])('%s', (_case, given, scrollEnabled, kept) => {
  expect(findOnboardingPages({ scrollEnabled, pages: given.map((name) => pages[name]) })).toEqual(
    kept.map((name) => pages[name]),
  );
});

it.each([undefined, null, 'pages', { pages: [null, 'page'] }])('has no pages in %j', (config) => {
  expect(findOnboardingPages(config)).toEqual([]);
});
