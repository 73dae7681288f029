/*
 * Converts the issues of an fCMS answer into the app's day and supplement entries. Each issue is
 * read on its own, so one that throws costs neither those before nor those after it. Issues of the
 * same day stay separate entries here, and merging them is left to the callers.
 */
import type { Logger } from '@/foundation/log/applog';
import type { EditionInfo, PubdayEntry } from '@/foundation/records/edition';
import type { SupplementEntry } from '@/foundation/records/supplement';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import { asText } from '../asText';
import type { FcmsIssue, FcmsIssueListDocument } from './documents';

/**
 * The uuid is the last segment of the address: '/issues/1/' loses its final slash and gives '1'.
 * An issue without an edition or mainUrl throws, which readfCMSIssues relies on to skip it.
 */
export const readfCMSEditionObject = ({ edition, mainUrl, previewPicture, publication }: FcmsIssue): EditionInfo =>
  stripEmptyItemsFromObject({
    id: String(edition.id),
    uuid: mainUrl.replace(/\/$/, '').split('/').at(-1),
    previewUuid: asText(previewPicture?.id),
    previewMedium: previewPicture?.url,
    pagesUrl: mainUrl,
    paper: asText(publication?.ident),
  }) as EditionInfo;

/**
 * A supplement keeps the day and edition of its issue next to its own day, as the two days may
 * differ.
 */
const readSupplements = ({ edition, publicationDay, prospectList }: FcmsIssue): SupplementEntry[] =>
  (prospectList ?? []).map((supplement) => ({
    edition: String(edition.id),
    pubday: publicationDay,
    suppubday: supplement.publicationDay,
    uuid: String(supplement.id),
    name: supplement.name,
    previewUuid: asText(supplement.previewPicture?.id),
    previewMedium: supplement.previewPicture?.url,
    pagesUrl: supplement.mainUrl,
  }));

/** The issue days of an answer and their supplements. An issue that can't be read is left out. */
export function readfCMSIssues(
  { issueList }: FcmsIssueListDocument,
  log: Logger,
): { days: PubdayEntry[]; supplements: SupplementEntry[] } {
  const days: PubdayEntry[] = [];
  const supplements: SupplementEntry[] = [];
  for (const issue of issueList ?? []) {
    try {
      const edition = readfCMSEditionObject(issue);
      // Read before anything is pushed. If it throws, the issue is missing from both lists and not
      // just from one.
      const ofIssue = readSupplements(issue);
      if (!issue.publicationDay) throw new Error('an issue has no day');
      days.push({ pubday: issue.publicationDay, edition: [edition] });
      supplements.push(...ofIssue);
    } catch (error) {
      log.warn('Error handle data: ', error);
    }
  }
  return { days, supplements };
}
