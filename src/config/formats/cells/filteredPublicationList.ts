/*
 * Describes a list of editions together with the filters that narrow it, the tile that shows each
 * edition and the control for deletion. The tile reuses `publicationTileKeys` but makes `height`
 * and `pubdaytitle` required, and the bounds of `height` still hold: 0.5 passes and 1.5 does not.
 * The three filter configurations are the same schemas that a cell uses on its own, so changing
 * one affects both uses.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, oneOf } from '../schema';
import { alignItems, border, colorDef, frame, icon, justifyContent, paddingMargin } from '../shared';
import { textBlockKeys } from '../textBlock';
import { gridEditionFilter } from './editionFilter';
import { gridEditionOptionFilter } from './editionOptionFilter';
import { gridFilterCalendar } from './filterCalendar';
import { publicationTileKeys } from './publicationTile';

/** The editions that the filters above them leave over. */
export const filteredPublicationList = format(
  '/SchemaFilteredPublicationList',
  closed(
    {
      scrolldirection: oneOf('horizontal', 'vertical'),
      editionCount: Type.Number(),
      element: closed(publicationTileKeys, ['height', 'pubdaytitle']),
      margin: paddingMargin,
      padding: paddingMargin,
      backgroundColor: colorDef,
      list: closed({ backgroundColor: colorDef, padding: paddingMargin, border }, ['backgroundColor']),
      title: closed({ ...textBlockKeys, text: Type.String(), border }),
      filter: closed(
        {
          content: Type.Array(Type.String()),
          flexDirection: oneOf('row', 'column'),
          margin: paddingMargin,
          padding: paddingMargin,
          justifyContent,
          alignItems,
          backgroundColor: colorDef, // without effect
        },
        ['content'],
      ),
      calendarFilterConfig: gridFilterCalendar,
      editionOptionFilterConfig: gridEditionOptionFilter,
      editionFilterConfig: gridEditionFilter,
      delete: closed({ frame, icon, text: closed({ ...textBlockKeys, title: Type.String(), border }) }),
    },
    ['scrolldirection', 'editionCount', 'element'],
  ),
);
/**
 * `filter.content` is typed as plain strings, so neither the compiler nor the schema catches a
 * misspelled entry.
 */
export type FilteredPublicationListConfig = Static<typeof filteredPublicationList>;
