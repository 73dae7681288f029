/*
 * Tests the browser picture by firing load, error and online events by hand, since visibility and
 * retries depend on these alone.
 */
import { fireEvent, render } from '@testing-library/react';
import { Picture } from '@/platform/picture';

it('leaves its place empty while there is no picture, without the browser’s sign for a broken one', () => {
  const { container, rerender } = render(<Picture source="/missing.gif" contentFit="cover" accessibilityLabel="" />);
  // Looked up at each call, as the component may have replaced the element.
  const image = () => container.querySelector('img') ?? document.body;
  const isSeen = () => image().style.opacity !== '0';
  fireEvent.error(image());
  expect(isSeen()).toBe(false);
  fireEvent.load(image());
  expect(isSeen()).toBe(true);

  // The failure belongs to the old address, so another source is seen at once.
  fireEvent.error(image());
  rerender(<Picture source="/another.gif" contentFit="cover" accessibilityLabel="" />);
  expect(isSeen()).toBe(true);
});

it('asks again for a picture that was missing when the network is back', () => {
  const { container } = render(<Picture source="/far.gif" contentFit="cover" accessibilityLabel="" />);
  const image = () => container.querySelector('img') ?? document.body;
  const first = image();
  fireEvent(window, new Event('online'));
  // Without a failure before it, the event must leave the element alone.
  expect(image()).toBe(first);
  fireEvent.error(first);
  fireEvent(window, new Event('online'));
  expect(image()).not.toBe(first);
});
