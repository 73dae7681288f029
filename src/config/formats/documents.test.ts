/*
 * Checks the configuration formats from two sides. The first table compares the list of subschemas
 * that each document publishes with a fixed list of names, and makes sure that its references lead
 * somewhere. The other two run small documents through the grid and article validators and compare
 * the warnings that these log. The log is replaced by a mock, which is the only way the results
 * are seen here, because the validators are called for their warnings and not for a return value.
 */
import { applog } from '@/foundation/log/applog';
import * as articles from './articleConfig';
import * as cells from './cells/cell';
import * as grids from './grid';
import * as messages from './messages';
import * as main from './remoteConfig';
import type { FormatDescription } from './schema';

// Every call of extend hands out the same logger, so a module that makes its own logger on import
// still writes to the warn function that the tests look at. Jest moves this call above the
// imports.
jest.mock('@/foundation/log/applog', () => {
  const logger = { warn: jest.fn() };
  return { applog: { ...logger, extend: () => logger } };
});
/**
 * The mocked extend ignores its argument, so any name would lead to this function.
 */
const warn = jest.mocked(applog.extend('').warn);

// A long check pauses by the clock, and a busy machine has every check take long.
jest.spyOn(Date, 'now').mockReturnValue(0);

/**
 * Runs one validator and returns its warnings as a list without the label, such as
 * "elementSettings: missing" for "x: elementSettings: missing". The validator has to log before it
 * returns, since nothing is awaited.
 */
function warnings(validate: (document: unknown, label: string) => void, document: unknown): string[] {
  // Without this, warnings of earlier cases would be counted again.
  warn.mockClear();
  validate(document, 'x');
  // Takes the first argument of each call. Given a string, replace removes only the first match,
  // so a later "x: " in a message stays.
  return warn.mock.calls.map(([line]) => `${line}`.replace('x: ', ''));
}

/**
 * The names are parted by any white space and get their /Schema prefix in the test. Their order
 * counts, because the lists are compared element by element.
 */
const gridSubformats = `Grids DeviceSize Page Cell GridSpacing Template ColorItem ContainerTitle GridSectionlist
  GridPreviewlist GridSearchBar GridFilterCalendar GridMostViewed GridCircleProgress GridArticleItemTextElement
  GridEditionSelection GridEditionFilter GridEditionOptionFilter FilteredPublicationList ColorDef FontWeight
  TextDecorationLine TextAlign AlignItems FontStyle PaddingMargin Border Size Icon Frame OpsysFonts JustifyContent
  CellContentType GridArticleList GridAd GridHtml CalendarPicker GridSettings SettingsAlert SettingsButton
  SettingsSlider SettingsSwitch SettingsSeparator SettingsTextStylesWithFormat SettingsTextStylesWithText
  SettingsTextStyles`;
const articleSubformats = `Icons Modal Frame TypeSettings Layout LayoutElement SpecialStyles SeparatorLine NextPrev
  BeyondWords General GeneralTags ResizeMode AlignItems AlignSelf RectElement Factor ColorItem ColorDef FontWeight
  FontStyle PaddingMargin TextDecorationLine TextTransform TextAlign Border FontFamily OpsysFonts`;

const mainSubformats = `ColorItem ColorDef FontWeight FontStyle PaddingMargin Shadow Border BreakingText OpsysFonts
  GridCircleProgress CalendarPicker GridSearchBar GridSearchResultCount JustifyContent AlignItems TextDecorationLine
  Frame Icon TextAlign ContainerTitle GridAd GridHtml`;
const messagesSubformats = `TextStyle SectionListItemStyle LinkItem ColorItem ColorDef FontStyle FontWeight TextAlign
  AlignSelf AlignItems Border PaddingMargin JustifyContent OpsysFonts TextDecorationLine`;
/**
 * Has kinds such as GridWeather that the grid document doesn't list. Cell itself isn't here, as it
 * is the root of this description.
 */
