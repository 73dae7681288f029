/*
 * Draws a teaser's picture in the frame that was computed for it, or a placeholder icon once it is
 * known that there is none; until then the space stays empty. The picture sits in a clipping view
 * and is made taller than it, so that it can shift with the scroll position without baring an
 * edge. A gradient and a marker for read articles may lie on top. Motion comes from two sources,
 * the list's `scrollY` and `useImageMotion`, and both end up in one transform.
 */
import { Animated, Image, StyleSheet, View } from 'react-native';
import type { ArticleListContentBox } from '@/config/formats/cells/articleList';
import { getBorderStyles } from '@/config/look/borders';
import { getMarginStyles, getPaddingStyles, getPaddingWidth } from '@/config/look/insets';
import { documents } from '@/platform/documents';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { LinearGradient } from '@/ui/look/LinearGradient';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { getParallax } from './parallax';
import { ReadMarker } from './ReadMarker';
import type { Frame } from './teaserRects';
import { useImageMotion } from './useImageMotion';

type Props = {
  imageLayout: NonNullable<ArticleListContentBox['image']>;
  /**
   * Width and height may be missing, hence the fallbacks in the sizes below.
   */
  imageRect: Frame;
  /** The picture stands at its place, whatever is beside it. */
  absoluteRect: boolean;
  /** Undefined while nobody knows whether there is one, false while there is none. */
  file: string | false | undefined;
  isArticleAlreadyRead: boolean;
  index: number;
  itemHeight?: number;
  pagename: string;
  /**
   * Without it there is no scroll position for the picture to follow.
   */
  scrollY?: Animated.Value;
};

/** The picture of a teaser, which may move with the list or by itself. */
export function ArticleImage({ imageLayout, imageRect, absoluteRect, file, isArticleAlreadyRead, ...place }: Props) {
  const { index, itemHeight, pagename, scrollY } = place;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Called whether or not this picture moves, as a hook must be; `isMoving` is true just for the
  // indexes listed in `animationIndex`.
  const scale = useImageMotion({
    file,
    isMoving: imageLayout.animationIndex?.includes(index) === true,
    index,
    pagename,
  });

  const { left, top, width, height } = imageRect;
  // `travel` is the number of points added above and below the picture. With a frame 200 high and
  // a travel of 20 the picture is 240 high and begins at -20, so a shift of up to 20 either way
  // still fills the frame.
  const { widthFactor, resizeMode = 'cover', animationValue: travel = 0, gradient, articleReadInfo } = imageLayout;
  const padding = getPaddingWidth(imageLayout);
  const border = getBorderStyles(customColors, imageLayout, scheme);
  const translateY = getParallax(scrollY, index, itemHeight, travel);
  const colors = gradient?.colors ?? [];
  // A gradient needs two colors or more; a single one draws nothing.
  const hasGradient = colors.length > 1;
  // Higher than its frame by the way that it moves.
  const area = { width: (width ?? 100) - padding, height: (height ?? 100) + 2 * travel };

  const placeholder = () => (
    <View style={[styles.placeholder, getMarginStyles(imageLayout), border]}>
      <IconViewConfig name="image" size={60} color={scheme === 'dark' ? '#B0B0B0' : 'lightgray'} />
    </View>
  );
  // The outer view holds margin and padding, the inner one clips at the width that the padding
  // leaves. With a gradient the outer view clips too and carries the border as well, and `scale`
  // is left out of the transform, so that such a picture follows the list but doesn't zoom. An
  // `opacityRead` of 0 counts as not set and leaves the picture opaque.
  const picture = (address: string) => (
    <View
      style={[
        { width, height },
        getMarginStyles(imageLayout),
        getPaddingStyles(imageLayout),
        hasGradient && [styles.clip, border],
      ]}
    >
      <View style={[styles.clip, { width: Math.max((width ?? 0) - padding, 0), height }, border]}>
        <Animated.View
          style={[
            styles.picture,
            area,
            { top: -travel, opacity: (isArticleAlreadyRead && imageLayout.opacityRead) || 1 },
            { transform: hasGradient ? [{ translateY }] : [{ translateY }, { scale }] },
          ]}
        >
          <Image source={{ uri: documents.toUrl(address) }} resizeMode={resizeMode} style={styles.fill} alt="" />
        </Animated.View>
        {hasGradient ? (
          <View style={[styles.picture, area, { top: travel, opacity: gradient?.opacity ?? 0.5 }]}>
            <LinearGradient colors={colors} />
          </View>
        ) : null}
      </View>
    </View>
  );

  // A picture in the flow can take its box width from its height: 200 high with a factor of 1.5
  // gives 300. An absolute one keeps the width of its rect, as does one without a height.
  const boxWidth = widthFactor && !absoluteRect && height ? height * widthFactor : width;
  return (
    <View style={[{ width: boxWidth, height }, absoluteRect && [styles.placed, { left, top }]]}>
      {file ? picture(file) : null}
      {file === false ? placeholder() : null}
      {isArticleAlreadyRead && articleReadInfo ? <ReadMarker config={articleReadInfo} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  placed: { position: 'absolute', overflow: 'hidden' },
  clip: { overflow: 'hidden' },
  picture: { position: 'absolute', left: 0 },
  placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
