/*
 * Turns the page list of a Hugo edition into the app's page entries. Each page is joined with its
 * document through the page document id, and the files in that document are picked by key. Boxes
 * become page boxes, and lengths of pages and boxes go through the same scaling, so that they stay
 * comparable.
 */
import type { PageBox, PageEntry } from '@/foundation/records/page';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import { asList } from '../asList';
import { asText } from '../asText';
import { sizeRelation } from '../pageList/geometry';
import { findPageDoc, type HugoBox, type HugoEdition, type HugoPage, type HugoPageDoc } from './documents';

/** Names under which a page's files are listed. */
export type HugoPageKeys = { pdf?: string; preview?: string; thumbnail?: string };

export const defaultPageKeys: HugoPageKeys = { pdf: 'HIGHRES', preview: 'PREVIEW_2048', thumbnail: 'THUMBNAIL' };

const UNITS = 1000;
/**
 * A length of 0.25 becomes 250. A missing one stays undefined, where a bare multiplication would
 * make NaN of it.
 */
const inUnits = (length: number | undefined) => (length === undefined ? undefined : length * UNITS);

function linkOf({ type, Media, meta }: HugoBox): Pick<PageBox, 'mediaUrl' | 'mediaTitle'> {
  // With a list of media the last link counts. If the list has none, the address stays undefined
  // and the asset in `meta` isn't tried.
  if (Array.isArray(Media)) return { mediaUrl: Media.findLast((medium) => medium.type === 'link')?.url };
  if (type !== 'CUST' || meta?.assetType !== 'http') return {};
  return { mediaUrl: meta.assetExternalId, mediaTitle: meta.assetTitle };
}

/**
 * `JSON.stringify` makes the text "7" of the number 7 and leaves undefined as it is; an id that is
 * already text would keep quotes around it.
 */
const readBox = (box: HugoBox): PageBox => ({
  type: box.type === 'ART' ? 'AR' : box.type,
  afnra: box.afnrA,
  name: JSON.stringify(box.boxId),
  uuid: JSON.stringify(box.articleId),
  boxId: JSON.stringify(box.boxId),
  x: inUnits(box.x),
  y: inUnits(box.y),
  width: inUnits(box.width),
  height: inUnits(box.height),
  ...linkOf(box),
});

/** A page without its document stays in the list, without files. */
export function getPagesFromPageJson(
  edition: HugoEdition,
  pageDocs: HugoPageDoc[] | undefined,
  usePdf: boolean,
  pageKeys: HugoPageKeys,
): { pages: PageEntry[]; modified?: string; pubday?: string } {
  const readPage = (page: HugoPage) => {
    const files = findPageDoc(pageDocs, page.pageDocId)?.pageDocUrls;
    const fileOf = (key: string | undefined) => files?.find((file) => file.key === key);
    // The file to show follows `usePdf`, while `pdf` below is filled in either case. If the file
    // is missing, the type still falls back to the one that was asked for.
    const view = fileOf(usePdf ? pageKeys.pdf : pageKeys.preview);
    const preview = fileOf(pageKeys.thumbnail);
    // Goes by the printed number, not by the place in the list: 3 gives "L", 4 gives "R". A number
    // that can't be read is NaN and gives "R" too.
    const pageType = Number(page.pageNumber) % 2 === 1 ? 'L' : 'R';
    return {
      id: page.pageDocId,
      page: page.pagination,
      pageType,
      panoSnr: pageType,
      section: page.department,
      url: view?.url,
      typeUrl: view?.type ?? (usePdf ? 'pdf' : 'jpg'),
      pdf: fileOf(pageKeys.pdf)?.url,
      preview: preview?.url,
      typePreview: preview?.type ?? 'jpg',
      zip: fileOf('PAGEZIP')?.url,
      isInlay: false,
      width: inUnits(page.originalPageWidth),
      height: inUnits(page.originalPageHeight),
      sizeRelation: sizeRelation(page.originalPageWidth, page.originalPageHeight),
      modified: asText(page.updateTS),
      boxlist: asList(page.boxes).map(readBox),
    };
  };
  const pages = asList(edition.pages).map((page) => stripEmptyItemsFromObject(readPage(page)) as PageEntry);
  return { pages, modified: asText(edition.updateTS), pubday: edition.publicationDate };
}
