import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { ZarnViewPager } from './ZarnViewPager';

const names = ['a', 'b', 'c', 'd', 'e'];

it('stays at its page when the device is turned', async () => {
  const [onPageSelected, onPageScroll] = [jest.fn(), jest.fn()];
  render(
    <ZarnViewPager testID="pager" initialPage={3} onPageSelected={onPageSelected} onPageScroll={onPageScroll}>
      {names.map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </ZarnViewPager>,
  );
  const layOut = (width: number) =>
    fireEvent(screen.getByTestId('pager'), 'layout', { nativeEvent: { layout: { width, height: 600 } } });
  layOut(400);

  // As Android does it: a place lies within the pages that are laid out.
  const list = screen.UNSAFE_getByType(ScrollView);
  // Page 3 of five at a width of 400: x = 3 * 400, content = 5 * 400.
  const native = { x: 1200, view: 400, content: 2000 };
  const scrollTo = ({ x = 0 }) => {
    // At a width of 900 with the old content of 2000, x can be at most 1100, so the wanted 2700 is
    // out of reach until the pages have grown.
    native.x = Math.min(x, native.content - native.view);
    list.props.onScroll({
      nativeEvent: {
        contentOffset: { x: native.x, y: 0 },
        contentSize: { width: native.content, height: 600 },
        layoutMeasurement: { width: native.view, height: 600 },
      },
    });
  };
  jest.mocked(list.instance.scrollTo).mockImplementation(scrollTo);
  const resizePages = (width: number) => {
    native.content = names.length * width;
    fireEvent(list, 'contentSizeChange', native.content, 600);
  };
  resizePages(400);
  // Outlasts the 80 ms without movement after which the pager settles on a page, so a wrong one
  // would be selected by then.
  const rest = () => act(() => new Promise<void>((done) => setTimeout(done, 120)));

  for (const width of [900, 400]) {
    native.view = width;
    // The new width meets the old pages here: 1200 is cut to 1100, which would read as a place
    // between two pages.
    act(() => scrollTo(native));
    layOut(width);
    await rest();
    resizePages(width);
    await rest();
    expect(native.x).toBe(3 * width);
  }
  expect(onPageSelected).not.toHaveBeenCalled();
  // Places measured with old pages must not get out, not even as a fraction.
  for (const [{ nativeEvent }] of onPageScroll.mock.calls) expect(nativeEvent).toEqual({ position: 3, offset: 0 });
});
