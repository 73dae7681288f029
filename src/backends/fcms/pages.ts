/*
 * Converts the page list of an fCMS issue into the app's page entries. getfCMSPagesFromPageJson
 * walks the pages in order and counts the interstitials, readPage chooses between PDF and picture
 * and works out the size, and readLayer makes a box from each layer. Page and boxes are multiplied
 * by the same scale, which keeps the boxes in place over the page.
 */
import type { PageBox, PageEntry } from '@/foundation/records/page';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import { asList } from '../asList';
import { asText } from '../asText';
import { sizeRelation, sortByArea, wholeNumber } from '../pageList/geometry';
import type { FcmsIssuePages, FcmsLayer, FcmsPage } from './documents';

const SCALE = 3415;
const PANORAMA_SCALE = 6850;
/** Areas are this much bigger on every side than the server says. */
const MARGIN = 3;

const extensions: Record<string, string> = { 'image/jpeg': 'jpg', 'image/jpg': 'jpg', 'image/webp': 'webp' };

export function fcmsType2ext(type: string): string;
export function fcmsType2ext(type: string | undefined): string | undefined;
export function fcmsType2ext(type: string | undefined): string | undefined {
  // A type without an entry is returned as it is, so the result is not always a file extension.
  return type === undefined ? undefined : (extensions[type] ?? type);
}

const boxTypes: Record<string, string> = { article: 'AR', externalurl: 'GR', areaonly: 'GR', picture: 'GR' };

/**
 * A missing value or 0 counts as 1.
 */
const gridValue = (value: number | undefined) => wholeNumber(value) || 1;

function readLayer(layer: FcmsLayer, scale: number): PageBox {
  const { id, type = '', article } = layer;
  // The margin moves the start back, but not beyond the edge: 10 gives 7 * 3415 = 23905, and 2
  // gives 0.
  const start = (position: number | undefined) => Math.max(gridValue(position) - MARGIN, 0) * scale;
  // The margin is added on both sides, so 40 becomes 46 before scaling.
  const length = (size: number | undefined) => (gridValue(size) + 2 * MARGIN) * scale;
  // Looked up by the layer's type. An article finds nothing here and is reached by href instead.
  const links: Record<string, string | undefined> = {
    externalurl: layer.external?.mainUrl,
    picture: layer.picture?.landingPage,
  };
  return {
    type: boxTypes[type] ?? layer.type,
    afnra: id,
    name: JSON.stringify(id),
    uuid: JSON.stringify(article?.id),
    boxId: JSON.stringify(id),
    x: start(layer.positionX),
    y: start(layer.positionY),
    width: length(layer.positionWidth),
    height: length(layer.positionHeight),
    mediaUrl: links[type],
    href: article?.mainUrl,
  };
}

function readPage(page: FcmsPage, usePdf: boolean, inlayPos: number | undefined) {
  const { id, number, type, isPanorama, pdfUrl, picture, previewPicture } = page;
  const scale = isPanorama === true ? PANORAMA_SCALE : SCALE;
  // A page without a number gives NaN, which is not 1, and so becomes 'R'.
  const pageType = isPanorama === true ? 'PL' : Number(number) % 2 === 1 ? 'L' : 'R';
  const hasPdf = usePdf && Boolean(pdfUrl);
  const url = hasPdf ? pdfUrl : picture?.url;
  // The size of the PDF comes first, even when the picture is shown, then that of the picture. The
  // final 1 keeps the width from being 0.
  const width = (wholeNumber(page.pdfWidth) || picture?.width || 1) * scale;
  const height = (wholeNumber(page.pdfHeight) || picture?.height || 1) * scale;
  return {
    id,
    page: number,
    pageType,
    panoSnr: pageType,
    section: type === 'page' || type === 'interstitial' ? page.name : page.ressortName,
    url,
    typeUrl: hasPdf ? 'pdf' : fcmsType2ext(picture?.type),
    pdf: url,
    preview: previewPicture?.url,
    typePreview: fcmsType2ext(previewPicture?.type),
    isInlay: inlayPos !== undefined,
    inlayPos,
    width,
    height,
    sizeRelation: sizeRelation(width, height),
    modified: asText(page.pageContentChanged),
    boxlist: sortByArea(asList(page.layerList).map((layer) => readLayer(layer, scale))),
  };
}

/** Interstitials are pages of the list and are counted on their own. */
export function getfCMSPagesFromPageJson(
  issue: FcmsIssuePages,
  usePdf: boolean,
): { pages: PageEntry[]; modified?: string; pubday?: string } {
  // Raised before the page is read, so the first interstitial is number 1. The pages have to be
  // mapped in the order of the list.
  let interstitials = 0;
  const pages = asList(issue.pageList).map((page) => {
    if (page.type === 'interstitial') interstitials += 1;
    const inlayPos = page.type === 'interstitial' ? interstitials : undefined;
    return stripEmptyItemsFromObject(readPage(page, usePdf, inlayPos)) as PageEntry;
  });
  // modified is the time stamp of the issue here, while each page has its own from
  // pageContentChanged.
  return { pages, modified: asText(issue.updateTS), pubday: issue.publicationDate };
}
