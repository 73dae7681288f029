/*
 * Draws the dots inside a store and reads the `translateX` of the coloured layers, which tells
 * where the sliding colour stands. One test covers a control without pages or without a current
 * page, the other a tap whose page comes back through the props.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { TGPageControl } from './TGPageControl';

const { store } = configureStore({ keyValueStore, secureStorage });
const dots = (element: React.ReactElement) => <Provider store={store}>{element}</Provider>;

/** How far the current colour stands beside each dot. */
const shifts = (container: HTMLElement) =>
  [...container.querySelectorAll<HTMLElement>('[style*="translateX"]')].map(({ style }) =>
    Number.parseFloat(style.transform.replace('translateX(', '')),
  );

it('draws nothing without pages and stands still without a current page', () => {
  expect(render(dots(<TGPageControl />)).container.innerHTML).toBe('');
  // Without `curpage` nothing slides and the colour keeps its start at `index`. With the default
  // size of 8, dot 0 gets (2 - 0) * 8 = 16 and dot 3 gets (2 - 3) * 8 = -8.
  const { container } = render(dots(<TGPageControl pages={[1, 2, 3, 4]} index={2} />));
  expect(shifts(container)).toEqual([16, 8, 0, -8]);
});

it('slides the colour to the page that a tap leads to', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const pager = (curpage: number) =>
    dots(<TGPageControl pages={[1, 2, 3, 4, 5]} onPress={onPress} conf={{ curpage, indicatorSize: 12 }} />);
  const { container, rerender } = render(pager(0));
  // Labels count from 1, the handler's pages from 0.
  fireEvent.click(screen.getByRole('button', { name: '4' }));
  expect(onPress).toHaveBeenCalledWith(3);
  // A tap only reports the page; the slide begins when the new `curpage` comes in.
  rerender(pager(3));
  // Longer than the slide of 500 ms, so the values are final: (3 - 0) * 12 = 36 at the first dot.
  act(() => jest.advanceTimersByTime(600));
  expect(shifts(container)).toEqual([36, 24, 12, 0, -12]);
});
