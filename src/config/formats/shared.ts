/*
 * Builds the schemas that the config formats have in common, from single colours and spacings up
 * to frames, titles and modals, and derives TypeScript types from some of them with `Static`.
 * Small schemas are nested in bigger ones, and the constants are evaluated from top to bottom as
 * the module loads, so a schema has to stand above the ones that use it. The `...Keys` objects are
 * plain records, not schemas: they are spread into or passed to `closed`, which can take a list of
 * mandatory keys. A change to a small schema therefore reaches the bigger ones built on it.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, oneOf, open } from './schema';

/**
 * 'red' just passes with its three characters, while an empty text or '#f' fails. Nothing else
 * about the text is checked here, so a misspelt colour name gets through.
 */
const colorText = Type.String({ minLength: 3 });
/** A hex or rgba() notation, a colour's name, or an entry of `customColors` between percent signs. */
export const colorItem = format('/SchemaColorItem', Type.Union([Type.Boolean(), Type.Null(), colorText]));

/**
 * The values are `colorItem` and not `colorDef`, so schemes can't be nested in each other. `dark`
 * and `light` have to come together, while 'no-preference' may be left out.
 */
const schemeColors = open({ dark: colorItem, light: colorItem, 'no-preference': colorItem }, ['dark', 'light']);
/**
 * Either one value whatever the scheme or one for each, such as { dark: '#fff', light: '#123456'
 * }.
 */
export const colorDef = format('/SchemaColorDef', Type.Union([colorItem, schemeColors]));
export type ColorDef = Static<typeof colorDef>;

/**
 * Numbers only: a percentage such as '5%' doesn't fit. None of the keys is mandatory, so { top: 1
 * } is enough.
 */
const sides = {
  top: Type.Number(),
  bottom: Type.Number(),
  left: Type.Number(),
  right: Type.Number(),
  vertical: Type.Number(),
  horizontal: Type.Number(),
};
export const paddingMargin = format('/SchemaPaddingMargin', Type.Union([Type.Number(), closed(sides)]));
export type PaddingMargin = Static<typeof paddingMargin>;

/**
 * A plain record because it is used twice: extended with radii for top and bottom, and as it
 * stands for left and right. Since only top and bottom carry radii, each of the four corners
 * belongs to just one side.
 */
const borderSide = { width: Type.Number(), color: colorDef };
const borderSideWithCorners = closed({ ...borderSide, leftRadius: Type.Number(), rightRadius: Type.Number() });
export const border = format(
  '/SchemaBorder',
  closed({
    radius: Type.Number(),
    width: Type.Number(),
    color: colorDef,
    top: borderSideWithCorners,
    bottom: borderSideWithCorners,
    left: closed(borderSide),
    right: closed(borderSide),
  }),
);

/**
 * Only `radius` is mandatory for a shadow, but an `offset`, once given, needs both of its numbers.
 */
export const shadow = format(
  '/SchemaShadow',
  closed(
    {
      opacity: Type.Number(),
      elevation: Type.Number(),
      radius: Type.Number(),
      color: colorDef,
      offset: closed({ width: Type.Number(), height: Type.Number() }, ['width', 'height']),
    },
    ['radius'],
  ),
);

/**
 * Numeric weights are texts here: '700' is in the list, the number 700 isn't.
 */
export const fontWeight = format(
  '/SchemaFontWeight',
  oneOf('normal', 'bold', '100', '200', '300', '400', '500', '600', '700', '800', '900'),
);

export const fontStyle = format('/SchemaFontStyle', oneOf('normal', 'italic'));

export const textTransform = format('/SchemaTextTransform', oneOf('none', 'capitalize', 'lowercase', 'uppercase'));

export const textAlign = format('/SchemaTextAlign', oneOf('auto', 'left', 'right', 'center', 'justify'));

export const textAlignVertical = format('/SchemaTextAlignVertical', oneOf('auto', 'center', 'bottom', 'top'));

