/*
 * Zooms a picture with the wheel, then swaps width and height, and checks both the transform and
 * what the pager was told.
 */
import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { View } from 'react-native';
import { ZoomView } from './ZoomView';

it('shows the whole picture again when the device turns', () => {
  const onHeld = jest.fn();
  const draw = (width: number, height: number) => (
    <ZoomView width={width} height={height} maxZoom={4} onHeld={onHeld}>
      <View testID="picture" />
    </ZoomView>
  );
  const { rerender } = render(draw(400, 800));
  const picture = screen.getByTestId('picture');
  const place = () => picture.parentElement?.style.transform;
  // exp(1000 * 0.002) is about 7.39, which `maxZoom` limits to 4.
  const event = createEvent.wheel(picture, { deltaY: -1000 });
  fireEvent(picture, Object.assign(event, { pageX: 300, pageY: 100 }));
  // The point under the pointer stays: x = 300 - 4 * 300 = -900. Scaling around the middle adds
  // 1.5 * 400 = 600, which gives -300; likewise y = -300 + 1200 = 900.
  expect(place()).toBe('translateX(-300px) translateY(900px) scale(4)');
  rerender(draw(800, 400));
  expect(place()).toBe('translateX(0px) translateY(0px) scale(1)');
  expect(onHeld.mock.calls).toEqual([[true], [false]]);
});
