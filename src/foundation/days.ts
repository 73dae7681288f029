import { dayjs } from './dayjs';
import { applog } from './log/applog';
import type { EditionDefinition, EditionInfo, PubdayEntry } from './records/edition';

const logger = applog.extend('Utils');

/** Pubdays are local days in this form, so that they compare as texts. */
export const PUBDAY_FORMAT = 'YYYY-MM-DD';

type DateInput = string | number | Date;

export const isToday = (pubday: string) => pubday === dayjs().format(PUBDAY_FORMAT);
export const isTomorrow = (pubday: string) => pubday === dayjs().add(1, 'day').format(PUBDAY_FORMAT);

/** The first day of an edition; none for a text that is no date. */
function firstDay(startDate: string, now: number): string | undefined {
  const isOffset = startDate.startsWith('-');
  if (startDate.includes('-') && !startDate.includes('.') && !isOffset) return startDate;
  const day = isOffset
    ? dayjs(now).add(Number.parseInt(startDate, 10), 'day')
    : dayjs(startDate, startDate.includes('.') ? 'D.M.YYYY' : 'YYYYMMDD');
  return day.isValid() ? day.format(PUBDAY_FORMAT) : undefined;
}

/**
 * Milliseconds by which an issue is ready before its day begins; negative when it is held back into its day. Whole signed
 * hours count against their sign, hours with minutes or decimals with it: publishers' definitions rely on both. A time of
 * day without a sign holds back the coming days only.
 */
function readyAhead(readyTime: string): number {
  if (!/^[+-]/.test(readyTime)) return 0;
  const sign = readyTime.startsWith('-') ? -1 : 1;
  const separator = readyTime.includes('.') ? '.' : ':';
  const [hours = 0, rest] = readyTime.slice(1).split(separator).map(Number);
  const minutes = rest === undefined ? -hours * 60 : hours * 60 + rest * (separator === '.' ? 6 : 1);
  return sign * minutes * 60_000 || 0;
}

/** Whether the issue of a day may be shown yet. */
export function checkReadTime(readyTime: string | number, proofday: string, now = Date.now()): boolean {
  const lastReady = dayjs(now + readyAhead(String(readyTime))).format(PUBDAY_FORMAT);
  const isReady = lastReady >= proofday;
  if (!isReady) logger.debug(`checkReadTime: ${proofday} is not ready, readyTime=${readyTime}`);
  return isReady;
}

/** Whether an edition is available on a day. Who asks while drawing gives the moment, which `useMoment` tells. */
export function checkEditionDay(
  edition: Pick<EditionDefinition, 'name' | 'startDate' | 'readyTime'> | undefined,
  proofday: string,
  now = Date.now(),
): boolean {
  if (!edition) {
    logger.warn('checkEditionDay: no edition!');
    return false;
  }
  const { name, startDate, readyTime } = edition;
  const first = startDate ? firstDay(String(startDate), now) : undefined;
  const outcome =
    first && first > proofday
      ? 'rc=false(1)'
      : readyTime && !checkReadTime(readyTime, proofday, now)
        ? 'rc=false(2)'
        : 'rc=true';
  logger.debug(`checkEditionDay: ${name}/${proofday} ${outcome}`);
  return outcome === 'rc=true';
}

/** The newest day on which the edition is published and available; the list is newest first. */
export function getLatestPubdayOfEdition(
  publicationList: readonly PubdayEntry[] | undefined,
  edition: EditionDefinition,
  now = Date.now(),
): string | undefined {
  return publicationList?.find(
    (entry) => entry.edition?.some(({ id }) => id === edition.name) && checkEditionDay(edition, entry.pubday, now),
  )?.pubday;
}

/** When the next day begins or the next issue becomes ready, whichever comes first. */
export function findNextReadyTime(editions: readonly Pick<EditionDefinition, 'readyTime'>[], now: number): number {
  const leads = new Set([0, ...editions.map(({ readyTime }) => readyAhead(String(readyTime ?? '')))]);
  return Math.min(
    ...[...leads].map(
      (lead) =>
        dayjs(now + lead)
          .add(1, 'day')
          .startOf('day')
          .valueOf() - lead,
    ),
  );
}

/** False for a day that the list doesn't have, absent for an edition that the day doesn't have. */
export function getPubdayEdition(
  publicationList: PubdayEntry[] | undefined,
  edition: Pick<EditionDefinition, 'name'>,
  pubday: string,
): EditionInfo | undefined | false {
  const entry = publicationList?.find((candidate) => candidate.pubday === pubday);
  return entry ? entry.edition?.find(({ id }) => id === edition.name) : false;
}

/** "2025-12-22" becomes "22.12.2025"; anything else is given back. */
export function convertYYYYMMTT_TTMMYYYY<Text>(pubday: Text): Text | string {
  if (typeof pubday !== 'string' || pubday === '') {
    logger.warn(`convertYYYYMMTT_TTMMYYYY: invalid input: ${pubday}`);
    return pubday;
  }
  const parts = pubday.split('-');
  if (parts.length === 3) return parts.reverse().join('.');
  logger.warn(`convertYYYYMMTT_TTMMYYYY: invalid date format: ${pubday}`);
  return pubday;
}

/** -1 when the date lies before the day that is the given number of days back, 0 on that day, 1 after it. */
export function dateCompareTo(date: DateInput, daysBack: number): -1 | 0 | 1 {
  const day = dayjs(date).startOf('day').valueOf();
  const other = dayjs().startOf('day').subtract(daysBack, 'day').valueOf();
  if (day === other) return 0;
  return day < other ? -1 : 1;
}

/** Calendar days from one date to another; negative when that lies before it. */
export const daysBetween = (from: DateInput, to: DateInput): number =>
  dayjs(to).startOf('day').diff(dayjs(from).startOf('day'), 'day');

/** Calendar days from today to a day "YYYY-MM-DD"; negative for one in the past. */
export const daysFromToday = (day: string): number => daysBetween(new Date(), day);

/** Whole days from the start of the date's day to now. */
export const getDiffDays = (date: DateInput) => dayjs().diff(dayjs(date).startOf('day'), 'day');
