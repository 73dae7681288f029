import { Type } from '@sinclair/typebox';
import { gridCircleProgress } from '../cells/circleProgress';
import { closed } from '../schema';
import { border, colorDef, paddingMargin } from '../shared';
import { sizeAndColor } from '../textBlock';

const customColor = closed({ name: Type.String(), color: colorDef }, ['name', 'color']);
/** Colours that other colour values name between percent signs. */
export const customColors = Type.Array(customColor);

const color = closed({ color: colorDef }, ['color']);
const background = closed({ backgroundColor: colorDef }, ['backgroundColor']);

/** Settings, account lists and other lists. */
export const listingUI = closed(
  {
    main: background,
    area: background,
    item: closed({ backgroundColor: colorDef, padding: paddingMargin }, ['backgroundColor', 'padding']),
    label: sizeAndColor,
    navigationLabel: sizeAndColor,
    lightLabel: color,
    value: sizeAndColor,
    icon: color,
    link: color,
    border: color,
    successInfo: color,
    textInput: closed({ backgroundColor: colorDef, border }, ['backgroundColor']),
    highlighted: color,
  },
  ['main', 'area', 'item', 'label', 'lightLabel', 'value', 'icon'],
);

const devices = closed({ tablet: Type.Boolean(), smartphone: Type.Boolean() }, ['tablet', 'smartphone']);
/** The orientations that a kind of device may use. */
export const deviceOrientation = closed({ portrait: devices, landscape: devices }, ['portrait', 'landscape']);

const length = Type.Union([Type.Number(), Type.String()]);
/** What is on screen until the configuration and its files are in. */
export const initialLoading = closed({
  backgroundColor: colorDef,
  circle: gridCircleProgress,
  loadingText: Type.String(),
  logo: closed({ show: Type.Boolean(), maxWidth: length, maxHeight: length, color: colorDef }),
});
