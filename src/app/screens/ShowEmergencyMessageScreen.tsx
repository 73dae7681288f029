/*
 * Shows the web page at the configured emergency address below a bar with a close button. Closing
 * doesn't navigate: it sets a flag in the session slice, and whatever renders this screen has to
 * act on that flag. The insets are applied here as padding, so that the bar and the page keep
 * clear of the screen's edges.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMessagesConfig } from '@/config/accessors/messagesConfig';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch } from '@/store/hooks';
import { setEmergencyIsShowed } from '@/store/slices/session';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID, screenTestID } from '@/ui/kit/testIds';
import { ViewWait } from '@/ui/kit/ViewWait';
import { ZarnWebView } from '@/ui/kit/ZarnWebView';
import { useListingAreaBgndColor, useListingIconColor } from '@/ui/look/listingColors';

/** The publisher's page for days on which nothing goes as it should. It stands before everything else. */
export function ShowEmergencyMessageScreen() {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  // Without a messages configuration or an address in it this is undefined. The page is then left
  // out, but the bar stays, so the reader can still close the screen.
  const url = useMessagesConfig()?.emergencyUrl;
  const backgroundColor = useListingAreaBgndColor();
  const color = useListingIconColor();
  return (
    <View
      style={[styles.screen, { backgroundColor, paddingTop: insets.top, paddingBottom: insets.bottom }]}
      {...screenTestID('emergency')}
    >
      <View style={styles.bar}>
        <PressArea
          size={24}
          accessibilityLabel={locale('global.close')}
          onPress={() => dispatch(setEmergencyIsShowed(true))}
          {...buttonTestID('emergency_close')}
        >
          <IconViewConfig name="wait" size={24} color={color} />
        </PressArea>
      </View>
      {typeof url === 'string' ? (
        <ZarnWebView source={{ uri: url }} style={styles.page} startInLoadingState renderLoading={() => <ViewWait />} />
      ) : null}
    </View>
  );
}

/**
 * Centred children don't stretch, hence the explicit full width of bar and page. In a window 1200
 * wide both stop at 800 and leave 200 free on either side.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center' },
  bar: {
    width: '100%',
    maxWidth: 800,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 14,
  },
  page: { flex: 1, width: '100%', maxWidth: 800 },
});
