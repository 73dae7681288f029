/*
 * Describes the main tab bar and the bars that may stand inside its tabs. Both bars spread
 * `barKeys`, and both kinds of tab spread `tabKeys`, so shared keys are written once. Nesting ends
 * after one level: a main tab may hold a `tabbar`, whose own tabs may not. The exported types come
 * from the same values.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, oneOf, open } from '../schema';
import { colorDef, fontWeight, paddingMargin, shadow, size } from '../shared';

const colors = { active: colorDef, inactive: colorDef, background: colorDef, border: colorDef, more: colorDef };
/** A bar within a tab has no overflow screen, whose icons are coloured by `more`. */
const innerColors = closed(colors, ['active', 'inactive', 'background', 'border']);

/**
 * `colors` is the inner bar's version; the main bar replaces it after the spread with one that
 * demands `more`. `itemWidth` and `itemwidth` are two separate keys, both admitted.
 * `charWidthFactor` passes from 0.3 to 0.8, ends included.
 */
const barKeys = {
  showLabel: Type.Boolean(),
  unmountOnBlur: Type.Boolean(),
  itemWidth: Type.Integer(),
  itemwidth: Type.Integer(),
  colors: innerColors,
  height: Type.Integer(),
  position: oneOf('top', 'bottom'),
  margin: paddingMargin,
  shadow,
  breaks: Type.Array(open({ size, margin: paddingMargin })),
  charWidthFactor: Type.Number({ minimum: 0.3, maximum: 0.8 }),
  dynamicTabWidth: Type.Boolean(),
  scrollEnabled: Type.Boolean(),
};
const labelKeys = { font: Type.String(), fontSize: Type.Number(), fontWeight };
/**
 * Both numbers are due for a system that is named: `{ android: { limit: 8 } }` logs
 * `android.steps: missing`, while an absent `ios` logs nothing.
 */
const shrinking = closed({ limit: Type.Number(), steps: Type.Number() }, ['limit', 'steps']);

/** A section that the user can move or hide; what else it carries is the tab's own business. */
const section = open({ name: Type.String() });

const tabKeys = {
  name: Type.String(),
  urlPath: Type.String(),
  contentType: oneOf(
    'grid',
    'webview',
    'sectionlist',
    'login',
    'bookmark',
    'search',
    'podcasts',
    'actualize',
    'topbar',
    'more',
  ),
  iconName: Type.String(),
  url: Type.String(),
  default: Type.Boolean(),
  pullToRefresh: Type.Boolean(),
  vibrationMethod: oneOf(
    'impactLight',
    'impactMedium',
    'impactHeavy',
    'rigid',
    'soft',
    'notificationSuccess',
    'notificationWarning',
    'notificationError',
  ),
  breaks: Type.Array(open({ size, margin: paddingMargin, text: Type.String() })),
  forced: Type.Boolean(),
  allowSmartphone: Type.Boolean(),
  allowTablet: Type.Boolean(),
  colors: open({ foreground: colorDef, background: colorDef }),
  sectionbar: open({ sections: Type.Array(section) }),
  accessibilityLabel: Type.String(),
};
/**
 * The annotation keeps the names as keys of `tabKeys`. Without it the list would be a `string[]`,
 * which `closed` does not accept, and a misspelt name would not be caught here.
 */
const requiredOfTab: (keyof typeof tabKeys)[] = ['name', 'urlPath', 'contentType', 'pullToRefresh'];

const topTabbar = closed(
  {
    ...barKeys,
    lazy: Type.Boolean(),
    swipeEnabled: Type.Boolean(),
    label: closed({ ...labelKeys, adjustFontSize: closed({ android: shrinking, ios: shrinking }) }),
    tabs: Type.Array(closed(tabKeys, requiredOfTab), { minItems: 1, uniqueItems: true }),
  },
  ['tabs'],
);
/** The tabs inside a tab; the main tab bar stands in for a missing one. */
export type TopTabbarConfig = Static<typeof topTabbar>;

/**
 * Only a main tab admits `lazy` and `tabbar`; on a tab of an inner bar both are unknown keys.
 */
const tab = closed({ ...tabKeys, lazy: Type.Boolean(), tabbar: topTabbar }, requiredOfTab);
export type TabConfig = Static<typeof tab>;

/**
 * `colors` has to follow the spread in order to replace the inner version. `lazy`, `swipeEnabled`
 * and `adjustFontSize` belong to inner bars and are unknown here.
 */
export const tabbar = closed(
  {
    ...barKeys,
    colors: closed(colors, ['active', 'inactive', 'background', 'border', 'more']),
    devicelimit: closed({ smartphone: Type.Integer(), tablet: Type.Integer() }),
    label: closed(labelKeys),
    tabs: Type.Array(tab, { minItems: 1, uniqueItems: true }),
  },
  ['showLabel', 'devicelimit', 'colors', 'tabs'],
);
export type TabbarConfig = Static<typeof tabbar>;
