import type { TSchema } from '@sinclair/typebox';
import * as shared from '../shared';
import { gridAd } from './ad';
import { gridArticleItemConfig, gridArticleItemTextElement } from './articleItem';
import { gridArticleList, gridArticleListLayoutContentBox, gridArticleListLayoutElement } from './articleList';
import { gridBookmarklist } from './bookmarkCell';
import { calendarPicker } from './calendarPicker';
import { gridCircleProgress } from './circleProgress';
import { gridClose } from './closeCell';
import { gridEditionFilter } from './editionFilter';
import { gridEditionOptionFilter } from './editionOptionFilter';
import { gridEditionSelection } from './editionSelection';
import { gridFilterCalendar } from './filterCalendar';
import { filteredPublicationList } from './filteredPublicationList';
import { gridHtml } from './html';
import { gridLink, gridLinkLayoutElement } from './linkCell';
import { gridGalleryList, gridYoutubeList } from './mediaListCells';
import { gridMostViewed } from './mostViewed';
import { gridPreviewlist } from './previewList';
import { gridPublication, gridPublicationList } from './publicationCell';
import { gridRuvivo, gridRuvivoOpsystem } from './ruvivoCell';
import { gridSearchBar } from './searchBar';
import { gridSearchResultCount } from './searchResultCount';
import { gridSectionlist } from './sectionList';
import {
  settingsAlert,
  settingsButton,
  settingsSeparator,
  settingsSlider,
  settingsSwitch,
  settingsTextStyles,
  settingsTextStylesWithFormat,
  settingsTextStylesWithText,
} from './settingsParts';
import { gridSettings } from './settingsTable';
import { gridSupplements } from './supplementsCell';
import { gridWeather } from './weatherCell';

/** The formats that a cell's description refers to, in their published order. */
export const cellSubformats: TSchema[] = [
  shared.containerTitle,
  shared.colorItem,
  shared.icon,
  shared.modal,
  shared.frame,
  shared.colorDef,
  shared.fontWeight,
  shared.fontStyle,
  shared.paddingMargin,
  shared.textAlign,
  shared.textAlignVertical,
  shared.textTransform,
  shared.textDecorationLine,
  shared.shadow,
  shared.border,
  shared.rect,
  shared.rectElement,
  shared.opsysFonts,
  shared.scrollButtons,
  shared.resizeMode,
  shared.justifyContent,
  shared.alignItems,
  shared.alignSelf,
  shared.cellContentType,
  gridRuvivo,
  gridRuvivoOpsystem,
  gridWeather,
  gridGalleryList,
  gridYoutubeList,
  gridLink,
  gridClose,
  gridLinkLayoutElement,
  gridSupplements,
  gridSectionlist,
  gridSearchBar,
  gridSearchResultCount,
  gridMostViewed,
  gridCircleProgress,
  gridArticleItemConfig,
  gridArticleItemTextElement,
  gridFilterCalendar,
  gridPreviewlist,
  gridBookmarklist,
  gridHtml,
  gridAd,
  gridArticleList,
  gridPublication,
  gridPublicationList,
  gridEditionSelection,
  gridEditionFilter,
  gridEditionOptionFilter,
  gridSettings,
  settingsAlert,
  settingsButton,
  settingsSlider,
  settingsSwitch,
  settingsSeparator,
  settingsTextStylesWithFormat,
  settingsTextStylesWithText,
  settingsTextStyles,
  filteredPublicationList,
  calendarPicker,
  gridArticleListLayoutContentBox,
  gridArticleListLayoutElement,
];
