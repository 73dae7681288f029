/*
 * Brings the schemas of pages, cells, header, bars and templates together into the document of a
 * grid screen. A document has breakpoints, which give sizes to names, and variants, which say for
 * which orientation and sizes their pages are meant. The same parts serve three purposes: static
 * types for the code, a published description with its named subschemas, and the validation, which
 * uses that description. A format that is referred to by name therefore has to be in the list of
 * getSchema as well.
 */
import { type Static, Type } from '@sinclair/typebox';
import type { GridBreakpoint } from '../gridVariant';
import type { GridTemplate } from '../templates';
import { gridAd } from './cells/ad';
import { gridArticleItemTextElement } from './cells/articleItem';
import { gridArticleList } from './cells/articleList';
import { calendarPicker } from './cells/calendarPicker';
import { gridCircleProgress } from './cells/circleProgress';
import { gridEditionFilter } from './cells/editionFilter';
import { gridEditionOptionFilter } from './cells/editionOptionFilter';
import { gridEditionSelection } from './cells/editionSelection';
import { gridFilterCalendar } from './cells/filterCalendar';
import { filteredPublicationList } from './cells/filteredPublicationList';
import { gridSpacing } from './cells/gridPageKeys';
import { gridHtml } from './cells/html';
import { gridMostViewed } from './cells/mostViewed';
import { gridPreviewlist } from './cells/previewList';
import { gridSearchBar } from './cells/searchBar';
import { gridSectionlist } from './cells/sectionList';
import {
  settingsAlert,
  settingsButton,
  settingsSeparator,
  settingsSlider,
  settingsSwitch,
  settingsTextStyles,
  settingsTextStylesWithFormat,
  settingsTextStylesWithText,
} from './cells/settingsParts';
import { gridSettings } from './cells/settingsTable';
import { gridHeader } from './gridHeader';
import { gridDocumentCell, gridPage } from './gridPage';
import { pageBar } from './pageBar';
import { closed, describe, format, mapOf, oneOf, open, validateSchema } from './schema';
import * as shared from './shared';
import { weatherTab } from './weatherTab';

const { colorDef, paddingMargin } = shared;

/**
 * The names that a variant can ask for. The breakpoints are a map with names of their own, so this
 * list doesn't limit them.
 */
const deviceSize = format(
  '/SchemaDeviceSize',
  oneOf(
    'smallTablet',
    'mediumTablet',
    'largeTablet',
    'xlargeTablet',
    '2xlargeTablet',
    'smallSmartphone',
    'mediumSmartphone',
    'largeSmartphone',
    'xlargeSmartphone',
    '2xlargeSmartphone',
  ),
);

/** The layout for one orientation and some size classes. */
const gridVariant = format(
  '/SchemaGrids',
  closed(
    {
      orientation: oneOf('landscape', 'portrait'),
      size: Type.Union([Type.Array(deviceSize), deviceSize]),
      description: Type.String(),
      pages: Type.Array(gridPage),
      pageBar,
      swipeScaleAnimation: Type.Number(),
      padding: paddingMargin,
      margin: paddingMargin,
      backgroundColor: colorDef,
      // Without effect
      maxWidth: Type.Number(),
      maxHeight: Type.Number(),
    },
    ['orientation', 'size', 'pages'],
  ),
);
/**
 * The size can be a single name or a list, so readers have to handle both 'largeTablet' and
 * ['smallTablet', 'largeTablet'].
 */
export type GridVariant = Static<typeof gridVariant>;

/**
 * Shared by a template and its aspects, both of which are a name with values. The values stay
 * open, so their keys aren't checked at this point.
 */
const namedValues = { name: Type.String(), values: open({}) };
/**
 * The static type is the one that the template code works with; Unsafe leaves the check itself as
 * closed describes it. Aspects are optional, but each one needs a name and values.
 */
const gridTemplate = format(
  '/SchemaTemplate',
  Type.Unsafe<GridTemplate>(
    closed({ ...namedValues, aspects: Type.Array(closed(namedValues, ['name', 'values'])) }, ['name', 'values']),
  ),
);

/**
 * The spread keeps the map of sizes and adds four names that must be there. Others, such as
 * mediumTablet, may be left out. Because the result is a plain object, Unsafe has to give it its
 * static type.
 */
const breakpoints = Type.Unsafe<Record<string, GridBreakpoint>>({
  ...mapOf(shared.size),
  required: ['smallTablet', 'largeTablet', 'smallSmartphone', 'largeSmartphone'],
});

/**
 * Only breakpoints and grids are required; includes, templates, header and weather tab are
 * optional.
 */
const gridDefinition = format(
  '/SchemaGrid',
  closed(
    {
      includes: Type.Array(Type.String()),
      breakpoints,
      headerButtons: gridHeader,
      weathertab: weatherTab,
      grids: Type.Array(gridVariant),
      templates: Type.Array(gridTemplate),
    },
    ['breakpoints', 'grids'],
  ),
);
/** The document of a grid screen. */
export type GridDefinition = Static<typeof gridDefinition>;

/**
 * The order of this list is part of what the test compares, so a new format goes to the same
 * position in both. One that is used by reference but not listed here leaves a reference without a
 * target. The description is built anew on each call.
 */
export const getSchema = () =>
  describe(gridDefinition, [
    gridVariant,
    deviceSize,
    gridPage,
    gridDocumentCell,
    gridSpacing,
    gridTemplate,
    shared.colorItem,
    shared.containerTitle,
    gridSectionlist,
    gridPreviewlist,
    gridSearchBar,
    gridFilterCalendar,
    gridMostViewed,
    gridCircleProgress,
    gridArticleItemTextElement,
    gridEditionSelection,
    gridEditionFilter,
    gridEditionOptionFilter,
    filteredPublicationList,
    colorDef,
    shared.fontWeight,
    shared.textDecorationLine,
    shared.textAlign,
    shared.alignItems,
    shared.fontStyle,
    paddingMargin,
    shared.border,
    shared.size,
    shared.icon,
    shared.frame,
    shared.opsysFonts,
    shared.justifyContent,
    shared.cellContentType,
    gridArticleList,
    gridAd,
    gridHtml,
    calendarPicker,
    gridSettings,
    settingsAlert,
    settingsButton,
    settingsSlider,
    settingsSwitch,
    settingsSeparator,
    settingsTextStylesWithFormat,
    settingsTextStylesWithText,
    settingsTextStyles,
  ]);

/**
 * Returns nothing: what doesn't fit is logged as a warning with the label in front, so a caller
 * can't tell from the call whether the document was valid.
 */
export function validateGrid(document: unknown, label: string): void {
  validateSchema(document, label, getSchema());
}
