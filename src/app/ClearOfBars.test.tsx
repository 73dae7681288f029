/*
 * Checks how ClearOfBars divides the safe area insets between its own padding and the screen
 * inside. The inner screen prints the insets it still gets, and measure returns them beside the
 * padding.
 */
import { render, screen } from '@testing-library/react';
import { Text, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ClearOfBars } from './ClearOfBars';

// Replaces the configured background colour, so the test needs no store for it.
jest.mock('@/ui/look/listingColors', () => ({ useListingMainBgndColor: () => 'white' }));

function Screen() {
  const { top, right, bottom, left } = useSafeAreaInsets();
  return <Text>{[top, right, bottom, left].join()}</Text>;
}

/** Upper, right, lower and left edge: the room that is kept, and what is left for the screen itself. */
function measure(route: string, hasHeader: boolean) {
  const { container } = render(
    <SafeAreaInsetsContext value={{ top: 24, right: 48, bottom: 20, left: 30 }}>
      <View>
        <ClearOfBars route={route} hasHeader={hasHeader}>
          <Screen />
        </ClearOfBars>
      </View>
    </SafeAreaInsetsContext>,
  );
  const style = (screen.getByText(/,/).parentElement ?? container).style;
  // The styles are texts such as "24px"; parseFloat keeps the number.
  const kept = [style.paddingTop, style.paddingRight, style.paddingBottom, style.paddingLeft].map(Number.parseFloat);
  return [kept.join(), screen.getByText(/,/).textContent];
}

// On each edge both values add up to the full inset: MainNavigator keeps 0 below and passes on 20,
// while WebViewScreen keeps the 20 itself.
it.each([
  ['WebViewScreen', true, '0,48,20,30', '24,0,0,0'],
  ['WebViewScreen', false, '24,48,20,30', '0,0,0,0'],
  ['MainNavigator', true, '0,48,0,30', '24,0,20,0'],
  ['GalleryScreen', true, '0,0,0,0', '24,48,20,30'],
])('%s, with a header: %s', (route, hasHeader, kept, left) => {
  expect(measure(route, hasHeader)).toEqual([kept, left]);
});
