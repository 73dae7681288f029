/*
 * Renders a gallery of two pictures and plays touches on the first one, watching whether the list
 * may still scroll. Navigation, colours and measuring are mocked, so no provider or layout event
 * is needed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { ImageGallery } from './ImageGallery';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/ui/look/useCustomColors', () => ({ useCustomColors: () => ({}) }));
jest.mock('@/ui/look/useAppColorScheme', () => ({ useAppColorScheme: () => 'light' }));
// Without a size the gallery would render no list, and there would be nothing to touch.
jest.mock('@/ui/kit/useMeasuredSize', () => ({
  useMeasuredSize: () => ({ size: { width: 400, height: 800 }, measured: {} }),
}));

it('holds the pictures still as soon as a second finger touches them, and until both are gone', () => {
  const images = [1, 2].map((id) => ({ id, url: `https://a.example/${id}.jpg`, caption: `Bild ${id}` }));
  render(<ImageGallery images={images} zoomAllowed setImageIndex={() => {}} />);
  const turns = () => screen.UNSAFE_getByType(FlatList).props.scrollEnabled;
  const touch = (name: string, ...fingers: number[]) => {
    const touches = fingers.map((pageX) => ({ pageX, pageY: 300 }));
    // The caption serves as the picture's label, and fireEvent climbs from there to the nearest
    // ancestor that handles the event.
    fireEvent(screen.getByLabelText('Bild 1'), name, { nativeEvent: { pageX: 100, pageY: 300, touches } });
  };
  touch('responderGrant', 100);
  touch('responderStart', 100);
  expect(turns()).toBe(true);
  touch('responderStart', 100, 200);
  expect(turns()).toBe(false);
  // One finger has gone, yet the hold must last, or the remaining finger would turn the page.
  touch('responderMove', 100);
  expect(turns()).toBe(false);
  touch('responderRelease');
  expect(turns()).toBe(true);
});
