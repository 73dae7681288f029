import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AllowDownload } from '@/download/AllowDownload';
import { PublicationPreviewLoader } from '@/download/covers/PublicationPreviewLoader';
import { EditionLoader } from '@/download/EditionLoader';
import { ReloadPubday } from '@/download/ReloadPubday';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { trackScreen } from '@/tracking/trackScreen';
import { AppStateProvider } from '@/ui/device/AppStateProvider';
import { NetInfoProvider } from '@/ui/device/NetInfoProvider';
import { AppNavigator } from './AppNavigator';
import { ErrorBoundary } from './errors/ErrorBoundary';
import { UnhandledErrors } from './errors/UnhandledErrors';
import { features } from './features';
import { receiveLinks } from './links/arrivedLinks';
import { AppData } from './start/AppData';
import { useConfiguredSettings } from './useConfiguredSettings';

const { TrackingTool, CalendarSelection, CalendarRangeSelection, AppEditionSelection } = features;

/** The dialogs that any screen may ask for. */
function RootDialogs() {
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

/** What is there for the whole life of the app. */
export function AppContainer() {
  const dispatch = useAppDispatch();
  useConfiguredSettings();
  useEffect(receiveLinks, []);
  const track = (screenType: string, screenName: string) => void dispatch(trackScreen(screenType, screenName));
  return (
    <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
      <AppStateProvider trackScreen={track}>
        <NetInfoProvider>
          <AppData />
          <EditionLoader />
          <ReloadPubday />
          <PublicationPreviewLoader />
          <TrackingTool />
          <ErrorBoundary>
            <AppNavigator />
          </ErrorBoundary>
          <RootDialogs />
          <UnhandledErrors />
        </NetInfoProvider>
      </AppStateProvider>
    </SafeAreaProvider>
  );
}
