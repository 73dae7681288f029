import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { applog } from '@/foundation/log/applog';
import { offlineAlert } from '@/foundation/offlineAlert';
import { locale } from '@/foundation/texts/locale';
import { showAlert } from '@/platform/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setShowCalendar } from '@/store/slices/session';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { Dialog } from '@/ui/kit/Dialog';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useReaction } from '@/ui/useReaction';
import { findFirstDay } from './calendar/calendarDays';
import { PubdaySelection } from './calendar/PubdaySelection';
import { useCalendarMonth } from './calendar/useCalendarMonth';

const log = applog.extend('CalendarSelection');

/** Lets the reader choose an issue day of the main edition. Mounted while the session asks for it. */
export function CalendarSelection() {
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const config = useConfig('calendar');
  const archiveMinDate = useConfig('epaper.archiveMinDate');
  const maxPublications = useConfig('epaper.maxPublications');
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const rangeStartDate = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition?.rangeStartDate);
  const isOffline = useNetInfo()?.isInternetReachable === false;
  const mindate = findFirstDay({ archiveMinDate, rangeStartDate, maxPublications });

  const close = () => dispatch(setShowCalendar(false));
  const giveUp = () => {
    close();
    void (isOffline ? offlineAlert() : showAlert(locale('shell.calendarFault')));
  };
  const { days, isLoading, showMonth } = useCalendarMonth(mindate, giveUp);
  useReaction('say that there is no calendar', [mindate], () => {
    if (mindate) return;
    log.error('the configuration tells no first day');
    giveUp();
  });

  if (!mindate) return null;
  const choose = (day: string) => {
    log.info(`publicationDateChanged(), set PublicationDay to ${day}`);
    close();
    dispatch(setPublicationDay(day, true));
  };
  return (
    <Dialog name={locale('calendar.pubdaySelection')} onDismiss={close}>
      <PubdaySelection
        config={config}
        showPreview={config?.showPreview ?? true}
        dotColors={{
          loaded: getColorFromConfig(customColors, config?.dotColorRead, scheme, 'green'),
          allowed: getColorFromConfig(customColors, config?.dotColorDownload, scheme, 'red'),
          available: getColorFromConfig(customColors, config?.dotColorBuy, scheme, 'blue'),
        }}
        mindate={mindate}
        selectedDate={pubday}
        publicationDayList={days}
        isLoading={isLoading}
        onMonthChange={showMonth}
        onChoose={choose}
      />
    </Dialog>
  );
}
