import type { DimensionValue, ViewStyle } from 'react-native';
import type { ArticleLayout } from '@/config/formats/articleLayout';
import type { ColorScheme, CustomColors } from '@/config/look/colors';
import type { ArticleStyleSheet } from '@/store/slices/article';
import { getDefaultStyle, getMergedViewStyles } from './elementStyles';

type ImageFrame = {
  /** The article view. */
  frame: { width: number; height: number } | undefined;
  /** Width divided by height; absent while the image isn't known. */
  ratio: number | undefined;
  maxWidth: number;
};

const size = (value: DimensionValue | undefined) => (typeof value === 'number' ? value : 0);

/** All horizontal insets of a style together. */
const calcBorderWidth = (style: ViewStyle): number =>
  size(style.marginLeft) +
  size(style.marginRight) +
  size(style.paddingLeft) +
  size(style.paddingRight) +
  2 * (size(style.marginHorizontal) + size(style.margin) + size(style.paddingHorizontal) + size(style.padding));

/**
 * The style sheet with a frame for one image, which fills the width or, when that makes it too high, its share of the
 * view's height. `imageHeight` is there once the image's ratio is known and includes the insets above it.
 */
export function assignArticleLayoutImage(
  sheet: ArticleStyleSheet,
  { elements }: ArticleLayout,
  customColors: CustomColors,
  scheme: ColorScheme,
  { frame, ratio, maxWidth }: ImageFrame,
): { sheet: ArticleStyleSheet; imageHeight?: number } {
  const defaultStyle = getDefaultStyle(elements, customColors, scheme);
  const style = getMergedViewStyles(elements, 'image', { customColors, scheme }, defaultStyle);
  const relHeight = elements?.findLast(({ name }) => name === 'image')?.relHeight;
  if (!relHeight || !frame) return { sheet: { ...sheet, viewImage: style } };

  const greatestHeight = frame.height * relHeight;
  const fullWidth = Math.min(frame.width - calcBorderWidth(style), maxWidth);
  if (!ratio) return { sheet: { ...sheet, viewImage: { ...style, width: fullWidth, height: greatestHeight } } };
  const isTooHigh = fullWidth / ratio > greatestHeight;
  const height = isTooHigh ? greatestHeight : fullWidth / ratio;
  const width = isTooHigh ? greatestHeight * ratio : fullWidth;
  return {
    sheet: { ...sheet, viewImage: { ...style, width, height } },
    imageHeight: height + size(style.paddingTop) + size(style.marginTop),
  };
}
