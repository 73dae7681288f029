/*
 * Checks the choice of the next page by a table of cases: plain steps, jumps by name, the end, and
 * the login page that subscribers skip.
 */
import type { OnboardingPage } from '@/config/formats/messages/onboarding';
import { chooseNextPage } from './chooseNextPage';

const login = { functionButton: { action: 'connectAsSubscriber' } };
/**
 * The names 10 to 40 differ from the places 0 to 3, so mixing them up fails a case.
 */
const pages = [{ index: 10 }, { index: 20 }, { index: 30, ...login }, { index: 40 }] as OnboardingPage[];
const shortPages = pages.slice(0, 3);

// From place 1 a subscriber skips the login: 1 + 2 = 3, the last page of four but past the end of
// three.
it.each<[string, OnboardingPage[], number, number | undefined, boolean, number | undefined]>([
  ['the following page', pages, 0, undefined, false, 1],
  ['the named page', pages, 0, 40, false, 3],
  ['the following one when nobody has that name', pages, 0, 77, false, 1],
  ['the end', pages, 0, 999, false, undefined],
  ['the end after the last page', pages, 3, undefined, false, undefined],
  ['the login', pages, 1, undefined, false, 2],
  ['the page behind the login', pages, 1, undefined, true, 3],
  ['the end when the login was the last page', shortPages, 1, undefined, true, undefined],
  ['the login when it is named', pages, 0, 30, true, 2],
])('leads to %s', (_case, list, from, jump, isLoggedIn, next) =>
  expect(chooseNextPage(list, from, jump, isLoggedIn)).toBe(next),
);
