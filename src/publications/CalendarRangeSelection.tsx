/*
 * Shows a calendar for choosing a range and uses just its start. The session's day goes in as both
 * ends, and a finished choice closes the dialog and sets the new day.
 */
import { useConfig } from '@/config/accessors/configValue';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setShowCalendarRange } from '@/store/slices/session';
import { Dialog } from '@/ui/kit/Dialog';
import { PubdayRangeSelection } from './calendar/PubdayRangeSelection';
import { useIssueDays } from './calendar/useIssueDays';

/** Leads to the first day of a range. Mounted while the session asks for it. */
export function CalendarRangeSelection() {
  const dispatch = useAppDispatch();
  const config = useConfig('calendar');
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const close = () => dispatch(setShowCalendarRange(false));
  // The hook receives `close` and so has the means to end the dialog itself.
  const issueDays = useIssueDays(close);
  // Stands below all hooks, since React needs the same ones in every rendering.
  if (!issueDays) return null;
  return (
    <Dialog name={locale('calendar.pubdaySelection')} onDismiss={close}>
      <PubdayRangeSelection
        config={config}
        issueDays={issueDays}
        startDate={pubday}
        endDate={pubday}
        onSelectedRangeChange={({ startDate }) => {
          // Dismissing the dialog takes only this step and keeps the day as it was.
          close();
          dispatch(setPublicationDay(startDate, true));
        }}
      />
    </Dialog>
  );
}
