/*
 * Describes the controls around an article: the header and its buttons, the bar that leads to the
 * neighbouring articles, and the floating toolbar. The two bars contain icon schemas declared just
 * before them, whereas navIcon stands alone, as articleHeader doesn't hold the buttons. The header
 * takes breaks from the keys of the remote header configuration, so a change of format there
 * applies here too.
 */
import { type Static, Type } from '@sinclair/typebox';
import { headerKeys } from './remoteConfig/headerButtons';
import { closed, format } from './schema';
import { border, colorDef, colorItem, paddingMargin, textStyleKeys } from './shared';
import { textBlockKeys } from './textBlock';

/** The header of the article screen. */
export const articleHeader = closed({
  breaks: headerKeys.breaks,
  back: closed({
    ...textStyleKeys,
    iconName: Type.String(),
    iconSize: Type.Number(),
    title: Type.String(),
    margin: paddingMargin,
    accessibilityLabel: Type.String(), // without effect
  }),
  title: Type.String(),
  rightArea: closed({ ...textBlockKeys, text: Type.String() }),
  noborder: Type.Boolean(),
  headerHideOnScroll: Type.Boolean(),
  backgroundColor: colorDef,
  color: colorDef,
});

/** A button at the right of the header. */
export const navIcon = format(
  '/SchemaIcons',
  closed(
    {
      name: Type.String(),
      iconName: Type.String(),
      iconNameActive: Type.String(),
      iconSize: Type.Integer(),
      iconColor: colorDef,
      iconColorActive: colorDef,
      accessible: Type.String(),
      action: Type.String(),
      // Without effect
      iconColorDisabled: colorDef,
      fileName: Type.Union([Type.String(), Type.Null()]),
    },
    ['name', 'iconSize', 'iconColor'],
  ),
);
/**
 * iconSize must be an integer, so 24.5 fails here although the size of the other icons below may
 * be a fraction. iconName is optional even though name is required.
 */
export type NavIcon = Static<typeof navIcon>;

/**
 * margin and padding are required while name isn't, so an icon without a name has to be expected
 * on either side.
 */
const neighbourIcon = closed(
  {
    name: Type.String(),
    size: Type.Number(),
    color: colorDef,
    margin: paddingMargin,
    padding: paddingMargin,
    type: Type.String(), // without effect
  },
  ['size', 'color', 'margin', 'padding'],
);

/** The bar with the titles of the previous and the next article. */
export const articleNavigation = closed(
  {
    gradientBackgroundColor: Type.Array(colorItem),
    backgroundColor: colorDef,
    height: Type.Integer(),
    padding: paddingMargin,
    iconPrevious: neighbourIcon,
    iconNext: neighbourIcon,
    text: closed({ ...textStyleKeys, tabletFontSizeFactor: Type.Number(), lines: Type.Integer() }),
    position: Type.String(), // without effect
  },
  ['gradientBackgroundColor', 'position', 'height', 'padding', 'iconPrevious', 'iconNext', 'text'],
);
/**
 * text has to be present but may be {}, and the list of gradient colours may be empty as far as
 * the schema goes.
 */
export type ArticleNavigation = Static<typeof articleNavigation>;

/**
 * function is a reserved word: it works as a key, but destructuring it needs a new name, as in {
 * function: action }.
 */
const islandIcon = closed(
  {
    name: Type.String(),
    nameActive: Type.String(),
    size: Type.Number(),
    color: colorDef,
    function: Type.String(),
  },
  ['name', 'size', 'color'],
);
/**
 * function is optional and takes any string, so code that looks up what to do has to handle a
 * missing or unknown value.
 */
export type NavigationIslandIcon = Static<typeof islandIcon>;

/** The toolbar that floats over the article. */
export const navigationIsland = closed(
  {
    enabled: Type.Boolean(),
    distance: Type.Number(),
    maxWidth: Type.Number(),
    height: Type.Number(),
    bottom: Type.Number(),
    opacity: Type.Number(),
    backgroundColor: colorDef,
    border,
    padding: paddingMargin,
    margin: paddingMargin,
    icons: Type.Array(islandIcon),
    iconSeparator: closed({ width: Type.Number(), height: Type.Number(), backgroundColor: colorDef }),
  },
  ['enabled', 'distance', 'height', 'bottom', 'backgroundColor', 'icons'],
);
/**
 * The required keys hold for a disabled toolbar too. opacity has no range in the schema: 5 passes
 * as well as 0.5.
 */
export type NavigationIsland = Static<typeof navigationIsland>;
