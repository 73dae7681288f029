/*
 * Describes a list of sections with a heading, a container and, within each section, a title, an
 * icon for opening and closing, and the articles. Articles take the shared
 * `gridArticleItemConfig`, so their look follows the schema used elsewhere in cells. `title` is
 * required, yet none of the keys written for it are.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, open } from '../schema';
import { alignItems, border, colorDef, fontFamily, justifyContent, paddingMargin } from '../shared';
import { textBlockKeys } from '../textBlock';
import { gridArticleItemConfig } from './articleItem';

/**
 * Used for both the container and the single section, so the two accept the same box keys.
 */
const box = { padding: paddingMargin, margin: paddingMargin, backgroundColor: colorDef, border };
/**
 * The list's title adds `shown`, a date format and font fitting to these keys; a section's title
 * takes them as they are.
 */
const heading = { ...textBlockKeys, fontFamily, border, justifyContent, alignItems };

/** The table of contents of an edition. */
export const gridSectionlist = format(
  '/SchemaGridSectionlist',
  closed(
    {
      maxWidth: Type.Integer(),
      justifyContent,
      alignItems,
      color: colorDef,
      title: closed({
        ...heading,
        shown: Type.Boolean(),
        dateFormat: Type.String(),
        adjustsFontSizeToFit: Type.Boolean(),
      }),
      sectionContainer: closed({ ...box, justifyContent, alignItems }),
      section: closed({
        ...box,
        title: closed(heading),
        openIcon: closed({
          iconSize: Type.Number(),
          iconNameOpen: Type.String(),
          iconNameClose: Type.String(),
          color: colorDef,
          backgroundColor: colorDef,
          border,
          padding: paddingMargin,
        }),
        articleItemConfig: gridArticleItemConfig,
        article: open({}), // without effect
      }),
    },
    ['title'],
  ),
);
export type SectionListConfig = Static<typeof gridSectionlist>;
