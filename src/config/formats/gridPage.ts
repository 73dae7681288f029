/*
 * Describes a page of a grid screen and the cells on it, as they stand in the document before
 * templates are applied. Pages are closed, while cells are open, because a kind of cell can bring
 * keys that aren't listed here. A cell may hold cells itself, directly or in its config, so both
 * formats refer to cells by name. That name is resolved through the list of subschemas in the
 * description of the grid.
 */
import { type Static, Type } from '@sinclair/typebox';
import { gridAd } from './cells/ad';
import { gridArticleList } from './cells/articleList';
import type { GridCellConfig } from './cells/cell';
import { gridCircleProgress } from './cells/circleProgress';
import { gridEditionFilter } from './cells/editionFilter';
import { gridEditionOptionFilter } from './cells/editionOptionFilter';
import { gridEditionSelection } from './cells/editionSelection';
import { gridFilterCalendar } from './cells/filterCalendar';
import { filteredPublicationList } from './cells/filteredPublicationList';
import { gridPageKeys } from './cells/gridPageKeys';
import { gridHtml } from './cells/html';
import { gridMostViewed } from './cells/mostViewed';
import { gridPreviewlist } from './cells/previewList';
import { gridSearchBar } from './cells/searchBar';
import { gridSectionlist } from './cells/sectionList';
import { gridSettings } from './cells/settingsTable';
import { closed, format, open, reference } from './schema';
import { border, cellContentType, colorDef, containerTitle, paddingMargin, shadow } from './shared';

/**
 * A reference and not the schema itself, since the cell format below uses this array in its own
 * definition and doesn't exist yet at this point. The string must stay equal to the id of that
 * format. The static type comes from a type import, which leaves no import at run time.
 */
const cells = Type.Array(reference<GridCellConfig>('/SchemaCell'));

/** A cell as the grid document has it: its templates aren't merged in yet, and its kind may have further keys. */
export const gridDocumentCell = format(
  '/SchemaCell',
  open(
    {
      x: Type.Number(),
      y: Type.Number(),
      columns: Type.Number(),
      rows: Type.Number(),
      contentType: cellContentType,
      template: Type.String(),
      templates: Type.Array(Type.String()),
      backgroundColor: colorDef,
      padding: paddingMargin,
      border,
      shadow,
      backgroundGradient: Type.Array(Type.String()),
      backgroundImageUrl: Type.String(),
      containerTitle,
      config: open({ cells }),
      cells,
      adConfig: gridAd,
      articleListConfig: gridArticleList,
      calendarFilterConfig: gridFilterCalendar,
      circleProgressConfig: gridCircleProgress,
      editionFilterConfig: gridEditionFilter,
      editionOptionFilterConfig: gridEditionOptionFilter,
      editionSelectionConfig: gridEditionSelection,
      filteredPublicationListConfig: filteredPublicationList,
      htmlConfig: gridHtml,
      mostViewedConfig: gridMostViewed,
      previewlistConfig: gridPreviewlist,
      searchBarConfig: gridSearchBar,
      sectionlistConfig: gridSectionlist,
      settingsConfig: gridSettings,
    },
    ['x', 'y', 'columns', 'rows'],
  ),
);

/** A page of a grid screen, laid out in columns and rows. */
export const gridPage = format(
  '/SchemaPage',
  closed(
    {
      ...gridPageKeys,
      name: Type.String(),
      cells,
      padding: paddingMargin,
      maxHeight: Type.Number(),
      backgroundColor: colorDef,
      border,
      shadow,
      backgroundGradient: Type.Array(Type.String()),
      backgroundImageUrl: Type.String(),
      safeArea: Type.Unknown(), // without effect
    },
    ['name', 'rows', 'cells', 'backgroundColor'],
  ),
);
/**
 * Its cells have the type named in the reference, GridCellConfig, and not one derived from
 * gridDocumentCell, so a change to the keys of that schema doesn't show up here.
 */
export type GridPageConfig = Static<typeof gridPage>;
