/*
 * Hosts the consent dialog in two situations, told apart by the showButtons parameter: at the
 * start, where the reader must answer, and from the settings, where they may leave freely. The
 * screen sets its header, measures its room and passes both the request and the size to Content,
 * which picks the dialog by the request's type. Leaving the start works through the store's
 * showConsentBanner flag and not through navigation.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useMessagesConfig } from '@/config/accessors/messagesConfig';
import type { StartupRequest } from '@/config/formats/messages/startupRequest';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { getMarginHeight, getMarginStyles, getMarginWidth } from '@/config/look/insets';
import { locale } from '@/foundation/texts/locale';
import { HeaderTitle } from '@/navigation/header/HeaderTitle';
import { headerGoBack } from '@/navigation/headerGoBack';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { setShowConsentBanner } from '@/store/slices/messages';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { screenTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import {
  useListingMainBgndColor,
  useListingNavigationLabelColor,
  useListingNavigationLabelFontsize,
} from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { ConsentBanner } from './ConsentBanner';
import { ConsentTraffective } from './ConsentTraffective';

type Props = ScreenProps<'ConsentBannerScreen'> | ScreenProps<'ConsentBannerSettingsScreen'>;

/** Asks for consent before the tabs come up; opened from the settings, it lets readers change their mind. */
export function ConsentBannerScreen({ navigation, route: { params } }: Props) {
  const current = useMessagesConfig()?.startupRequest;
  // A request handed over with the route wins over the one in the current config, which may not be
  // there at all; then only the background is drawn.
  const startupRequest = params?.startupRequest ?? current;
  // Only an explicit true means the start; opened without parameters, the screen behaves as from
  // the settings.
  const isStart = params?.showButtons === true;
  // Just one of the two routes may carry a titleConfig, hence the check with in. The value comes
  // from configuration and is tested for being a non-empty string before use.
  const title = member(params && 'titleConfig' in params ? params.titleConfig : undefined, 'text');
  const color = useListingNavigationLabelColor();
  const fontSize = useListingNavigationLabelFontsize();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const fallback = useListingMainBgndColor();
  const { size, measured } = useMeasuredSize();

  // A layout effect sets the header before the screen is painted, so no other title flashes up. At
  // the start it also takes away the back button and the swipe.
  useLayoutEffect(() => {
    const text = typeof title === 'string' && title ? title : locale('shell.consentTitle');
    navigation.setOptions({
      title: text,
      headerTitle: () => <HeaderTitle title={text} style={{ color, fontSize }} />,
      ...(isStart && { headerLeft: () => null, gestureEnabled: false }),
    });
  }, [navigation, title, color, fontSize, isStart]);
  // The way on is an answer. The back key knows nothing of gestures.
  usePreventRemove(isStart, () => {});

  // A request without a type counts as zarn, just as in the switch of Content. Only this dialog
  // scrolls here; the other one is given a fixed size to fill.
  const isOwnDialog = startupRequest?.type === undefined || startupRequest.type === 'zarn';
  const backgroundColor = getConfigBackgroundColor(customColors, startupRequest?.mainframe, scheme, fallback);
  return (
    <View {...measured} style={[styles.fill, { backgroundColor }]} {...screenTestID('consent')}>
      {startupRequest && size ? (
        <ScrollView scrollEnabled={isOwnDialog} contentContainerStyle={styles.content}>
          <Content
            startupRequest={startupRequest}
            isStart={isStart}
            size={size}
            goBack={() => headerGoBack(navigation)}
          />
        </ScrollView>
      ) : null}
    </View>
  );
}

type ContentProps = {
  startupRequest: StartupRequest;
  isStart: boolean;
  size: { width: number; height: number };
  goBack: () => void;
};

/**
 * Chooses the dialog for the request and works out the room that is left for it inside the frame's
 * margins.
 */
function Content({ startupRequest, isStart, size, goBack }: ContentProps) {
  const { frame, type, domain } = startupRequest;
  const dispatch = useAppDispatch();
  const isPhone = useDeviceType() === 'phone';
  // A missing maxWidth becomes infinity, so the room decides. With 800 measured, margins of 40 and
  // a maxWidth of 600, the result is min(760, 600) = 600.
  const width = Math.min(size.width - getMarginWidth(frame), frame?.maxWidth ?? Number.POSITIVE_INFINITY);
  // Clears the flag only; whoever opened the dialog from the settings has to be taken back
  // separately.
  const close = () => dispatch(setShowConsentBanner(false));

  switch (type) {
    case 'traffective':
      return (
        <ConsentTraffective
          domain={domain}
          showForce={!isStart}
          winDims={{ width: width - (isPhone ? 16 : 40), height: size.height - (isPhone ? 60 : 40) }}
          screenClose={() => {
            close();
            // At the start there is no screen to return to, so clearing the flag is enough there.
            if (!isStart) goBack();
          }}
          onPostpone={() => {
            // Postponing leaves the flag alone: from the settings the reader goes back, at the
            // start the dialog simply stays.
            if (!isStart) goBack();
          }}
        />
      );
    case undefined:
    case 'zarn':
      // Here screenClose needs no way back, because the buttons that call it are shown only at the
      // start.
      return (
        <View style={getMarginStyles(frame)}>
          <ConsentBanner
            startupRequest={startupRequest}
            showButtons={isStart}
            winDims={{ width, height: size.height - getMarginHeight(frame) }}
            screenClose={close}
          />
        </View>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
