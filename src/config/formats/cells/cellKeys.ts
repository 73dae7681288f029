/*
 * Collects, in one flat map, the schema of each key that a grid cell without further cells can
 * carry. The groups below sort the keys by purpose, and `cellKeys` spreads them into a single
 * object, so the order of the spreads decides which schema wins when two groups name the same key.
 * The map itself marks nothing as required; that is left to the code that builds an object schema
 * from it. The block configurations come from the neighbouring modules, so a change to one of
 * those schemas reaches the cell through this map.
 */
import { Type } from '@sinclair/typebox';
import { closed, open } from '../schema';
import { border, cellContentType, colorDef, containerTitle, type Icon, paddingMargin, shadow } from '../shared';
import { gridAd } from './ad';
import { gridArticleItemConfig } from './articleItem';
import { type ArticleListLayout, type ArticleListLayoutElement, gridArticleList } from './articleList';
import { gridBookmarklist } from './bookmarkCell';
import { gridCircleProgress } from './circleProgress';
import { gridClose } from './closeCell';
import { gridEditionFilter } from './editionFilter';
import { gridEditionOptionFilter } from './editionOptionFilter';
import { gridEditionSelection } from './editionSelection';
import { gridFilterCalendar } from './filterCalendar';
import { filteredPublicationList } from './filteredPublicationList';
import { gridPageKeys } from './gridPageKeys';
import { gridHtml } from './html';
import { gridLink } from './linkCell';
import { gridGalleryList, gridYoutubeList } from './mediaListCells';
import { gridMostViewed } from './mostViewed';
import { gridPreviewlist } from './previewList';
import { gridPublication, gridPublicationList } from './publicationCell';
import { publicationTileKeys } from './publicationTile';
import { gridRuvivo } from './ruvivoCell';
import { gridSearchBar } from './searchBar';
import { gridSearchResultCount } from './searchResultCount';
import { gridSectionlist } from './sectionList';
import { gridSettings } from './settingsTable';
import { gridSupplements } from './supplementsCell';
import { gridWeather } from './weatherCell';
import { webviewConfig } from './webviewCell';

/**
 * `x` and `y` are plain numbers without bounds, so neither a fraction nor a negative value is
 * refused here.
 */
const place = { x: Type.Number(), y: Type.Number(), contentType: cellContentType };

/**
 * `margin` and `padding` also occur in `publicationTileKeys`; both places use the same
 * `paddingMargin`, so the later spread changes nothing for them.
 */
const look = {
  containerTitle,
  backgroundColor: colorDef,
  backgroundGradient: Type.Array(Type.String()),
  backgroundImageUrl: Type.String(),
  border,
  borderStyle: Type.String(),
  shadow,
  margin: paddingMargin,
  padding: paddingMargin,
};

/**
 * `buttonConfig` and `closeConfig` share one schema, so a key added for the one is open to the
 * other. `linkConfig` takes one link or an array of them, and its reader must handle both shapes.
 */
const blocks = {
  adConfig: gridAd,
  articleItemConfig: gridArticleItemConfig,
  articleListConfig: gridArticleList,
  bookmarklistConfig: gridBookmarklist,
  buttonConfig: gridClose,
  calendarFilterConfig: gridFilterCalendar,
  circleProgressConfig: gridCircleProgress,
  closeConfig: gridClose,
  editionFilterConfig: gridEditionFilter,
  editionOptionFilterConfig: gridEditionOptionFilter,
  editionSelectionConfig: gridEditionSelection,
  filteredPublicationListConfig: filteredPublicationList,
  galleryListConfig: gridGalleryList,
  htmlConfig: gridHtml,
  linkConfig: Type.Union([gridLink, Type.Array(gridLink)]),
  mostViewedConfig: gridMostViewed,
  previewlistConfig: gridPreviewlist,
  publicationConfig: gridPublication,
  publicationListConfig: gridPublicationList,
  ruvivoConfig: gridRuvivo,
  searchBarConfig: gridSearchBar,
  searchResultCountConfig: gridSearchResultCount,
  sectionlistConfig: gridSectionlist,
  settingsConfig: gridSettings,
  supplementsConfig: gridSupplements,
  weatherConfig: gridWeather,
  webviewConfig,
  youtubeListConfig: gridYoutubeList,
};

/**
 * `elements` is a whole number here, whereas `gridPublicationList` has an `elements` object with
 * `from` and `to`.
 */
const linkList = {
  direction: Type.String(),
  elements: Type.Integer(),
  space: Type.Number(),
  scrollButtons: Type.Boolean(),
  horizontalWidthMultiplier: Type.Number(),
  verticalHeightMultiplier: Type.Number(),
};

const search = {
  content: Type.Array(Type.String()),
  list: open({ backgroundColor: colorDef, margin: paddingMargin, padding: paddingMargin }),
};

/** Of an article's teaser, or of a podcast's, which has its texts beside the content box. */
type TeaserLayout = ArticleListLayout & {
  /**
   * These four are optional on top of the article list's layout, so a reader must cope with each
   * of them being undefined.
   */
  title?: ArticleListLayoutElement;
  description?: ArticleListLayoutElement;
  metadata?: ArticleListLayoutElement;
  icon?: Icon;
};

/**
 * `Type.Unsafe` gives `layout` the static type `TeaserLayout`, while the schema behind it is an
 * open object that lists no keys, so the compiler's view of a layout is not checked at run time.
 * `fullscreen` may be a string, and a non-empty one such as 'false' is truthy in a plain
 * condition.
 */
const otherKinds = {
  articleUrl: Type.String(),
  layout: Type.Unsafe<TeaserLayout>(open({})),
  podcastName: Type.String(),
  url: Type.String(),
  images: Type.Array(Type.String()),
  fullscreen: Type.Union([Type.Boolean(), Type.String()]),
  size: closed({ width: Type.Number(), height: Type.Number() }, ['width', 'height']),
  html: Type.String(),
};

/** Every key of a grid cell but those that hold further cells. */
export const cellKeys = {
  ...publicationTileKeys,
  ...gridPageKeys,
  ...place,
  ...look,
  ...blocks,
  ...linkList,
  ...search,
  ...otherKinds,
  height: Type.Number(),
  template: Type.String(),
  templates: Type.Array(Type.String()),
  // Without effect
  imageRatio: Type.Number(),
  javaScriptEnabled: Type.Boolean(),
};
