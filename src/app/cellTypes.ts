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
import type { CellTypes } from '@/grid/gridParts';
import { GridPublication } from '@/publications/GridPublication';
import { lazyScreen } from './lazyScreen';

/** The component behind each content type of a grid cell. */
export const cellTypes: CellTypes = {
  ad: GridAd,
  close: GridClose,
  empty: GridEmpty,
  grid: GridNested,
  html: GridHtml,
  link: GridLink,
  linkList: GridLinkList,
  loginButton: GridLoginButton,
  previewList: lazyScreen(() => import('@/pdf/overview/GridPreviewList').then((file) => file.GridPreviewList)),
  publication: GridPublication,
  scrollView: GridScrollView,
  text: GridText,
  web: GridWebView,
};
