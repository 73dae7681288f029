import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { trackScreen } from '@/tracking/trackScreen';
import { AppStateProvider } from '@/ui/device/AppStateProvider';
import { NetInfoProvider } from '@/ui/device/NetInfoProvider';
import { AppNavigator } from './AppNavigator';
import { UnhandledErrors } from './errors/UnhandledErrors';
import { features } from './features';
import { receiveLinks } from './links/arrivedLinks';
import { AppData } from './start/AppData';
import { useConfiguredSettings } from './useConfiguredSettings';

const { PublicationPreviewLoader, TrackingTool } = features;
const { CalendarSelection, CalendarRangeSelection, AppEditionSelection } = features;

/** The dialogs that any screen may ask for. */
function RootDialogs() {
  const { showCalendar, showCalendarRange, showEditionSelection } = useAppSelector((state) => state.session);
  return (
    <>
      {showCalendar && CalendarSelection ? <CalendarSelection /> : null}
      {showCalendarRange && CalendarRangeSelection ? <CalendarRangeSelection /> : null}
      {showEditionSelection && AppEditionSelection ? <AppEditionSelection /> : null}
    </>
  );
}

/** What is there for the whole life of the app. */
export function AppContainer() {
  const dispatch = useAppDispatch();
  useConfiguredSettings();
  useEffect(receiveLinks, []);
  const track = (screenType: string, screenName: string) => void dispatch(trackScreen(screenType, screenName));
  return (
    <SafeAreaProvider>
      <AppStateProvider trackScreen={track}>
        <NetInfoProvider>
          <AppData />
          {PublicationPreviewLoader ? <PublicationPreviewLoader /> : null}
          {TrackingTool ? <TrackingTool /> : null}
          <AppNavigator />
          <RootDialogs />
          <UnhandledErrors />
        </NetInfoProvider>
      </AppStateProvider>
    </SafeAreaProvider>
  );
}
