/*
 * Describes a cell with articles from the web: their source, the look of a teaser, and what stands
 * between the teasers. The schemas build on each other, from a single text over the content box to
 * articleListLayout. gridArticleList uses that layout for the list and, through poolPlace, for
 * single places. Sections and ads are optional lists of their own beside the articles, and an ad
 * brings its content as the configuration of an HTML cell.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, open } from '../schema';
import {
  alignItems,
  border,
  colorDef,
  icon,
  justifyContent,
  paddingMargin,
  rect,
  resizeMode,
  scrollButtons,
  shadow,
  textStyleKeys,
} from '../shared';
import { textBlockKeys } from '../textBlock';
import { gridHtml } from './html';

/** A text of an article teaser. */
export const gridArticleListLayoutElement = format(
  '/SchemaGridArticleListLayoutElement',
  closed(
    {
      ...textBlockKeys,
      rect,
      flex: Type.Integer(),
      lines: Type.Integer(),
      format: Type.String(),
      justifyContent,
      alignItems,
      opacityRead: Type.Number(),
      adjustsFontSizeToFit: Type.Boolean(), // without effect
    },
    ['color'],
  ),
);
/**
 * color is the one required key, so a title of {} fails. flex and lines must be whole numbers;
 * opacityRead may be a fraction, and the schema sets no range for it.
 */
export type ArticleListLayoutElement = Static<typeof gridArticleListLayoutElement>;

/**
 * Once this block is given, frame, icon and label must all be there. The frame also needs its
 * backgroundColor, while label may be {}.
 */
const articleReadInfo = closed(
  {
    frame: closed({ position: Type.String(), backgroundColor: colorDef, border, padding: paddingMargin }, [
      'backgroundColor',
    ]),
    icon,
    label: closed({ ...textBlockKeys, text: Type.String(), justifyContent }),
  },
  ['frame', 'icon', 'label'],
);

/**
 * No key is required, so image: {} fits. A gradient needs opacity and colors together, and its
 * colours are plain strings instead of colorDef.
 */
const teaserImage = closed({
  rect,
  widthFactor: Type.Number(),
  resizeMode,
  margin: paddingMargin,
  padding: paddingMargin,
  border,
  opacityRead: Type.Number(),
  gradient: closed({ opacity: Type.Number(), colors: Type.Array(Type.String()) }, ['opacity', 'colors']),
  animationValue: Type.Number(),
  animationIndex: Type.Array(Type.Integer()),
  articleReadInfo,
});

/** The look of an article teaser. */
export const gridArticleListLayoutContentBox = format(
  '/SchemaGridArticleListLayoutContentBox',
  closed(
    {
      title: gridArticleListLayoutElement,
      publication: gridArticleListLayoutElement,
      summary: gridArticleListLayoutElement,
      image: teaserImage,
      video: closed({
        repeat: Type.Boolean(),
        // Without effect
        margin: paddingMargin,
        widthFactor: Type.Number(),
        rect,
        border,
      }),
      textframe: closed({ backgroundColor: colorDef, opacity: Type.Number(), rect, border }, [
        'backgroundColor',
        'rect',
      ]),
      backgroundColor: colorDef,
      border,
      shadow,
      margin: paddingMargin,
      padding: paddingMargin,
      opacityRead: Type.Number(),
      indexFrom: Type.Integer(),
      indexTo: Type.Integer(),
      verticalHeightMultiplier: Type.Number(),
      scrollButtons,
      metadata: open({}), // without effect
    },
    ['title'],
  ),
);
/**
 * title is required even for a box that is meant to show just an image. indexFrom and indexTo are
 * independent: the schema accepts one without the other, and also a range such as 5 to 2.
 */
export type ArticleListContentBox = Static<typeof gridArticleListLayoutContentBox>;

/**
 * contentBox holds one look, contentBoxes several. The schema accepts either, both or neither, so
 * the code that reads them has to settle which one counts.
 */
const articleListLayout = closed({
  contentBox: gridArticleListLayoutContentBox,
  contentBoxes: Type.Array(gridArticleListLayoutContentBox),
  forceSquare: Type.Boolean(),
});
export type ArticleListLayout = Static<typeof articleListLayout>;

/**
 * A label that is given needs both text and color: { index: 2, label: { text: 'More' } } fails for
 * lack of a color.
 */
const jumpToSection = closed(
  {
    index: Type.Integer(),
    label: closed({ ...textStyleKeys, text: Type.String(), margin: paddingMargin }, ['text', 'color']),
    icon,
  },
  ['index'],
);

/** A title between the articles. */
const articleListSection = closed(
  {
    index: Type.Integer(),
    height: Type.Number(),
    backgroundColor: colorDef,
    margin: paddingMargin,
    padding: paddingMargin,
    border,
    shadow,
    title: closed({ ...textStyleKeys, text: Type.String() }, ['text', 'color']),
    jumpToSection,
  },
  ['index', 'height', 'backgroundColor', 'title'],
);
/**
 * There are two indexes, the section's own and the one in jumpToSection. Both are whole numbers
 * that the schema doesn't compare with the length of any list, so -1 or a value past the end gets
 * through.
 */
export type ArticleListSection = Static<typeof articleListSection>;

/** An ad between the articles. */
const articleListAd = closed(
  {
    type: Type.String(),
    htmlConfig: gridHtml,
    position: Type.Integer(),
    margin: paddingMargin,
    padding: paddingMargin,
  },
  ['type', 'htmlConfig'],
);
/**
 * position may be missing, so code needs an answer for an ad without a place. htmlConfig is
 * required whatever type says.
 */
export type ArticleListAd = Static<typeof articleListAd>;

/** A place of an article in a pool. */
const poolPlace = closed(
  {
    x: Type.Number(),
    y: Type.Number(),
    columns: Type.Number(),
    rows: Type.Number(),
    layout: articleListLayout,
    // Without effect
    backgroundColor: colorDef,
    contentType: Type.String(),
  },
  ['x', 'y', 'columns', 'rows'],
);
/**
 * The four required numbers may be fractions, and the schema doesn't notice places that overlap.
 * layout may be undefined.
 */
export type PoolPlace = Static<typeof poolPlace>;

/** Articles from the web as teasers. */
export const gridArticleList = format(
  '/SchemaGridArticleList',
  closed(
    {
      url: Type.String(),
      urls: Type.Array(Type.String()),
      space: Type.Integer(),
      count: Type.Integer(),
      direction: Type.String(),
      scrollable: Type.Boolean(),
      horizontalWidthMultiplier: Type.Number(),
      verticalHeightMultiplier: Type.Number(),
      layout: articleListLayout,
      sections: Type.Array(articleListSection),
      sectionSpace: Type.Number(),
      adList: Type.Array(articleListAd),
      cells: Type.Array(poolPlace),
      gridSpacing: closed({ rows: Type.Number(), columns: Type.Number() }),
      pagingEnabled: Type.Boolean(),
      editionAccess: Type.String(),
      accessWithAnyEdition: Type.Boolean(),
      backgroundColor: colorDef,
    },
    ['space'],
  ),
);
/**
 * space alone is enough: { space: 10 } fits with neither url nor urls, so code has to expect a
 * list without a source. space and count must be whole numbers, while sectionSpace and the values
 * of gridSpacing may be fractions.
 */
export type ArticleListConfig = Static<typeof gridArticleList>;