const cellSubformats = `ContainerTitle ColorItem Icon Modal Frame ColorDef FontWeight FontStyle PaddingMargin TextAlign
  TextAlignVertical TextTransform TextDecorationLine Shadow Border Rect RectElement OpsysFonts ScrollButtons ResizeMode
  JustifyContent AlignItems AlignSelf CellContentType GridRuvivo GridRuvivoOpsystem GridWeather GridGalleryList
  GridYoutubeList GridLink GridClose GridLinkLayoutElement GridSupplements GridSectionlist GridSearchBar
  GridSearchResultCount GridMostViewed GridCircleProgress GridArticleItemConfig GridArticleItemTextElement
  GridFilterCalendar GridPreviewlist GridBookmarklist GridHtml GridAd GridArticleList GridPublication
  GridPublicationList GridEditionSelection GridEditionFilter GridEditionOptionFilter GridSettings SettingsAlert
  SettingsButton SettingsSlider SettingsSwitch SettingsSeparator SettingsTextStylesWithFormat
  SettingsTextStylesWithText SettingsTextStyles FilteredPublicationList CalendarPicker
  GridArticleListLayoutContentBox GridArticleListLayoutElement`;

// The descriptions are made while the table is built, so an error in getSchema stops the whole
// file and not just one case.
test.each<[string, FormatDescription, string]>([
  ['/SchemaConfig', main.getSchema(), mainSubformats],
  ['/SchemaConfigMessages', messages.getSchema(), messagesSubformats],
  ['/SchemaCell', cells.getSchema(), cellSubformats],
  ['/SchemaGrid', grids.getSchema(), gridSubformats],
  ['/SchemaConfigArticles', articles.getSchema(), articleSubformats],
])('%s describes itself completely', (id, description, expected) => {
  const names = description.subschemas.map(({ name }) => name);
  // Reports a name that is absent, added, repeated or moved. "Grids DeviceSize" becomes
  // /SchemaGrids and /SchemaDeviceSize.
  expect(names).toEqual(expected.split(/\s+/).map((name) => `/Schema${name}`));
  expect(description.schema.id).toBe(id);
  // The name in the list and the id inside the schema are kept separately and have to agree.
  expect(description.subschemas.map(({ data }) => data.id)).toEqual(names);
  // Searching the serialized text finds references at any depth; the capture group is the
  // referenced name.
  const used = [...JSON.stringify(description).matchAll(/"\$ref":"([^"]*)"/g)].map(([, name]) => name);
  // The root counts as a target as well, since a schema may refer to itself. This asks only that
  // each reference has a target, so a listed schema that nothing refers to passes.
  expect([id, ...names]).toEqual(expect.arrayContaining(used));
});

const size = { width: 0, height: 0 };
/**
 * Just the four sizes that the grid document requires.
 */
const breakpoints = { smallTablet: size, largeTablet: size, smallSmartphone: size, largeSmartphone: size };
/**
 * The keys that a cell must have; a case removes one by setting it to undefined.
 */
const place = { x: 0, y: 0, columns: 1, rows: 1 };
/**
 * Wraps one cell in the smallest valid document. The cell is spread last so that it can override
 * its place, and it sits at index 0 throughout, hence the fixed path in the expectations.
 */
const gridWith = (cell: object) => ({
  breakpoints,
  grids: [
    {
      orientation: 'portrait',
      size: 'largeTablet',
      pages: [{ name: 'Start', columns: 1, rows: 1, backgroundColor: '%paper%', cells: [{ ...place, ...cell }] }],
    },
  ],
});
const black = { text: 'a', color: '#000' };
/**
 * The position of an argument becomes its index in the path of a warning.
 */
const settings = (...elements: object[]) => ({ settingsConfig: { elements } });
/**
 * The cases start from this valid tile, and one of them changes its height from 0.1 to 1.5 to get
 * a warning.
 */
const tile = { height: 0.1, pubdaytitle: { format: 'LL', textAlign: 'left', font: 'serif' } };
const tiles = (element: object) => ({
  filteredPublicationListConfig: { scrolldirection: 'vertical', editionCount: 3, element },
});

