/*
 * Shows a list of web pages one at a time, with a bar above them for turning back, refusing
 * further showings, and going on or closing. The place of the visible page is kept in one state,
 * which the arrows and the pager's own swipes both write and from which the bar is drawn. The
 * refusal is kept here only for the switch; each change goes straight to the caller, who also
 * decides what closing means. A single page is drawn without a pager.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID, screenTestID } from '@/ui/kit/testIds';
import { type PagerHandle, ZarnViewPager } from '@/ui/kit/ZarnViewPager';
import { ZarnWebView } from '@/ui/kit/ZarnWebView';
import { useListingLabelColor, useListingMainBgndColor } from '@/ui/look/listingColors';
import { SuppressSwitch } from './SuppressSwitch';

type Props = {
  urlList: string[];
  /** True: not again. */
  showAgain: (flag: boolean) => void;
  onClose: () => void;
};

/** The publisher's help pages, one after the other. */
export function HelpScreen({ urlList, showAgain, onClose }: Props) {
  const userAgent = useAppSelector(({ session }) => session.userAgent);
  const insets = useSafeAreaInsets();
  const backgroundColor = useListingMainBgndColor();
  const color = useListingLabelColor();
  // Stays null when there is one page, as no pager is mounted then; hence the optional call in
  // `turn`.
  const pager = useRef<PagerHandle>(null);
  const [current, setCurrent] = useState(0);
  const [isRefused, setIsRefused] = useState(false);
  // The web views need the user agent, so nothing is drawn until the store has one. The return
  // stands below all hooks because React needs them to run in the same order on each render.
  if (!userAgent) return null;

  // Moves the pager and notes the new place at once, so the bar changes without waiting for
  // `onPageSelected`.
  const turn = (page: number) => {
    pager.current?.setPage(page);
    setCurrent(page);
  };
  // Both calls read `isRefused` from the same render, so the state and the caller get the same new
  // value.
  const refuse = () => {
    setIsRefused(!isRefused);
    showAgain(!isRefused);
  };
  // With three addresses the places are 0 to 2, so 2 brings the close button. An empty list gives
  // 0 >= -1, which is true, so the reader can still leave.
  const isLast = current >= urlList.length - 1;
  const pages = urlList.map((uri, index) => (
    <ZarnWebView
      // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
      key={index}
      source={{ uri }}
      userAgent={userAgent}
      originWhitelist={['*']}
      scalesPageToFit
      style={styles.page}
    />
  ));
  return (
    <View
      style={[styles.screen, { backgroundColor, paddingTop: insets.top, paddingBottom: insets.bottom }]}
      {...screenTestID('help')}
    >
      <View style={[styles.bar, { marginLeft: insets.left, marginRight: insets.right }]}>
        {current > 0 ? (
          <BarButton icon="left" label="global.scroll_left" color={color} onPress={() => turn(current - 1)} />
        ) : (
          <View style={styles.button} />
        )}
        <SuppressSwitch isOn={isRefused} color={color} onToggle={refuse} />
        {isLast ? (
          <BarButton icon="wait" label="global.close" color={color} onPress={onClose} />
        ) : (
          <BarButton icon="right" label="global.scroll_right" color={color} onPress={() => turn(current + 1)} />
        )}
      </View>
      {pages.length === 1 ? (
        pages
      ) : (
        <ZarnViewPager
          ref={pager}
          style={styles.page}
          showPageIndicator
          onPageSelected={({ nativeEvent }) =>
            setCurrent(nativeEvent.position < urlList.length ? nativeEvent.position : 0)
          }
        >
          {pages}
        </ZarnViewPager>
      )}
    </View>
  );
}

type ButtonProps = { icon: string; label: string; color: string; onPress: () => void };

/**
 * `label` is a key for `locale`, not the text itself. `icon` also forms the test id, so a new icon
 * name changes that id, as in `help_right`.
 */
function BarButton({ icon, label, color, onPress }: ButtonProps) {
  return (
    <PressArea
      accessibilityLabel={locale(label)}
      style={styles.button}
      onPress={onPress}
      {...buttonTestID(`help_${icon}`)}
    >
      <IconViewConfig name={icon} size={25} color={color} />
    </PressArea>
  );
}

/**
 * The button and the empty view on the first page share one width, which keeps the switch in the
 * middle of the bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  page: { flex: 1 },
});
