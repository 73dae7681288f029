/*
 * Shows an article's first picture in a frame that opens the gallery with the whole list when
 * pressed. Two animated values are multiplied into its opacity: a fade that starts when the
 * article becomes visible, and one that follows the `scrollY` handed in, which also shifts the
 * picture inside its frame. The frame reports its place through `onLayout`, and the scroll ranges
 * are worked out from that. A label with the number of pictures waits until the fade has finished.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Easing, type ImageStyle, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { locale } from '@/foundation/texts/locale';
import type { AppNavigation } from '@/navigation/routes';
import { Picture } from '@/platform/picture';
import { PressArea } from '@/ui/kit/PressArea';
import { articleTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useStoredPicture } from '@/ui/look/useStaticPicture';
import { useArticleConfig } from '../articleConfig';
import type { ArticleImageEntry } from './listArticleImages';

type Props = {
  imageUrl: string;
  /** The frame with its size. */
  styleViewImage: ViewStyle;
  /**
   * Applied before the picture's own full width and height, so a size given here has no effect.
   */
  styleImage: ImageStyle | undefined;
  imageList: ArticleImageEntry[];
  /** The file is still to come. */
  isAwaited: boolean | undefined;
  isVisible: boolean;
  /** How far the article is scrolled. */
  scrollY: Animated.Value;
};

const FADE_TIME = 200;
/**
 * Upper limit in milliseconds: the usual fade of 200 gives a transition of 150, a configured 100
 * stays 100.
 */
const LONGEST_TRANSITION = 150;
const YEAR = { 'Cache-Control': 'max-age=31536000' };

/** Fades the picture in when its article is first turned to, and never again. */
function useFadeIn(isVisible: boolean) {
  // A configured 0 is kept, as only a missing value falls back.
  const duration = useConfig('commonGui.animation.fadeInTime') ?? FADE_TIME;
  const [fade] = useState(() => new Animated.Value(0));
  const [isFadedIn, setIsFadedIn] = useState(false);
  useEffect(() => {
    // Finishing the fade sets `isFadedIn`, which runs this effect once more; without the second
    // check the animation would start over.
    if (!isVisible || isFadedIn) return;
    const fadeIn = Animated.timing(fade, {
      toValue: 1,
      duration,
      easing: Easing.out(Easing.ease),
      useNativeDriver: false,
    });
    // Stopping calls this too, with `finished` false. The next visit then animates from 1 to 1,
    // which shows nothing but still ends by setting `isFadedIn`.
    fadeIn.start(({ finished }) => setIsFadedIn(finished));
    return () => {
      fadeIn.stop();
      // Somebody who turned away meanwhile finds the whole picture.
      fade.setValue(1);
    };
  }, [isVisible, isFadedIn, fade, duration]);
  return { fade, isFadedIn, duration };
}

/** The first picture of an article, which stays behind the text a little when it is scrolled. Leads to all of them. */
export function ArticleViewImage({ imageUrl, styleViewImage, styleImage, imageList, isVisible, ...props }: Props) {
  const { isAwaited, scrollY } = props;
  const navigation = useNavigation<AppNavigation>();
  const address = useStoredPicture(imageUrl) ?? '';
  const { fade, isFadedIn, duration } = useFadeIn(isVisible);
  // Stays 0 until the first layout. The ranges below are in scroll offsets, so they need the
  // frame's place within the content.
  const [top, setTop] = useState(0);
  const { imageInfo } = useArticleConfig() ?? {};
  // Heights that aren't numbers, and 0, become 1, so that the ranges below keep a start and an end
  // that differ.
  const height = typeof styleViewImage.height === 'number' ? styleViewImage.height || 1 : 1;

  // With `top` 100 and `height` 200 the picture is opaque up to an offset of 240, at 0.6 by 270,
  // and stays at 0.2 from 300 on.
  const scrolledAway = scrollY.interpolate({
    inputRange: [top + 0.7 * height, top + height],
    outputRange: [1, 0.2],
    extrapolate: 'clamp',
  });
  // Moves down by half of what is scrolled: after 100 points the frame is 100 higher, the picture
  // only 50. The frame hides what would hang out below.
  const translateY = scrollY.interpolate({
    inputRange: [top, top + height],
    outputRange: [0, height / 2],
    extrapolate: 'clamp',
  });
  return (
    <PressArea
      accessibilityLabel={locale('shell.showImages')}
      style={[styleViewImage, styles.frame]}
      onPress={() => navigation.navigate('GalleryScreen', { imagelist: imageList })}
      onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}
      {...articleTestID('image')}
    >
      <Animated.View
        renderToHardwareTextureAndroid
        style={[
          styles.fill,
          isAwaited && styles.awaited,
          { opacity: Animated.multiply(fade, scrolledAway), transform: [{ translateY }] },
        ]}
      >
        <Picture
          source={{ uri: address, headers: YEAR }}
          contentFit="cover"
          priority="high"
          cachePolicy="memory-disk"
          recyclingKey={imageUrl}
          transition={Math.min(duration, LONGEST_TRANSITION)}
          style={[styleImage, styles.image]}
          accessibilityLabel=""
        />
      </Animated.View>
      {isFadedIn && imageInfo && imageList.length > 1 ? <ImageCount count={imageList.length} info={imageInfo} /> : null}
    </PressArea>
  );
}

type Info = NonNullable<NonNullable<ReturnType<typeof useArticleConfig>>['imageInfo']>;

/**
 * Mounted only with `imageInfo` and more than one picture. Place and background come last in the
 * style list, so they win over the border styles.
 */
function ImageCount({ count, info }: { count: number; info: Info }) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { top, bottom, left, right } = info;
  const backgroundColor = getConfigBackgroundColor(customColors, info, scheme);
  return (
    <View
      style={[styles.count, getBorderStyles(customColors, info, scheme), { top, bottom, left, right, backgroundColor }]}
    >
      <Text style={styles.countText}>{count} Bilder</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'flex-start', overflow: 'hidden' },
  fill: { width: '100%', height: '100%', overflow: 'hidden' },
  awaited: { backgroundColor: 'rgba(128, 128, 128, 0.15)' },
  image: { width: '100%', height: '100%' },
  count: { position: 'absolute', overflow: 'hidden' },
  countText: { padding: 5 },
});
