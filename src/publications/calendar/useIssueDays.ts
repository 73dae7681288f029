/*
 * Gathers what a calendar of issues needs: its first day, the state of the days, the colours of
 * their dots and the way to change the month. The first day is worked out from the configuration
 * and the main edition, then handed to `useCalendarMonth`, which loads and supplies the days. If
 * there is no first day, or if the opening month can't be loaded and no list of issues is known,
 * the calendar is closed and the reader gets a message.
 */
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { applog } from '@/foundation/log/applog';
import { offlineAlert } from '@/foundation/offlineAlert';
import { locale } from '@/foundation/texts/locale';
import { showAlert } from '@/platform/alert';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useToday } from '@/ui/device/useToday';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useReaction } from '@/ui/useReaction';
import { findFirstDay } from './calendarDays';
import type { CalendarDayEntry } from './dayEntry';
import type { DotColors } from './MonthView';
import { useCalendarMonth } from './useCalendarMonth';

const log = applog.extend('CalendarSelection');

/** What a calendar offers: the days on which the main edition came out, month by month. */
export type IssueDays = {
  mindate: string;
  publicationDayList: CalendarDayEntry[];
  isLoading: boolean;
  dotColors: DotColors;
  onMonthChange: (month: string) => void;
};

/** Nothing when there are no days to choose from. The reader is told, and the calendar is to `close`. */
export function useIssueDays(close: () => void): IssueDays | undefined {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const config = useConfig('calendar');
  const archiveMinDate = useConfig('epaper.archiveMinDate');
  const maxPublications = useConfig('epaper.maxPublications');
  const rangeStartDate = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition?.rangeStartDate);
  // Only a definite "no" counts as offline. While the state is still unknown, the reader gets the
  // general message and not the one about the connection.
  const isOffline = useNetInfo()?.isInternetReachable === false;
  const mindate = findFirstDay({ today: useToday(), archiveMinDate, rangeStartDate, maxPublications });

  // Closes first and then tells the reader, without waiting for the alert to be answered.
  const giveUp = () => {
    close();
    void (isOffline ? offlineAlert() : showAlert(locale('shell.calendarFault')));
  };
  // Runs even without a first day, because hooks must be called in the same order in every render.
  // That is why the early return stands below all of them.
  const { days, isLoading, showMonth } = useCalendarMonth(mindate, giveUp);
  useReaction('say that there is no calendar', [mindate], () => {
    // Closing and alerting are side effects and so happen here and not while rendering, where the
    // missing day merely leads to `undefined`.
    if (mindate) return;
    log.error('the configuration tells no first day');
    giveUp();
  });

  if (!mindate) return undefined;
  // Green, red and blue are the fallbacks for dots without a configured colour.
  const dotColors = {
    loaded: getColorFromConfig(customColors, config?.dotColorRead, scheme, 'green'),
    allowed: getColorFromConfig(customColors, config?.dotColorDownload, scheme, 'red'),
    available: getColorFromConfig(customColors, config?.dotColorBuy, scheme, 'blue'),
  };
  return { mindate, publicationDayList: days, isLoading, dotColors, onMonthChange: showMonth };
}
