/*
 * Describes how the look of an article is configured, from a factor for the text size up to the
 * layout for a class of screens. Small schemas are nested in larger ones: factor goes into
 * layoutElement, separatorLine into specialStyles, and articleLayout gathers the results. The
 * constants are read while the module loads, so a schema has to stand above the one that uses it.
 * closed takes the required keys as its second argument, and format gives a schema a name.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, oneOf } from './schema';
import {
  alignItems,
  alignSelf,
  border,
  colorDef,
  colorItem,
  fontFamily,
  fontStyle,
  fontWeight,
  opsysFonts,
  paddingMargin,
  rectElement,
  textAlign,
  textDecorationLine,
  textTransform,
} from './shared';
import { textBlockKeys } from './textBlock';

/** A factor of the reader's text size, for every device or by its kind. */
export const factor = format(
  '/SchemaFactor',
  Type.Union([Type.Number(), closed({ phone: Type.Number(), tablet: Type.Number() }, ['phone', 'tablet'])]),
);
/**
 * Either one number or an object with both kinds of device: 1.2 and { phone: 1, tablet: 1.3 } fit,
 * { phone: 1 } doesn't. Code has to tell the two forms apart before it multiplies.
 */
export type Factor = Static<typeof factor>;

/** The style of an article's part, or of an HTML class. */
export const layoutElement = format(
  '/SchemaLayoutElement',
  closed(
    {
      name: Type.String(),
      fontFamily,
      fontSizeFactor: factor,
      lineHeightFactor: factor,
      fontWeight,
      fontStyle,
      textDecorationLine,
      textTransform,
      letterSpacing: Type.Number(),
      color: colorDef,
      textAlign,
      alignSelf,
      alignItems,
      backgroundColor: colorDef,
      margin: paddingMargin,
      padding: paddingMargin,
      width: rectElement,
      height: rectElement,
      maxWidth: Type.Number(),
      maxHeight: Type.Number(),
      minWidth: Type.Number(),
      minHeight: Type.Number(),
      relHeight: Type.Number(),
      // Without effect
      fontSize: Type.Number(),
      resizeMode: Type.String(),
      aspect: Type.String(),
    },
    ['name'],
  ),
);
/**
 * Just name is required, so a style may leave everything else unset. articleLayout uses the same
 * type for elements and customStyles, so a key added here is accepted in both lists.
 */
export type LayoutElement = Static<typeof layoutElement>;

/** Styles of HTML tags. */
export const generalTags = format(
  '/SchemaGeneralTags',
  Type.Array(
    closed(
      {
        name: Type.String(),
        margin: paddingMargin,
        padding: paddingMargin,
        fontFamily: Type.String(),
        fontStyle,
        fontWeight,
        color: colorDef,
        textDecorationLine,
        fontSizeFactor: factor, // without effect
      },
      ['name'],
    ),
  ),
);

/** The article's column. */
export const general = format(
  '/SchemaGeneral',
  closed({ backgroundColor: colorDef, margin: paddingMargin, padding: paddingMargin, tags: generalTags }, [
    'backgroundColor',
    'margin',
    'padding',
  ]),
);

/**
 * The keys that a line and its additional line have in common. They are a plain object because
 * they get spread into two closed calls; spreading a finished schema would copy its type and
 * properties instead of these keys.
 */
const line = { color: colorDef, separatorWidth: Type.Number(), padding: paddingMargin };
/**
 * additional takes the shared keys plus width and alignItems, but no further additional, so the
 * nesting ends after two lines.
 */
export const separatorLine = format(
  '/SchemaSeparatorLine',
  closed(
    {
      ...line,
      additional: closed({ ...line, width: rectElement, alignItems }, ['color', 'separatorWidth']),
    },
    ['color', 'separatorWidth'],
  ),
);
/**
 * An additional line has to bring its own color and separatorWidth, even if they equal those of
 * the outer line, because both levels require them.
 */
export type SeparatorLine = Static<typeof separatorLine>;

