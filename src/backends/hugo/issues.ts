import type { Logger } from '@/foundation/log/applog';
import type { EditionInfo, HugoInlayDefinition, PubdayEntry } from '@/foundation/records/edition';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import { asList } from '../asList';
import { asText } from '../asText';
import { findPageDoc, type HugoEdition, type HugoEditionsDocument, type HugoPageDoc } from './documents';

type DatedEdition = { edition: HugoEdition; pageDoc: HugoPageDoc };

/** The first issue of a day whose first page has its document. */
export function getHugoPageDocForDate(document: HugoEditionsDocument, pubday: string): DatedEdition | undefined {
  for (const edition of document.editions ?? []) {
    if (edition.publicationDate !== pubday) continue;
    const pageDoc = findPageDoc(document.pageDocs, asList(edition.pages)[0]?.pageDocId);
    if (pageDoc) return { edition, pageDoc };
  }
  return undefined;
}

function getHugoPageDocCover({ pageDocUrls = [] }: HugoPageDoc): string | undefined {
  const cover = pageDocUrls.find(({ key }) => key === 'LOWRES') ?? pageDocUrls.find(({ key }) => key === 'COVER');
  return cover?.url;
}

export const readHugoEditionObject = ({ edition, pageDoc }: DatedEdition): EditionInfo =>
  stripEmptyItemsFromObject({
    id: String(edition.editionDefId),
    uuid: String(edition.editionId),
    previewUuid: asText(pageDoc.id),
    previewMedium: getHugoPageDocCover(pageDoc),
  }) as EditionInfo;

export type HugoSupplements = { edition: string; pubday: string; supplement: HugoInlayDefinition[] };

/** The issue days of an answer and their inlay editions. An issue that can't be read is left out. */
export function readHugoIssues(
  document: HugoEditionsDocument,
  log: Logger,
): { days: PubdayEntry[]; supplements: HugoSupplements[] } {
  const days: PubdayEntry[] = [];
  const supplements: HugoSupplements[] = [];
  for (const issue of document.editions ?? []) {
    const { editionDefId, editionId, publicationDate: pubday, inlayEditionDefs } = issue ?? {};
    const found = pubday ? getHugoPageDocForDate(document, pubday) : undefined;
    if (!pubday || !found || editionDefId === undefined) {
      log.warn(`issue ${editionId} of ${pubday} can't be read`);
      continue;
    }
    days.push({ pubday, edition: [readHugoEditionObject(found)] });
    if (inlayEditionDefs?.length) {
      supplements.push({ edition: String(editionDefId), pubday, supplement: inlayEditionDefs });
    }
  }
  return { days, supplements };
}
