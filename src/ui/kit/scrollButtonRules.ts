/*
 * Works out the size and position of a list's scroll buttons and which of them to show, from an
 * untyped configuration and the list's measures. Both functions depend on nothing but their
 * arguments and the defaults, so they can be called on each scroll event.
 */
import { member } from '@/config/look/element';
import { scrollButtonDefaults } from '@/config/look/scrollButtonDefaults';

export type Extent = { width: number; height: number };
/** Where a list stands. */
export type ContentInfo = { x: number; y: number; contentSize: Extent };

/**
 * Missing, non-numeric and 0 values all end in the fallback, while a numeric string such as '12'
 * is converted.
 */
const numberOr = (value: unknown, fallback: number) => Number(value) || fallback;

/** Measures of the buttons over a list that is `listHeight` high; a configured 0 counts as unset. */
export function scrollButtonMeasures(config: unknown, listHeight: number) {
  const iconSize = numberOr(member(config, 'iconSize'), scrollButtonDefaults.buttonIconSize);
  const hdistance = numberOr(member(config, 'hdistance'), scrollButtonDefaults.buttonHdistance);
  const vdistance = numberOr(member(config, 'vdistance'), scrollButtonDefaults.buttonVdistance);
  const height = iconSize + 2 * vdistance;
  return {
    iconSize,
    hdistance,
    width: iconSize + 2 * hdistance,
    height,
    top: (listHeight - height) / 2,
    opacity: numberOr(member(config, 'opacity'), scrollButtonDefaults.buttonOpacity),
    hitSlop: numberOr(member(config, 'hitSlop'), 25),
  };
}

/**
 * A content width of 0 means that none is reported yet, so forward then depends on `listWidth`
 * alone. The 1 taken off lets a position just short of the end count as the end.
 */
export function shownScrollButtons(config: unknown, contDims: Extent, contentInfo: ContentInfo, listWidth: number) {
  const isEnabled = member(config, 'enabled') === true;
  const contentWidth = contentInfo.contentSize.width;
  return {
    back: isEnabled && contentInfo.x > 0,
    forward:
      isEnabled &&
      listWidth > contDims.width &&
      (contentWidth === 0 || contentInfo.x < contentWidth - contDims.width - 1),
  };
}
