/*
 * Reads padding and margin from configuration elements and sums them up per axis. The two style
 * readers accept either one number for all sides or an object with axes and sides. The measuring
 * functions feed such a style to `inset`, which returns the space taken by both opposite sides
 * together. Those ending in `FromStyle` take a finished style, the others an element.
 */
import type { ViewStyle } from 'react-native';
import { assignFloatValue } from './assignFloatValue';
import { member } from './element';

type PaddingStyle = {
  padding?: number;
  paddingVertical?: number;
  paddingHorizontal?: number;
  paddingTop?: number;
  paddingBottom?: number;
  paddingLeft?: number;
  paddingRight?: number;
};

type MarginStyle = {
  margin?: number;
  marginVertical?: number;
  marginHorizontal?: number;
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  marginRight?: number;
};

export function getPaddingStyles(element: unknown): PaddingStyle {
  const style: PaddingStyle = {};
  const padding = member(element, 'padding');
  if (padding === undefined) return style;
  // A number or text sets all sides, and the lookups below then find no keys in it. An object is
  // passed over silently here and read key by key below, where a further object is warned of.
  assignFloatValue(padding, style, 'padding', true, element);
  assignFloatValue(member(padding, 'vertical'), style, 'paddingVertical', false, element);
  assignFloatValue(member(padding, 'horizontal'), style, 'paddingHorizontal', false, element);
  assignFloatValue(member(padding, 'top'), style, 'paddingTop', false, element);
  assignFloatValue(member(padding, 'bottom'), style, 'paddingBottom', false, element);
  assignFloatValue(member(padding, 'left'), style, 'paddingLeft', false, element);
  assignFloatValue(member(padding, 'right'), style, 'paddingRight', false, element);
  return style;
}

/**
 * Works as for padding: `margin: 8` gives `{ margin: 8 }`, and `margin: { left: '3px' }` gives `{
 * marginLeft: 3 }`.
 */
export function getMarginStyles(element: unknown): MarginStyle {
  const style: MarginStyle = {};
  const margin = member(element, 'margin');
  if (margin === undefined) return style;
  assignFloatValue(margin, style, 'margin', true, element);
  assignFloatValue(member(margin, 'vertical'), style, 'marginVertical', false, element);
  assignFloatValue(member(margin, 'horizontal'), style, 'marginHorizontal', false, element);
  assignFloatValue(member(margin, 'top'), style, 'marginTop', false, element);
  assignFloatValue(member(margin, 'bottom'), style, 'marginBottom', false, element);
  assignFloatValue(member(margin, 'left'), style, 'marginLeft', false, element);
  assignFloatValue(member(margin, 'right'), style, 'marginRight', false, element);
  return style;
}

/**
 * A style may also hold texts such as `'5%'`, which can't be added up and count as absent.
 */
const numberOf = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** Only one of the three ways to give an inset counts: all sides, else the axis, else the two sides. */
function inset(all: unknown, axis: unknown, start: unknown, end: unknown): number {
  // Zero counts as given: with `padding: 0` and `paddingLeft: 5` the result is 0. With only the
  // sides 3 and 4 it is 7, and an axis of 10 gives 20.
  const both = numberOf(all) ?? numberOf(axis);
  return both === undefined ? (numberOf(start) ?? 0) + (numberOf(end) ?? 0) : 2 * both;
}

export const getPaddingWidthFromStyle = (style: ViewStyle): number =>
  inset(style.padding, style.paddingHorizontal, style.paddingLeft, style.paddingRight);

export const getMarginWidthFromStyle = (style: ViewStyle): number =>
  inset(style.margin, style.marginHorizontal, style.marginLeft, style.marginRight);

export const getPaddingWidth = (element: unknown): number => getPaddingWidthFromStyle(getPaddingStyles(element));

export const getMarginWidth = (element: unknown): number => getMarginWidthFromStyle(getMarginStyles(element));

/**
 * The result is the vertical padding alone, not the height left inside it: `{ top: 4, bottom: 6 }`
 * gives 10.
 */
export function getInnerHeight(element: unknown): number {
  const style = getPaddingStyles(element);
  return inset(style.padding, style.paddingVertical, style.paddingTop, style.paddingBottom);
}

/**
 * The space above and below together, so a margin of 8 on all sides gives 16.
 */
export function getMarginHeight(element: unknown): number {
  const style = getMarginStyles(element);
  return inset(style.margin, style.marginVertical, style.marginTop, style.marginBottom);
}
