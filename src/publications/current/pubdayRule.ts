import { getEditionInfo } from '@/config/accessors/editionInfo';
import { checkEditionDay, getLatestPubdayOfEdition, getPubdayEdition } from '@/foundation/days';
import type { CalendarData, EditionDefinition, IssuedEdition } from '@/foundation/records/edition';

export type PubdayMoment = {
  /** The issues that are known. */
  calendar: CalendarData;
  /** The issue day on show. */
  pubday: string | undefined;
  /** False once the reader has chosen another day than the newest. */
  latestPubday: boolean | undefined;
  /** In milliseconds. An issue may be listed long before it is ready. */
  now: number;
};

type Reader = {
  mainEdition: EditionDefinition | undefined;
  /** An edition is open. Its pages would go with the day on show. */
  isReading: boolean;
};

/**
 * Which issue day is to be on show: the newest one on which the main edition is ready. A day that the reader has chosen
 * stays, unless the main edition didn't come out on it. Asked again, it gives the same day until something else changes.
 */
export function choosePubday(moment: PubdayMoment, { mainEdition, isReading }: Reader): string | undefined {
  const { calendar, pubday, latestPubday, now } = moment;
  const { publicationList, publDates } = calendar;
  if (isReading || !mainEdition || !publicationList || !publDates?.length) return pubday;
  if (pubday && latestPubday === false) {
    // A day that the list lacks is asked for.
    const issue = getPubdayEdition(publicationList, mainEdition, pubday);
    if (issue || issue === false) return pubday;
  }
  return getLatestPubdayOfEdition(publicationList, mainEdition, now);
}

export type FavouriteIssue = EditionDefinition & IssuedEdition;

/**
 * Which issues the favourites show side by side: each one's newest that is ready, or on a day that the reader has chosen
 * those that came out then. When none did, the ones `onShow` stay.
 */
export function chooseFavouriteIssues(
  { calendar: { publicationList }, pubday, latestPubday, now }: PubdayMoment,
  favourites: readonly EditionDefinition[],
  onShow: readonly FavouriteIssue[],
): FavouriteIssue[] {
  const findIssues = (day?: string) =>
    favourites.flatMap((favourite) => {
      const issueDay = day ?? getLatestPubdayOfEdition(publicationList, favourite, now);
      const issue = getEditionInfo(publicationList, favourite.name, issueDay);
      if (!issue || !checkEditionDay(favourite, issue.publicationDay, now)) return [];
      return [{ ...favourite, ...issue, name: favourite.name }];
    });
  if (latestPubday !== false) return findIssues();
  const chosen = findIssues(pubday);
  if (chosen.length > 0) return chosen;
  const staying = onShow.filter(({ name }) => favourites.some((favourite) => favourite.name === name));
  return staying.length > 0 ? staying : findIssues();
}
