import { firstScreenIsDrawn } from '@/foundation/firstScreen';
import { GridClose } from '@/grid/GridClose';
import { GridEmpty } from '@/grid/GridEmpty';
import { GridLink } from '@/grid/GridLink';
import { GridLoginButton } from '@/grid/GridLoginButton';
import { GridNested } from '@/grid/GridNested';
import { GridScrollView } from '@/grid/GridScrollView';
import { GridText } from '@/grid/GridText';
import type { CellTypes, GridCellProps } from '@/grid/gridParts';
import { GridFavPublicationList } from '@/publications/GridFavPublicationList';
import { GridMultiEditionList } from '@/publications/GridMultiEditionList';
import { GridPublication } from '@/publications/GridPublication';
import { GridPublicationCaroursel } from '@/publications/GridPublicationCaroursel';
import { lazyComponent } from '@/ui/lazyComponent';
import type { ScreenComponent } from './lazyScreen';

/** The front page of a start doesn't wait for the code of the cells around it. */
const lazyCell = <Props extends object>(load: () => Promise<ScreenComponent<Props>>) =>
  lazyComponent(() => firstScreenIsDrawn().then(load));

/** The component behind each content type of a grid cell. */
export const cellTypes: Required<Omit<CellTypes, 'pdf'>> = {
  ad: lazyCell(() => import('@/grid/GridAd').then((file) => file.GridAd)),
  article: lazyCell(() => import('@/cells/articles/GridArticle').then((file) => file.GridArticle)),
  articleList: lazyCell(() => import('@/cells/articles/GridArticleList').then((file) => file.GridArticleList)),
  bookmarkList: lazyCell(() => import('@/article/bookmarks/GridBookmarks').then((file) => file.GridBookmarks)),
  close: GridClose,
  empty: GridEmpty,
  favPublicationList: GridFavPublicationList,
  filteredPublicationList: lazyCell(() =>
    import('@/publications/GridFilteredPublicationList').then((file) => file.GridFilteredPublicationList),
  ),
  gallery: lazyCell(() => import('@/media/gallery/GridGallery').then((file) => file.GridGallery)),
  galleryList: lazyCell(() => import('@/media/gallery/GridGalleryList').then((file) => file.GridGalleryList)),
  grid: GridNested,
  html: lazyCell<GridCellProps>(() => import('@/grid/GridHtml').then((file) => file.GridHtml)),
  link: GridLink,
  linkList: lazyCell(() => import('@/grid/GridLinkList').then((file) => file.GridLinkList)),
  loginButton: GridLoginButton,
  multiEditionList: GridMultiEditionList,
  podcasts: lazyCell(() => import('@/media/podcasts/GridPodcast').then((file) => file.GridPodcast)),
  previewList: lazyCell(() => import('@/pdf/overview/GridPreviewList').then((file) => file.GridPreviewList)),
  publication: GridPublication,
  publicationCarousel: GridPublicationCaroursel,
  publicationList: lazyCell(() =>
    import('@/publications/GridPublicationList').then((file) => file.GridPublicationList),
  ),
  ruvivo: lazyCell(() => import('@/cells/ruvivo/GridRuvivo').then((file) => file.GridRuvivo)),
  scrollView: GridScrollView,
  search: lazyCell(() => import('@/search/GridSearch').then((file) => file.GridSearch)),
  sectionList: lazyCell(() => import('@/cells/sections/GridSectionList').then((file) => file.GridSectionList)),
  settingsTable: lazyCell(() => import('@/settings/GridSettingsTable').then((file) => file.GridSettingsTable)),
  supplements: lazyCell(() => import('@/cells/supplements/GridSupplements').then((file) => file.GridSupplements)),
  text: GridText,
  vimeo: lazyCell(() => import('@/media/videos/GridVimeo').then((file) => file.GridVimeo)),
  weather: lazyCell(() => import('@/cells/weather/GridWeather').then((file) => file.GridWeather)),
  web: lazyCell(() => import('@/grid/GridWebView').then((file) => file.GridWebView)),
  youtube: lazyCell<GridCellProps>(() => import('@/media/videos/GridYoutube').then((file) => file.GridYoutube)),
  youtubeList: lazyCell(() => import('@/media/videos/GridYoutubeList').then((file) => file.GridYoutubeList)),
};
