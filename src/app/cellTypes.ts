import { GridAd } from '@/grid/GridAd';
import { GridClose } from '@/grid/GridClose';
import { GridEmpty } from '@/grid/GridEmpty';
import { GridHtml } from '@/grid/GridHtml';
import { GridLink } from '@/grid/GridLink';
import { GridLinkList } from '@/grid/GridLinkList';
import { GridLoginButton } from '@/grid/GridLoginButton';
import { GridNested } from '@/grid/GridNested';
import { GridScrollView } from '@/grid/GridScrollView';
import { GridText } from '@/grid/GridText';
import { GridWebView } from '@/grid/GridWebView';
import type { CellTypes, GridCellProps } from '@/grid/gridParts';
import { GridFavPublicationList } from '@/publications/GridFavPublicationList';
import { GridMultiEditionList } from '@/publications/GridMultiEditionList';
import { GridPublication } from '@/publications/GridPublication';
import { GridPublicationCaroursel } from '@/publications/GridPublicationCaroursel';
import { lazyScreen } from './lazyScreen';

/** The component behind each content type of a grid cell. */
export const cellTypes: Required<Omit<CellTypes, 'pdf'>> = {
  ad: GridAd,
  article: lazyScreen(() => import('@/cells/articles/GridArticle').then((file) => file.GridArticle)),
  articleList: lazyScreen(() => import('@/cells/articles/GridArticleList').then((file) => file.GridArticleList)),
  bookmarkList: lazyScreen(() => import('@/article/bookmarks/GridBookmarks').then((file) => file.GridBookmarks)),
  close: GridClose,
  empty: GridEmpty,
  favPublicationList: GridFavPublicationList,
  filteredPublicationList: lazyScreen(() =>
    import('@/publications/GridFilteredPublicationList').then((file) => file.GridFilteredPublicationList),
  ),
  gallery: lazyScreen(() => import('@/media/gallery/GridGallery').then((file) => file.GridGallery)),
  galleryList: lazyScreen(() => import('@/media/gallery/GridGalleryList').then((file) => file.GridGalleryList)),
  grid: GridNested,
  html: GridHtml,
  link: GridLink,
  linkList: GridLinkList,
  loginButton: GridLoginButton,
  multiEditionList: GridMultiEditionList,
  podcasts: lazyScreen(() => import('@/media/podcasts/GridPodcast').then((file) => file.GridPodcast)),
  previewList: lazyScreen(() => import('@/pdf/overview/GridPreviewList').then((file) => file.GridPreviewList)),
  publication: GridPublication,
  publicationCarousel: GridPublicationCaroursel,
  publicationList: lazyScreen(() =>
    import('@/publications/GridPublicationList').then((file) => file.GridPublicationList),
  ),
  ruvivo: lazyScreen(() => import('@/cells/ruvivo/GridRuvivo').then((file) => file.GridRuvivo)),
  scrollView: GridScrollView,
  search: lazyScreen(() => import('@/search/GridSearch').then((file) => file.GridSearch)),
  sectionList: lazyScreen(() => import('@/cells/sections/GridSectionList').then((file) => file.GridSectionList)),
  settingsTable: lazyScreen(() => import('@/settings/GridSettingsTable').then((file) => file.GridSettingsTable)),
  supplements: lazyScreen(() => import('@/cells/supplements/GridSupplements').then((file) => file.GridSupplements)),
  text: GridText,
  vimeo: lazyScreen(() => import('@/media/videos/GridVimeo').then((file) => file.GridVimeo)),
  weather: lazyScreen(() => import('@/cells/weather/GridWeather').then((file) => file.GridWeather)),
  web: GridWebView,
  youtube: lazyScreen<GridCellProps>(() => import('@/media/videos/GridYoutube').then((file) => file.GridYoutube)),
  youtubeList: lazyScreen(() => import('@/media/videos/GridYoutubeList').then((file) => file.GridYoutubeList)),
};
