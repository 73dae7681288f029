/*
 * Reads the server's XML list, which is ordered by paper and then by day, and turns it round into
 * one entry for each day with the editions of all papers. Single and repeated elements go through
 * the same list helper, so the loops needn't tell them apart.
 */
import type { EditionInfo, PubdayEntry } from '@/foundation/records/edition';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import { asList, type OneOrMany } from '../asList';

export type Attributes<Name extends string> = { attribute?: { [Key in Name]?: string } };

/**
 * The odd spelling of the attribute is the key that is looked up in the parsed document, so it has
 * to stay.
 */
export type EditionElement = Attributes<'id' | 'uuid' | 'longEditon'> & {
  preview?: Attributes<'uuid' | 'previewMedium'>;
  pages?: Attributes<'href'>;
};
type DayElement = Attributes<'date'> & { edition?: OneOrMany<EditionElement> };
type TitleElement = Attributes<'id'> & { publicationDay?: OneOrMany<DayElement> };

/** The maker's list of issue days, as the XML parser gives it. */
export type EditionListDocument = {
  newsstandeditions?: { tenant?: { title?: OneOrMany<TitleElement> } };
};

/** A missing attribute leaves its field out. */
export const getEditionInfoFromXml = (edition: EditionElement, paper: string | undefined): Partial<EditionInfo> =>
  stripEmptyItemsFromObject({
    id: edition.attribute?.id,
    uuid: edition.attribute?.uuid,
    longEdition: edition.attribute?.longEditon,
    previewUuid: edition.preview?.attribute?.uuid,
    previewMedium: edition.preview?.attribute?.previewMedium,
    pages: edition.pages?.attribute?.href,
    paper,
  }) as Partial<EditionInfo>;

/**
 * Both fields are required of an edition; one that lacks either is left out of its day.
 */
const isFindable = (edition: Partial<EditionInfo>): edition is EditionInfo =>
  edition.id !== undefined && edition.uuid !== undefined;

/** The days of all papers; days of several papers share one entry. */
export function readEditionList(document: unknown): PubdayEntry[] {
  const titles = asList((document as EditionListDocument | undefined)?.newsstandeditions?.tenant?.title);
  const days = new Map<string, EditionInfo[]>();
  for (const title of titles) {
    for (const day of asList(title.publicationDay)) {
      const pubday = day.attribute?.date?.slice(0, 10);
      const editions = asList(day.edition).map((edition) => getEditionInfoFromXml(edition, title.attribute?.id));
      // Two papers with an issue on 2026-01-02 give one entry, the first paper's editions in
      // front. A day without a date is skipped, but a day without usable editions keeps an empty
      // entry. The days stay in the order in which they were first met.
      if (pubday) days.set(pubday, [...(days.get(pubday) ?? []), ...editions.filter(isFindable)]);
    }
  }
  return [...days].map(([pubday, edition]) => ({ pubday, edition }));
}
