import { selectConfig } from '@/config/accessors/configValue';
import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import type { RootState } from '@/store/types';

export const buildHugoEditionsUrlPeriod = (servername: string, edition: string, start: string, end: string) =>
  `${servername}editions/${edition}/${start}/cover?endDate=${end}`;

/** Early in a month its first issues are few, so the list begins with the month before. */
function findStart(end: string, day: number, reach: number, months = 0): string {
  const first = dayjs(end).startOf('month');
  const isEnough = months === 0 && day > reach;
  return (isEnough ? first : first.subtract(months > 0 ? months : 1, 'month')).format(PUBDAY_FORMAT);
}

/** Address of an edition's issues between two days; without them up to today. */
export function buildHugoEditionsUrl(
  state: RootState,
  edition: string,
  endDate?: string,
  startDate?: string,
  months?: number,
): string {
  const reach = selectConfig(state, 'epaper.area.to') || 10;
  const end = endDate ?? dayjs().format(PUBDAY_FORMAT);
  const start = endDate
    ? (startDate ?? findStart(end, Number(end.split('-')[2]), reach))
    : findStart(end, dayjs().date(), reach, months);
  return buildHugoEditionsUrlPeriod(selectConfig(state, 'epaper.servername') ?? '', edition, start, end);
}
