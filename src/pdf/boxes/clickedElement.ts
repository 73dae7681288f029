import type { NetworkStatus } from '@/foundation/records/network';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import type { ReadingEdition } from '../readingEdition';

/** A tap on an area of a page. */
export type ClickedElement = {
  box: PageBox;
  /** The page that the box belongs to. */
  page: PageEntry;
  /** Where that page begins among the boxes in view. */
  pageStart: number;
  /** All boxes in view, with their links; those of a right page lie beside the left one. */
  boxes: PageBox[];
  /** The mark of a link was tapped. */
  openWebview: boolean;
  readingEdition: ReadingEdition;
  network: NetworkStatus | undefined;
};
