import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView, Text } from 'react-native';
import { PageStrip } from './PageStrip';

const pageMap = [1, 2, 3, 4].map((page) => ({ left: { id: `p${page}`, page }, isGroup: false }));

it('never goes back to a page that the reader has left before the app was done with it', () => {
  const onSettle = jest.fn();
  const strip = (place: Pick<ComponentProps<typeof PageStrip>, 'index' | 'travel'>) => (
    <PageStrip
      {...place}
      pageMap={pageMap}
      width={400}
      height={600}
      isShown
      onSettle={onSettle}
      renderEntry={({ left }) => <Text>{left?.page}</Text>}
    />
  );
  const { rerender } = render(strip({ index: 0, travel: 'jump' }));
  const list = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.mocked(list.instance.scrollTo).mockClear();
  for (const x of [400, 800]) fireEvent.scroll(list, { nativeEvent: { contentOffset: { x, y: 0 } } });
  expect(onSettle.mock.calls).toEqual([[1], [2]]);

  rerender(strip({ index: 1, travel: 'swipe' }));
  rerender(strip({ index: 2, travel: 'swipe' }));
  expect(scrollTo).not.toHaveBeenCalled();
  rerender(strip({ index: 1, travel: 'glide' }));
  expect(scrollTo.mock.calls).toEqual([[{ x: 400, animated: true }]]);
});
