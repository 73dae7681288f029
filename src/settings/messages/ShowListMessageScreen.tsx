/*
 * Shows one message as a web page under a bar with a close mark and, if the message allows it, a
 * switch to suppress such messages. The message comes with the route, and the switch starts from
 * the stored setting. Its position stays local until the reader closes, when the store gets the
 * outcome in one batch. No navigation call is made on closing: the screen only changes the store.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ListMessage } from '@/config/formats/messages';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setLastReadedMessageNumber, setSuppressListMessages } from '@/store/slices/messages';
import { setMessageFromListIsShowed } from '@/store/slices/session';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID, screenTestID } from '@/ui/kit/testIds';
import { ZarnWebView } from '@/ui/kit/ZarnWebView';
import { useListingAreaBgndColor, useListingIconColor, useListingLabelColor } from '@/ui/look/listingColors';
import { SuppressSwitch } from './SuppressSwitch';

const log = applog.extend('ShowListMessage');

/** The page of a message. */
function ShowListMessage({ msg }: { msg: ListMessage }) {
  const userAgent = useAppSelector(({ session }) => session.userAgent);
  const { url } = msg;
  // An effect, so the breadcrumb is left when the address or user agent changes and not on each
  // render. Its condition is the one for drawing the page, so a message without an address leaves
  // none.
  useEffect(() => {
    if (userAgent && url) addBreadcrumb('webview', url);
  }, [userAgent, url]);
  if (!userAgent || !url) return null;
  return (
    <View style={styles.ground}>
      <ZarnWebView
        source={{ uri: url }}
        userAgent={userAgent}
        originWhitelist={['*']}
        scalesPageToFit
        onRenderProcessGone={() => log.warn('the page of the message has crashed')}
        style={styles.page}
      />
    </View>
  );
}

/** A message of the publisher that stands before the tabs. */
export function ShowListMessageScreen({ navigation, route }: ScreenProps<'ShowListMessageScreen'>) {
  const { msg } = route.params;
  const dispatch = useAppDispatch();
  // A setting that was never stored counts as not suppressed.
  const wasSuppressed = useAppSelector(({ messages }) => messages.suppressListMessages === true);
  // The stored value is only the starting point; later changes in the store don't move the switch.
  const [isSuppressed, setIsSuppressed] = useState(wasSuppressed);
  const backgroundColor = useListingAreaBgndColor();
  const iconColor = useListingIconColor();
  const color = useListingLabelColor();
  // The way on is the close mark.
  useLayoutEffect(
    () => navigation.setOptions({ title: locale('shell.message'), headerLeft: () => null }),
    [navigation],
  );
  // Batched so the three changes belong together. The order of reading matters little, but all of
  // them use the switch as it stood at the last render.
  const close = () =>
    batch(() => {
      dispatch(setMessageFromListIsShowed(true));
      // The number is noted only when the reader suppresses; otherwise the stored one stays as it
      // was. A message without a number counts as 0.
      if (isSuppressed) dispatch(setLastReadedMessageNumber(msg.no ?? 0));
      // Also written when the message has no switch: the value read at the start then goes back
      // unchanged.
      dispatch(setSuppressListMessages(isSuppressed));
    });
  // Without a switch an empty view takes its place, since `space-between` would otherwise put the
  // close mark on the left.
  return (
    <View style={[styles.screen, { backgroundColor }]} {...screenTestID('list_message')}>
      <View style={styles.head}>
        {msg.suppress === true ? (
          <SuppressSwitch isOn={isSuppressed} color={color} onToggle={() => setIsSuppressed(!isSuppressed)} />
        ) : (
          <View />
        )}
        <PressArea
          size={24}
          accessibilityLabel={locale('global.close')}
          onPress={close}
          {...buttonTestID('list_message_close')}
        >
          <IconViewConfig name="wait" size={24} color={iconColor} />
        </PressArea>
      </View>
      <ShowListMessage msg={msg} />
    </View>
  );
}

/**
 * The bar and the page share the greatest width of 800, so their edges line up on wide screens,
 * where `alignItems` centres both.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center' },
  head: {
    width: '100%',
    maxWidth: 800,
    height: 50,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  ground: { flex: 1, width: '100%', maxWidth: 800, backgroundColor: 'rgba(52, 52, 52, 0.7)' },
  page: { flex: 1 },
});
