import { act, renderHook } from '@testing-library/react';
import { usePagePlace } from './usePagePlace';

const pageMap = [1, 2, 3, 4].map((page) => ({ left: { id: `p${page}`, page }, isGroup: false }));
const always = () => true;

it('turns on from the page that a swipe has only just reached, and from the last page to the first', () => {
  const { result } = renderHook(() => usePagePlace(pageMap, { pageno: undefined, startPage: 0, date: undefined }));
  act(() => {
    result.current.settleAt(2);
    result.current.moveBy(1, always);
  });
  expect(result.current).toMatchObject({ index: 3, travel: 'glide' });
  act(() => result.current.moveBy(1, always));
  expect(result.current.index).toBe(0);
  act(() => result.current.moveBy(-1, always));
  expect(result.current.index).toBe(3);
  act(() => result.current.moveBy(-1, () => false));
  expect(result.current.index).toBe(3);
});
