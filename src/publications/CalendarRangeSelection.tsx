import { useConfig } from '@/config/accessors/configValue';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setShowCalendarRange } from '@/store/slices/session';
import { Dialog } from '@/ui/kit/Dialog';
import { PubdayRangeSelection } from './calendar/PubdayRangeSelection';

/** Leads to the first day of a range. Mounted while the session asks for it. */
export function CalendarRangeSelection() {
  const dispatch = useAppDispatch();
  const config = useConfig('calendar');
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const close = () => dispatch(setShowCalendarRange(false));
  return (
    <Dialog name={locale('calendar.pubdaySelection')} onDismiss={close}>
      <PubdayRangeSelection
        config={config}
        startDate={pubday}
        endDate={pubday}
        onSelectedRangeChange={({ startDate }) => {
          close();
          dispatch(setPublicationDay(startDate, true));
        }}
      />
    </Dialog>
  );
}
