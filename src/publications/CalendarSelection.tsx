/*
 * Shows the calendar for a single day. The current day comes from the session and a chosen one
 * goes back there, after the dialog is told to close. Nothing appears until the issue days are
 * there.
 */
import { useConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setShowCalendar } from '@/store/slices/session';
import { Dialog } from '@/ui/kit/Dialog';
import { PubdaySelection } from './calendar/PubdaySelection';
import { useIssueDays } from './calendar/useIssueDays';

const log = applog.extend('CalendarSelection');

/** Lets the reader choose an issue day of the main edition. Mounted while the session asks for it. */
export function CalendarSelection() {
  const dispatch = useAppDispatch();
  const config = useConfig('calendar');
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const close = () => dispatch(setShowCalendar(false));
  // Gets `close` too, so that the dialog can be ended from within the hook.
  const issueDays = useIssueDays(close);
  if (!issueDays) return null;
  const choose = (day: string) => {
    log.info(`publicationDateChanged(), set PublicationDay to ${day}`);
    close();
    dispatch(setPublicationDay(day, true));
  };
  // The preview is shown when the configuration is missing or silent about it. An explicit false
  // is kept, since `??` replaces only null and undefined.
  return (
    <Dialog name={locale('calendar.pubdaySelection')} onDismiss={close}>
      <PubdaySelection
        config={config}
        issueDays={issueDays}
        showPreview={config?.showPreview ?? true}
        selectedDate={pubday}
        onChoose={choose}
      />
    </Dialog>
  );
}
