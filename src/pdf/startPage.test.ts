/*
 * Checks that the route's page goes before the session's, that '7_inlay' becomes -7, and that
 * unreadable text such as 'titel' gives 0 without falling back to the session.
 */
import { getStartPage } from './startPage';

test.each([
  [12, undefined, 12],
  ['12', undefined, 12],
  ['7_inlay', undefined, -7],
  ['titel', 4, 0],
  [undefined, 4, 4],
  [undefined, -1, -1],
  [undefined, undefined, 0],
  [3, 4, 3],
])('a route to %j and a session with %j open page %d', (jumpToPage, jumpPageNo, page) => {
  expect(getStartPage(jumpToPage, jumpPageNo)).toBe(page);
});