// The last column has the beginnings of the expected warnings, relative to the cell. "expected one
// of" stops there, so the cases don't depend on the list of allowed values. A cell with a template
// may lack its x, because the template can supply it.
test.each<[string, object, string[]]>([
  ['a cell with further keys of its kind', { contentType: 'youtube', url: 'x' }, []],
  ['a kind that does not exist', { contentType: 'radio' }, ['contentType: expected one of']],
  ['cells inside a cell', { cells: [{ ...place, y: undefined }] }, ['cells.0.y: missing']],
  ['a cell that a template completes', { x: undefined, template: 'teaser' }, []],
  ['the smallest tile', tiles(tile), []],
  ['a tile that is too high', tiles({ ...tile, height: 1.5 }), ['filteredPublicationListConfig.element.height: ']],
  ['an ad without its picture', { adConfig: { destinationURL: 'x' } }, ['adConfig.imageURL: missing']],
  [
    'rows of settings',
    settings(
      { type: 'celltitle', label: black },
      { type: 'celloption', settingName: 'colorScheme', value: 'dark' },
      { type: 'cellcontainer', elements: [{ type: 'cellswitch', switch: { scale: 1 }, action: 'mobileDownload' }] },
    ),
    [],
  ],
  [
    'a settings row without what its type needs',
    settings({ type: 'cellselect', label: black, component: 'VersionScreen' }),
    ['settingsConfig.elements.0.selectIcon: missing'],
  ],
  [
    'a settings row of an unknown type',
    settings({ type: 'cellmagic' }),
    ['settingsConfig.elements.0.type: expected one of'],
  ],
  [
    'a settings row inside another',
    settings({ type: 'cellcontainer', elements: [{ type: 'cellseparator' }] }),
    ['settingsConfig.elements.0.elements.0.separator: missing'],
  ],
])('grid: %s', (_, cell, expected) => {
  const found = warnings(grids.validateGrid, gridWith(cell));
  // Number and order have to match too, so an empty list means that no warning at all is allowed.
  expect(found).toEqual(expected.map((start) => expect.stringContaining(`grids.0.pages.0.cells.0.${start}`)));
});

/**
 * Passes without a warning, so in the cases that spread it, a warning comes from what they change.
 */
const article = {
  elementSettings: [
    { name: 'title', map: ['Titel', 'title'] },
    { name: 'ad', id: 'top' },
  ],
  fontFamily: { android: 'serif' },
  baseFontSize: { smartphone: 16, tablet: 18, web: 16, stepsModify: 5 },
  dateFormat: 'DD.MM.YYYY',
  dateTimeFormat: 'DD.MM.YYYY',
  linkify: true,
  maxPreloadedNeighbors: 4,
  navIcons: [],
  share: { enabled: false, url: '', paddingPage: 20, typeSettings: [{ type: 'mail', enabled: true }] },
};
/**
 * Adds a layout with a single element, which is why the paths begin with layout.elements.0.
 */
const layoutWith = (title: object) => ({
  ...article,
  layout: {
    maxWidth: 500,
    general: { backgroundColor: '#fff', margin: 0, padding: 0 },
    elements: [{ name: 'title', ...title }],
    customStyles: [],
  },
});

test.each<[string, object, string[]]>([
  ['a complete document', article, []],
  ['keys that only readers know', { ...article, headerButtons: { color: '#000', headerHideOnScroll: true } }, []],
  ['no elements', { ...article, elementSettings: undefined }, ['elementSettings: missing']],
  ['a factor for each kind of device', layoutWith({ fontSizeFactor: { phone: 1.2, tablet: 1.4 } }), []],
  [
    'a factor for phones only',
    layoutWith({ fontSizeFactor: { phone: 1.2 } }),
    ['layout.elements.0.fontSizeFactor.tablet: missing'],
  ],
  ['an element with variants', layoutWith({ aspects: [{ name: 'dense', values: { margin: 0 } }] }), []],
])('articles: %s', (_, document, expected) => {
  // Compares whole messages, whereas the grid cases look for a part of them.
  expect(warnings(articles.validateArticleConfig, document)).toEqual(expected);
});
