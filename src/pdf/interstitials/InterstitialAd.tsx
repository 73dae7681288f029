/*
 * Shows one ad over the pages and takes it through its stages: entrance, a configured wait, then
 * closable. The showing is tracked at the end of the wait, in the same step that brings up the
 * close controls, so an ad removed earlier isn't counted. A tap on the picture is tracked and
 * opens the landing link if there is one, while a sideways swipe is passed on to `onTurn`. State
 * belongs to one showing, so the next one needs a fresh mount, which `PDFInterstitial` brings
 * about with a new key.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { InterstitialEntry } from '@/foundation/records/interstitial';
import type { AppNavigation } from '@/navigation/routes';
import { Picture } from '@/platform/picture';
import { useAppDispatch } from '@/store/hooks';
import { pdfTestID } from '@/ui/kit/testIds';
import { openLandingLink } from '../boxes/openLandingLink';
import { doTrackInterstitialSelected, doTrackInterstitials } from '../tracking/trackInterstitials';
import { CloseBar, CloseIcon } from './CloseControls';
import { interstitialHeight } from './chooseInterstitial';
import { useSwipe } from './useSwipe';

type Props = {
  entry: InterstitialEntry;
  source: string;
  /** Width of the picture divided by its height. */
  shape: number;
  containerSize: { width: number; height: number };
  edition: string;
  pubday: string;
  onClose: () => void;
  onTurn: (step: 1 | -1) => void;
};

const BAR_HEIGHT = 40;

/** An ad as it comes up: it fades in or slides down, and can be closed a while later. */
export function InterstitialAd({ entry, source, shape, containerSize, edition, pubday, onClose, onTurn }: Props) {
  const { title, page, landing } = entry;
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const animation = useConfig('interstitials.animation');
  const close = useConfig('interstitials.close');
  const [isClosable, setIsClosable] = useState(false);
  const swipe = useSwipe(onTurn);
  const { width } = containerSize;
  const height = interstitialHeight(containerSize, shape);
  // The bar's room is added to the overlay from the start, so its size doesn't jump when the bar
  // appears. A configured height of 0 gives 40; a bar that isn't enabled gives 0.
  const barHeight = close?.button?.enabled ? close.button.height || BAR_HEIGHT : 0;

  const duration = animation?.duration || 0;
  // Fading wins when both kinds of entrance are enabled. Without a positive duration there is
  // neither, and the ad stands in place at once.
  const isFading = duration > 0 && animation?.opacity?.enabled === true;
  const isSliding = duration > 0 && !isFading && animation?.move?.enabled === true;
  // Runs from 0 to 1 during the entrance and starts at 1 when there is none. The state initializer
  // creates it once, so later renders keep the running value.
  const [entered] = useState(() => new Animated.Value(isFading || isSliding ? 0 : 1));

  const enter = useEffectEvent(() => {
    // Stays undefined until the entrance is over; `clearTimeout` accepts that, so the cleanup
    // needs no check.
    let timer: ReturnType<typeof setTimeout> | undefined;
    const onEntered = () => {
      timer = setTimeout(() => {
        dispatch(doTrackInterstitials(edition, pubday, title, page, landing));
        setIsClosable(true);
      }, close?.delay || 0);
    };
    const entry = Animated.timing(entered, { toValue: 1, duration, useNativeDriver: Platform.OS !== 'web' });
    // `stop` also calls this callback, but with `finished` false. Without that check, an ad
    // removed halfway would start its timer during the cleanup.
    if (isFading || isSliding) entry.start(({ finished }) => finished && onEntered());
    else onEntered();
    return () => {
      entry.stop();
      clearTimeout(timer);
    };
  });
  // The empty list makes the entrance run once per mount. Were it to depend on the configuration
  // or the entry, a change would start the wait and the tracking again.
  useEffect(() => enter(), []);

  const follow = () => {
    dispatch(doTrackInterstitialSelected(edition, pubday, title, page, landing));
    if (landing) void openLandingLink(navigation, landing, { title });
  };

  // An ad 200 high slides from -200 to 0. When it doesn't slide, both ends are 0 and the transform
  // has no effect.
  const slide = entered.interpolate({ inputRange: [0, 1], outputRange: [isSliding ? -height : 0, 0] });
  return (
    <Animated.View
      {...swipe}
      style={[styles.overlay, { width, height: height + barHeight, transform: [{ translateY: slide }] }]}
      {...pdfTestID('interstitial')}
    >
      <Pressable onPress={follow} accessibilityRole="button" accessibilityLabel={title}>
        <Animated.View style={{ width, height, opacity: isFading ? entered : 1 }}>
          <Picture
            source={source}
            style={StyleSheet.absoluteFill}
            contentFit="contain"
            accessible={false}
            accessibilityLabel=""
          />
        </Animated.View>
      </Pressable>
      {isClosable && barHeight > 0 ? <CloseBar height={barHeight} onPress={onClose} /> : null}
      {isClosable && close?.icon?.enabled ? <CloseIcon onPress={onClose} /> : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Above the buttons that turn the pages.
  overlay: { position: 'absolute', left: 0, top: 0, zIndex: 7 },
});