/**
 * Both lines at once are a single value with a fixed order of words; 'line-through underline'
 * isn't in the list.
 */
export const textDecorationLine = format(
  '/SchemaTextDecorationLine',
  oneOf('none', 'underline', 'line-through', 'underline line-through'),
);

/**
 * One family for all systems or one per system, where systems can be left out, as in { android:
 * 'Paper' }.
 */
export const fontFamily = format(
  '/SchemaFontFamily',
  Type.Union([Type.String(), closed({ ios: Type.String(), android: Type.String(), web: Type.String() })]),
);

/** Font values of one operating system, under `ios`, `android` and `web` of a text element. */
export const opsysFonts = format(
  '/SchemaOpsysFonts',
  closed({ font: Type.String(), fontSize: Type.Number(), lineHeight: Type.Number() }),
);

export const justifyContent = format(
  '/SchemaJustifyContent',
  oneOf('flex-start', 'flex-end', 'space-between', 'space-around', 'center'),
);

/**
 * One schema under two format names, so a value added here is accepted for `alignItems` and
 * `alignSelf` alike. 'auto', which React Native knows for `alignSelf`, isn't among them.
 */
const alignment = oneOf('stretch', 'flex-start', 'flex-end', 'center', 'baseline');
export const alignItems = format('/SchemaAlignItems', alignment);
export const alignSelf = format('/SchemaAlignSelf', alignment);

export const resizeMode = format('/SchemaResizeMode', oneOf('cover', 'contain', 'stretch', 'repeat', 'center'));

/**
 * The string has no pattern, so any text passes, not just a number with a unit.
 */
export const rectElement = format('/SchemaRectElement', Type.Union([Type.Number(), Type.String()]));
export const rect = format(
  '/SchemaRect',
  closed({ x: rectElement, y: rectElement, width: rectElement, height: rectElement }, ['x', 'y', 'width', 'height']),
);

/** A threshold of the screen size. */
export const size = format(
  '/SchemaSize',
  closed(
    {
      devicetype: oneOf('tablet', 'phone'),
      valueOrientation: oneOf('landscape', 'portrait'),
      width: Type.Number(),
      height: Type.Number(),
      ratio: Type.Number(),
    },
    ['width', 'height'],
  ),
);

/**
 * Exported as a record so that `namedIcon` can build a stricter schema from the same keys; `icon`
 * below demands none of them.
 */
export const iconKeys = {
  name: Type.String(),
  size: Type.Number(),
  color: colorDef,
  margin: paddingMargin,
  padding: paddingMargin,
  type: Type.String(),
};
export const icon = format('/SchemaIcon', closed(iconKeys));
export type Icon = Static<typeof icon>;

export const frame = format(
  '/SchemaFrame',
  closed({
    border,
    backgroundColor: colorDef,
    margin: paddingMargin,
    padding: paddingMargin,
    justifyContent,
    alignItems,
    alignSelf,
    height: Type.Number(),
    maxWidth: Type.Number(),
  }),
);
export type Frame = Static<typeof frame>;

/** Keys of a text's font, shared by most text elements. */
export const fontKeys = {
  font: Type.String(),
  fontSize: Type.Number(),
  fontWeight,
  fontStyle,
  ios: opsysFonts,
  android: opsysFonts,
  web: opsysFonts,
};

/** Every key that `getTextElementStyles` reads, and the font blocks of the other systems. */
export const textStyleKeys = {
  ...fontKeys,
  color: colorDef,
  lineHeight: Type.Number(),
  textAlign,
  textAlignVertical,
  textTransform,
  textDecorationLine,
};

/**
 * Colour and icon size can be set here for one state and also in `stateIcon`, beside the three
 * states.
 */
const stateIconEntry = closed({
  iconName: Type.String(),
  iconSize: Type.Number(),
  color: colorDef,
  action: Type.String(),
});
/** Shows whether an edition is on the device, can be downloaded or has to be bought. */
export const stateIcon = closed({
  read: stateIconEntry,
  download: stateIconEntry,
  buy: stateIconEntry,
  iconSize: Type.Number(),
  size: Type.Number(),
  color: colorDef,
  margin: paddingMargin,
  padding: paddingMargin,
});
export type StateIcon = Static<typeof stateIcon>;

