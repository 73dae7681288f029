/*
 * Describes an article as a row of a list, made of positioned texts, an image and action icons.
 * place and actionIcon are bare groups of keys that go into several schemas, and the finished
 * parts meet in gridArticleItemConfig, which the bookmark list uses for its rows. Apart from
 * title, each part may be absent.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, oneOf } from '../schema';
import { alignItems, alignSelf, border, colorDef, justifyContent, paddingMargin } from '../shared';
import { textBlockKeys } from '../textBlock';

/**
 * width is a number or the word 'max': 120 and 'max' fit, '120' doesn't. Code has to rule out the
 * word before it calculates.
 */
const place = {
  x: Type.Number(),
  y: Type.Number(),
  width: Type.Union([Type.Number(), oneOf('max')]),
  height: Type.Number(),
  minHeight: Type.Number(),
  // Without effect
  maxWidth: Type.Number(),
  maxHeight: Type.Number(),
};

/**
 * The position keys occur twice, directly and under noImagePos, so a text can carry a second
 * position. Nothing is required, so title: {} is enough for the row.
 */
export const gridArticleItemTextElement = format(
  '/SchemaGridArticleItemTextElement',
  closed({
    ...textBlockKeys,
    ...place,
    noImagePos: closed(place),
    lines: Type.Integer(),
    colorHighlighted: colorDef,
    label: Type.String(),
    format: Type.String(),
  }),
);
export type ArticleItemTextElement = Static<typeof gridArticleItemTextElement>;

/**
 * Unlike a text, an image needs both width and height, and 'max' isn't accepted for its width.
 */
const articleItemImage = closed(
  {
    left: Type.Number(),
    top: Type.Number(),
    width: Type.Number(),
    height: Type.Number(),
    maxWidth: Type.Number(),
    border,
    // Without effect
    x: Type.Number(),
    y: Type.Number(),
    maxHeight: Type.Number(),
  },
  ['width', 'height'],
);

const actionIcon = { iconName: Type.String(), iconSize: Type.Number(), color: colorDef };
/**
 * set and the blocks below it aren't tied together: the schema accepts 'speech' in set without a
 * speech block, and a block for an icon that set doesn't name.
 */
const articleItemIcons = closed({
  set: Type.Array(oneOf('bookmark', 'speech', 'delete')),
  padding: paddingMargin,
  margin: paddingMargin,
  backgroundColor: colorDef,
  justifyContent,
  alignItems,
  alignSelf,
  bookmark: closed({
    ...actionIcon,
    iconNameActive: Type.String(),
    bookmarkColor: colorDef,
    padding: paddingMargin,
    backgroundColor: colorDef,
  }),
  speech: closed(actionIcon),
  delete: closed(actionIcon),
});

/** An article as a row of a list. */
export const gridArticleItemConfig = format(
  '/SchemaGridArticleItemConfig',
  closed(
    {
      elements: Type.Array(Type.String()),
      title: gridArticleItemTextElement,
      kicker: gridArticleItemTextElement,
      text: gridArticleItemTextElement,
      publication: gridArticleItemTextElement,
      reference: gridArticleItemTextElement,
      story: gridArticleItemTextElement,
      author: gridArticleItemTextElement,
      image: articleItemImage,
      icons: articleItemIcons,
      backgroundColor: colorDef,
      margin: paddingMargin,
      padding: paddingMargin,
      separationLine: closed({ color: colorDef, height: Type.Number(), style: oneOf('solid') }),
    },
    ['title'],
  ),
);
export type ArticleItemConfig = Static<typeof gridArticleItemConfig>;
