/*
 * Turns the elements of an article layout into React Native styles. `getDefaultStyle` is called
 * first, and its result is passed to the text and view functions, which use it where the element
 * of the given name is silent. Sizes are not absolute in the layout but factors, which `multiply`
 * applies to the reader's text size. Elements may be absent altogether; the functions then return
 * defaults instead of failing.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { ArticleConfig } from '@/config/formats/articleConfig';
import type { Factor, LayoutElement } from '@/config/formats/articleLayout';
import { type ColorScheme, type CustomColors, getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getFontFamily } from '@/config/look/texts';

type Elements = LayoutElement[] | undefined;

/** What the styles of an article depend on, apart from the layout. */
export type ArticleLook = {
  customColors: CustomColors;
  scheme: ColorScheme;
  articleConfig: ArticleConfig;
  /** The reader's text size. */
  baseFontSize: number;
  deviceType: string | undefined;
};

export type DefaultStyle = ViewStyle & Pick<TextStyle, 'textAlign'>;

/**
 * With several elements of one name the last one counts as a whole; the earlier ones aren't merged
 * into it.
 */
const findElement = (elements: Elements, name: string) => elements?.findLast((element) => element.name === name);

/** The members that have a value; an empty text or 0 counts as none. */
export const given = <Values extends object>(values: Values): Partial<Values> =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value)) as Partial<Values>;

/**
 * `||` lets an empty text fall back too, so the alignments are filled in whatever the layout says.
 */
export function getDefaultStyle(elements: Elements, customColors: CustomColors, scheme: ColorScheme): DefaultStyle {
  const element = findElement(elements, 'default');
  return {
    ...getMarginStyles(element),
    ...getPaddingStyles(element),
    alignSelf: element?.alignSelf || 'flex-start',
    alignItems: element?.alignItems || 'flex-start',
    textAlign: element?.textAlign || 'left',
    backgroundColor: getConfigBackgroundColor(customColors, element, scheme),
  };
}

/**
 * A plain number holds on any device. A factor by device needs 'phone' or 'tablet': { phone: 1.2,
 * tablet: 1.5 } and 18 give 21.6 on a phone and undefined on an unknown device.
 */
function multiply(factor: Factor | undefined, size: number, deviceType: string | undefined): number | undefined {
  if (typeof factor === 'number') return factor * size;
  const ofDevice = deviceType === 'phone' || deviceType === 'tablet' ? factor?.[deviceType] : undefined;
  return ofDevice === undefined ? undefined : ofDevice * size;
}

export function getMergedTextStyles(
  elements: Elements,
  name: string,
  { customColors, scheme, articleConfig, baseFontSize, deviceType }: ArticleLook,
  defaultStyle: DefaultStyle,
): TextStyle {
  const element = findElement(elements, name);
  const fontSize = multiply(element?.fontSizeFactor, baseFontSize, deviceType);
  // The line height is a multiple of the resulting font size, not of the reader's: 18 * 1.5 = 27,
  // then 27 * 1.2 = 32.4. Without a font size there is none.
  const lineHeight = fontSize && multiply(element?.lineHeightFactor, fontSize, deviceType);
  return {
    ...given({
      fontFamily: getFontFamily(element) ?? getFontFamily(articleConfig),
      fontWeight: element?.fontWeight,
      textDecorationLine: element?.textDecorationLine,
      textTransform: element?.textTransform,
      fontStyle: element?.fontStyle,
      letterSpacing: element?.letterSpacing,
      lineHeight,
    }),
    textAlign: element?.textAlign ?? defaultStyle.textAlign,
    ...(fontSize !== undefined && { fontSize }),
    ...(element?.color && { color: getConfigColor(customColors, element, scheme, '#000') }),
  };
}

/**
 * Of the default style only alignments and background are taken over, not its margins and
 * paddings. Measures of 0 are left out by `given`, so a `maxWidth` of 0 sets no limit.
 */
export function getMergedViewStyles(
  elements: Elements,
  name: string,
  { customColors, scheme }: Pick<ArticleLook, 'customColors' | 'scheme'>,
  defaultStyle: DefaultStyle,
): ViewStyle {
  const element = findElement(elements, name);
  const { width, height, maxWidth, maxHeight, minWidth, minHeight } = element ?? {};
  const defaultBackground = String(defaultStyle.backgroundColor);
  return {
    ...getMarginStyles(element),
    ...getPaddingStyles(element),
    alignSelf: element?.alignSelf ?? defaultStyle.alignSelf,
    alignItems: element?.alignItems ?? defaultStyle.alignItems,
    backgroundColor: getConfigBackgroundColor(customColors, element, scheme, defaultBackground),
    ...given({ width, height, maxWidth, maxHeight, minWidth, minHeight } as ViewStyle),
  };
}