/** The title above a cell's content. */
export const containerTitle = format(
  '/SchemaContainerTitle',
  closed(
    {
      ...textStyleKeys,
      text: Type.String(),
      multitext: Type.String(),
      format: Type.String(),
      action: Type.String(),
      backgroundColor: colorDef,
      margin: paddingMargin,
      padding: paddingMargin,
      justifyContent,
      alignItems,
      alignSelf: Type.String(),
      adjustsFontSizeToFit: Type.Boolean(),
      stateIcon,
    },
    ['text'],
  ),
);
export type ContainerTitle = Static<typeof containerTitle>;

/**
 * Built with `open`, like the colours by scheme. Nothing is mandatory, but a `size` that is
 * present needs its width and height.
 */
export const breakingText = format('/SchemaBreakingText', open({ size, text: Type.String(), fontSize: Type.Number() }));

/** The scroll buttons at the edges of a horizontal list. */
export const scrollButtons = format(
  '/SchemaScrollButtons',
  closed(
    {
      enabled: Type.Boolean(),
      iconLeft: Type.String(),
      iconRight: Type.String(),
      color: colorDef,
      backgroundColor: colorDef,
      hdistance: Type.Number(),
      vdistance: Type.Number(),
      opacity: Type.Number(),
      hitSlop: Type.Number(),
      iconSize: Type.Number(),
      border,
      accessibleLeft: Type.String(),
      accessibleRight: Type.String(),
    },
    ['enabled', 'iconLeft', 'iconRight', 'color', 'backgroundColor', 'hdistance', 'vdistance'],
  ),
);

const modalText = closed({
  ...textStyleKeys,
  padding: paddingMargin,
  margin: paddingMargin,
  border,
  backgroundColor: colorDef,
});
/**
 * Serves both the checked and the unchecked icon. Either may be left out, but one that is given
 * needs name, size and colour.
 */
const modalIcon = closed(
  { name: Type.String(), size: Type.Number(), type: Type.String(), color: colorDef, margin: paddingMargin },
  ['name', 'size', 'color'],
);
/** A modal selection list. */
export const modal = format(
  '/SchemaModal',
  closed(
    {
      modalBackgroundColor: colorDef,
      backgroundColor: colorDef,
      position: oneOf('top', 'bottom', 'center'),
      text: modalText,
      selectedText: modalText,
      padding: paddingMargin,
      margin: paddingMargin,
      border,
      maxWidth: Type.Number(),
      maxHeight: Type.Number(),
      iconPosition: Type.String(),
      icon: closed({ margin: paddingMargin, padding: paddingMargin }),
      checkedIcon: modalIcon,
      uncheckedIcon: modalIcon,
    },
    ['modalBackgroundColor', 'backgroundColor', 'position', 'text', 'selectedText'],
  ),
);
export type Modal = Static<typeof modal>;

/**
 * A kind of cell has to be in this list for a config that uses it to pass. `CellContentType` is
 * derived from the same list, so the two can't drift apart.
 */
export const cellContentType = format(
  '/SchemaCellContentType',
  oneOf(
    'ad',
    'article',
    'articleList',
    'bookmarkList',
    'close',
    'empty',
    'favPublicationList',
    'filteredPublicationList',
    'gallery',
    'galleryList',
    'grid',
    'html',
    'link',
    'linkList',
    'loginButton',
    'multiEditionList',
    'pdf',
    'podcasts',
    'previewList',
    'publication',
    'publicationCarousel',
    'publicationList',
    'scrollView',
    'search',
    'sectionList',
    'settingsTable',
    'supplements',
    'text',
    'vimeo',
    'weather',
    'web',
    'ruvivo',
    'youtube',
    'youtubeList',
  ),
);
export type CellContentType = Static<typeof cellContentType>;
