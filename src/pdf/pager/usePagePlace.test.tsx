/*
 * Runs the hook by itself and checks the position it reports after turns, swipes and new requests.
 * Turns and swipes go through the returned functions, while requests come as changed arguments on
 * a rerender, which the hook compares with those of the render before.
 */
import { act, renderHook } from '@testing-library/react';
import { getPageMap } from '../pages/pageMap';
import { usePagePlace } from './usePagePlace';

const pageMap = [1, 2, 3, 4].map((page) => ({ left: { id: `p${page}`, page }, isGroup: false }));
const always = () => true;

it('turns on from the page that a swipe has only just reached, and from the last page to the first', () => {
  const { result } = renderHook(() => usePagePlace(pageMap, { pageno: undefined, startPage: 0, date: undefined }));
  // Both calls come from the same render, whose index is still 0. `moveBy` works on the queued
  // state and gets 2 + 1 = 3, where the rendered index would have given 1.
  act(() => {
    result.current.settleAt(2);
    result.current.moveBy(1, always);
  });
  expect(result.current).toMatchObject({ index: 3, travel: 'glide' });
  act(() => result.current.moveBy(1, always));
  expect(result.current.index).toBe(0);
  // (0 - 1 + 4) % 4 = 3: adding the length keeps the remainder from turning negative.
  act(() => result.current.moveBy(-1, always));
  expect(result.current.index).toBe(3);
  act(() => result.current.moveBy(-1, () => false));
  expect(result.current.index).toBe(3);
});

describe('where page numbers come twice', () => {
  /** Two magazines in one issue, and a second book with labels. */
  const names = ['1', '2', 'a1', 'a2', 'b1', 'b2', '3', 'B1', 'B2'];
  // The small letters are dropped and mark inlays, so a1 and b1 both answer to -1. The capital B
  // stays and makes a label of the page name.
  const pages = names.map((id) => ({ id, page: id.replace(/^[ab]/, ''), isInlay: /^[ab]/.test(id) }));
  const nothing: Parameters<typeof usePagePlace>[1] = { pageno: undefined, startPage: 0, date: undefined };
  const open = (from: string) => {
    const map = getPageMap(pages, false);
    const hook = renderHook((start) => usePagePlace(map, start), { initialProps: nothing });
    act(() => hook.result.current.moveTo(names.indexOf(from)));
    return { ...hook, onShow: () => names[hook.result.current.index] };
  };

  // An id decides if it is known. Without one, the page on show is kept if it has the number, else
  // the first page with it is taken: from b1, -2 leads to a2. An unknown id falls back to the
  // number.
  it.each([
    ['the other magazine, by its page', 'a1', { pageno: -1, askedPage: { id: 'b1' } }, 'b1'],
    ['a page with a label', 'a1', { pageno: 0, askedPage: { id: 'B2' } }, 'B2'],
    ['a page of the overview', 'a2', { startPage: -2, startPageId: 'b2', date: 1 }, 'b2'],
    ['a labelled page of the overview', '1', { startPage: 0, startPageId: 'B1', date: 1 }, 'B1'],
    ['the page on show, by its number', 'b1', { pageno: -1, askedPage: {} }, 'b1'],
    ['another one by its number', 'b1', { startPage: -2, date: 1 }, 'a2'],
    ['a page that got another id', 'b1', { pageno: 3, askedPage: { id: 'former' } }, '3'],
  ])('it goes to %s', (_name, from, wanted, expected) => {
    const reader = open(from);
    reader.rerender({ ...nothing, ...wanted });
    expect(reader.onShow()).toBe(expected);
  });

  it('goes back to a page that is asked for again', () => {
    const reader = open('b1');
    for (const turned of ['3', '1']) {
      // A new object each time: requests are compared by identity, so the same id counts as asked
      // for again.
      reader.rerender({ ...nothing, pageno: -2, askedPage: { id: 'b2' } });
      expect(reader.onShow()).toBe('b2');
      act(() => reader.result.current.moveTo(names.indexOf(turned)));
      expect(reader.onShow()).toBe(turned);
    }
  });
});

it('leaves the strip alone when the same pages come anew, since it may have been swiped on', () => {
  const { result, rerender } = renderHook(
    (map: typeof pageMap) => usePagePlace(map, { pageno: undefined, startPage: 0, date: undefined }),
    { initialProps: pageMap },
  );
  act(() => result.current.settleAt(2));
  // A new array with the same pages. A 'jump' here would make the strip scroll back to position 2
  // under the reader's finger.
  rerender([...pageMap]);
  expect(result.current).toMatchObject({ index: 2, travel: 'swipe' });
});
