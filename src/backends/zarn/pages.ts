/*
 * Translates the parsed XML page list into the page records the app stores. getPagesFromPageXml
 * leaves out two page types, reads each remaining page with its boxes and drops boxes that are too
 * small. Its pages may still lack an id and carry addresses as the server gave them. completePages
 * has to follow: it fills in both and marks pages without an id of their own as dummy.
 */
import { decodeHTML } from 'entities';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import { asList, type OneOrMany } from '../asList';
import { sizeRelation, sortByArea, wholeNumber } from '../pageList/geometry';
import type { Attributes } from './editionList';

type MediaElement = Attributes<'type' | 'url'>;
type BoxElement = Attributes<'type' | 'afnrA' | 'name' | 'uuid' | 'x' | 'y' | 'width' | 'height' | 'url'> & {
  Media?: OneOrMany<MediaElement>;
  Image?: OneOrMany<Attributes<'uuid'>>;
};
type PageElement = Attributes<
  'id' | 'page' | 'pageType' | 'panoSnr' | 'section' | 'url' | 'previewSmall' | 'previewMedium' | 'modified'
> & { Boxes?: Attributes<'width' | 'height'> & { Box?: OneOrMany<BoxElement> } };

/** The maker's page list, as the XML parser gives it. */
export type PageListElement = Attributes<'modified' | 'publicationDay'> & {
  Pages?: { Page?: OneOrMany<PageElement> };
};

/** A page without an id has none yet. */
export type ParsedPage = Omit<PageEntry, 'id'> & { id?: PageEntry['id'] };

/** Smaller boxes are marks of the layout, not something to tap. */
const MIN_SIDE = 1000;

/**
 * The last medium of type link wins, even if it has no address; then there is no fallback. Without
 * a link, a box of type GR or G uses its own address, provided it has at most one medium. A GR box
 * with two pictures therefore gets none.
 */
function mediaUrlOf({ attribute = {}, Media }: BoxElement): string | undefined {
  const media = asList(Media);
  const link = media.findLast((medium) => medium.attribute?.type === 'link');
  if (link) return link.attribute?.url;
  const isGraphic = attribute.type === 'GR' || attribute.type === 'G';
  return media.length < 2 && isGraphic && attribute.url ? attribute.url : undefined;
}

function readBox(box: BoxElement, page: string | undefined): PageBox {
  // The boxId takes the first of uuid, afnrA and name that isn't empty: type GR on page 3 with no
  // uuid and afnrA 12 gives 3-GR-12.
  const { type, afnrA, name, uuid, x, y, width, height } = box.attribute ?? {};
  return {
    type,
    afnra: afnrA || undefined,
    name,
    uuid,
    boxId: `${page}-${type}-${uuid || afnrA || name}`,
    x,
    y,
    width,
    height,
    mediaUrl: mediaUrlOf(box),
    imageid: asList(box.Image)[0]?.attribute?.uuid || undefined,
  };
}

/**
 * Both sides must exceed the limit: 1000 by 5000 is dropped, 1001 by 1001 stays.
 */
const isBigEnough = ({ width, height }: PageBox): boolean =>
  wholeNumber(width) > MIN_SIDE && wholeNumber(height) > MIN_SIDE;

/** `pageimage` names the size in which page images are shown. */
export function getPagesFromPageXml(
  edition: PageListElement,
  usePdf: boolean,
  pageimage: { android?: string } | undefined,
  mediumPreview: boolean,
): { pages: ParsedPage[]; modified?: string; pubday?: string } {
  const readPage = ({ attribute = {}, Boxes }: PageElement): ParsedPage => {
    const { id, page, pageType, panoSnr, section, url, previewSmall, previewMedium, modified } = attribute;
    // The page's size stands on the element around its boxes, not on the page element, so a page
    // without that element has no size.
    const { width, height } = Boxes?.attribute ?? {};
    const boxes = asList(Boxes?.Box).map((box) => readBox(box, page));
    // For image display the address is derived from the small preview: p1_SMALL.jpg becomes
    // p1_LOWRES.jpg, or has the configured size in that place. The pdf field keeps the original
    // address in both modes.
    return {
      id,
      page,
      pageType,
      panoSnr,
      section: section && decodeHTML(section),
      url: usePdf ? url : previewSmall?.replace('SMALL', () => pageimage?.android || 'LOWRES'),
      typeUrl: usePdf ? 'pdf' : 'jpg',
      pdf: url,
      preview: mediumPreview ? previewMedium : previewSmall,
      typePreview: 'jpg',
      isInlay: false,
      width,
      height,
      sizeRelation: sizeRelation(width, height),
      modified,
      boxlist: sortByArea(boxes.filter(isBigEnough)),
    };
  };
  // A lone page and a missing list both go through asList, so the steps after it can work on a
  // list. Pages without a pageType are kept.
  const pages = asList(edition.Pages?.Page)
    .filter(({ attribute }) => attribute?.pageType !== 'PR' && attribute?.pageType !== 'HR')
    .map((page) => stripEmptyItemsFromObject(readPage(page)) as ParsedPage);
  // The day is the first ten characters of the date, so 2024-01-02T00:00:00 gives 2024-01-02.
  const { modified, publicationDay } = edition.attribute ?? {};
  return { pages, modified, pubday: publicationDay?.slice(0, 10) };
}

/**
 * Makes addresses absolute and gives every page an id. The ticket joins an address when it is used: what is stored here
 * lies open on the device.
 */
export const completePages = (
  pages: ParsedPage[],
  uuid: string,
  toUrl: (address: string | undefined) => string | undefined,
): PageEntry[] =>
  pages.map(({ id, ...page }) => ({
    ...page,
    id: id || `${uuid}-${page.page}`,
    preview: toUrl(page.preview),
    url: toUrl(page.url),
    pdf: toUrl(page.pdf),
    dummy: !id,
  }));
