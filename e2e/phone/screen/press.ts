import { type Screen, textOf, type View } from './screen';

/** Taps a view with a finger. What is pressed is for React to find out. */
export function press(screen: Screen, view: View): void {
  const { pageX = 0, pageY = 0 } = view.lasting.box ?? {};
  const touch = { pageX, pageY, locationX: 0, locationY: 0, identifier: 0, target: view.tag, timestamp: Date.now() };
  screen.send(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
  screen.send(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
}

/** What a reader would call a view by. */
export const namesOf = (view: View): string[] => [
  ...(typeof view.props.accessibilityLabel === 'string' ? [view.props.accessibilityLabel] : []),
  ...(view.name === 'RCTText' ? [textOf(view)] : []),
];