/** Paragraphs of a class, or tags, that are drawn as blocks of their own. */
export const specialStyles = format(
  '/SchemaSpecialStyles',
  closed(
    {
      name: Type.String(),
      youtube: Type.Boolean(),
      icon: closed({ name: Type.String(), size: Type.Number(), color: colorDef, padding: paddingMargin }, [
        'name',
        'size',
        'color',
      ]),
      separatorTop: separatorLine,
      separatorBottom: separatorLine,
      view: closed(
        {
          flexDirection: oneOf('row', 'column', 'row-reverse', 'column-reverse'),
          alignItems,
          padding: paddingMargin,
          border,
          backgroundColor: colorDef,
        },
        ['flexDirection', 'alignItems'],
      ),
    },
    ['name'],
  ),
);
/**
 * The parts are independent: an icon, a view and separators may be given together or not at all. A
 * view that is given needs both flexDirection and alignItems.
 */
export type SpecialStyle = Static<typeof specialStyles>;

/**
 * Serves both directions, so a key added here is accepted for the previous and the next article.
 * text and icon may be missing, but a text that is given needs all five listed keys, of which
 * color and padding come in through textBlockKeys. fontSizeFactor is a plain number here, so the
 * form with phone and tablet isn't accepted.
 */
const neighbour = closed({
  padding: paddingMargin,
  text: closed({ ...textBlockKeys, title: Type.String(), fontSizeFactor: Type.Number(), fontFamily }, [
    'title',
    'color',
    'fontSizeFactor',
    'fontFamily',
    'padding',
  ]),
  icon: closed({ name: Type.String(), color: colorDef, size: Type.Number() }, ['name', 'color', 'size']),
});

/** The links to the previous and the next article. */
export const nextPrev = format(
  '/SchemaNextPrev',
  closed(
    {
      padding: paddingMargin,
      prevView: neighbour,
      nextView: neighbour,
      separator: closed({ height: Type.Number(), borderRightColor: colorDef, borderRightWidth: Type.Number() }, [
        'height',
        'borderRightColor',
        'borderRightWidth',
      ]),
    },
    ['prevView', 'nextView', 'separator'],
  ),
);
/**
 * Both prevView and nextView have to be there, but {} is enough for either, since neighbour
 * requires nothing at its top level.
 */
export type NextPrev = Static<typeof nextPrev>;

/** The player that reads an article aloud. */
export const beyondWords = format(
  '/SchemaBeyondWords',
  closed(
    {
      margin: paddingMargin,
      padding: paddingMargin,
      alignSelf,
      maxWidth: Type.Number(),
      height: Type.Number(),
      icon: closed({ name: Type.String(), size: Type.Number(), color: Type.String() }, ['name', 'size']),
      text: closed(
        {
          label: Type.String(),
          color: colorItem,
          fontSizeFactor: Type.Number(),
          fontWeight,
          font: Type.String(),
          ios: opsysFonts,
          android: opsysFonts,
          web: opsysFonts,
          margin: paddingMargin,
        },
        ['label', 'color'],
      ),
    },
    ['icon', 'text'],
  ),
);
/**
 * The text's fontSizeFactor is one number for all devices, unlike the factor schema. icon and text
 * are required, while the icon's color may be missing.
 */
export type BeyondWords = Static<typeof beyondWords>;

/** How articles look on one class of screens. */
export const articleLayout = format(
  '/SchemaLayout',
  closed(
    {
      description: Type.String(),
      orientation: oneOf('portrait', 'landscape'),
      size: Type.Union([Type.Array(Type.String()), Type.String()]),
      aspect: Type.String(),
      debug: Type.Boolean(),
      allowDebugXml: Type.Boolean(),
      maxWidth: Type.Integer(),
      mainFrame: closed({ backgroundColor: colorDef, margin: paddingMargin, padding: paddingMargin }),
      general,
      elements: Type.Array(layoutElement),
      customStyles: Type.Array(layoutElement),
      specialStyles: Type.Array(specialStyles),
      nextPrev,
      beyondwords: beyondWords,
    },
    ['maxWidth', 'general', 'elements', 'customStyles'],
  ),
);
/**
 * size is one string or an array of strings, so code has to handle both. elements and customStyles
 * are required but may be empty, and the schema doesn't stop two entries from having the same
 * name. maxWidth must be whole: 768 fits, 767.5 doesn't.
 */
export type ArticleLayout = Static<typeof articleLayout>;
