import { getEditionInfo } from '@/config/accessors/editionInfo';
import type { IssuedEdition, PubdayEntry } from '@/foundation/records/edition';

/** An edition's newest issues from one place in their order up to, but without, another. Reads no further. */
export function findIssues(
  publicationList: readonly PubdayEntry[] | undefined,
  name: string | undefined,
  from: number,
  to: number,
): IssuedEdition[] {
  const issues: IssuedEdition[] = [];
  for (const { pubday } of publicationList ?? []) {
    if (issues.length >= to) break;
    const issue = getEditionInfo(publicationList, name, pubday);
    if (issue) issues.push(issue);
  }
  return issues.slice(from, to);
}

export const hasMoreIssues = (
  publicationList: readonly PubdayEntry[] | undefined,
  name: string | undefined,
  count: number,
): boolean => findIssues(publicationList, name, 0, count + 1).length > count;
