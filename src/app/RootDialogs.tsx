/*
 * Mounts each dialog for as long as its own flag in the session slice is set. The flags don't
 * exclude one another, so several dialogs can be up at once.
 */
import { AllowDownload } from '@/download/AllowDownload';
import { useAppSelector } from '@/store/hooks';
import { features } from './features';

/**
 * Picked out once for the module, so a render never meets a new component type, which would
 * remount an open dialog.
 */
const { CalendarSelection, CalendarRangeSelection, AppEditionSelection } = features;

/** The dialogs that any screen may ask for. */
export function RootDialogs() {
  const showAllowDownload = useAppSelector(({ session }) => session.showAllowDownload);
  const showCalendar = useAppSelector(({ session }) => session.showCalendar);
  const showCalendarRange = useAppSelector(({ session }) => session.showCalendarRange);
  const showEditionSelection = useAppSelector(({ session }) => session.showEditionSelection);
  return (
    <>
      {showAllowDownload ? <AllowDownload /> : null}
      {showCalendar ? <CalendarSelection /> : null}
      {showCalendarRange ? <CalendarRangeSelection /> : null}
      {showEditionSelection ? <AppEditionSelection /> : null}
    </>
  );
}
