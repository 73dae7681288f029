/*
 * Sets up the providers for safe areas, app state and network around everything else, and starts
 * the work that belongs to no single screen. The navigator has an error boundary of its own, so a
 * rendering error in it leaves its siblings mounted, among them UnhandledErrors. The components
 * inside can use the context of all three providers.
 */
import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PublicationPreviewLoader } from '@/download/covers/PublicationPreviewLoader';
import { useAppDispatch } from '@/store/hooks';
import { trackScreen } from '@/tracking/trackScreen';
import { AppStateProvider } from '@/ui/device/AppStateProvider';
import { NetInfoProvider } from '@/ui/device/NetInfoProvider';
import { AppNavigator } from './AppNavigator';
import { ErrorBoundary } from './errors/ErrorBoundary';
import { UnhandledErrors } from './errors/UnhandledErrors';
import { receiveLinks } from './links/arrivedLinks';
import { AppData } from './start/AppData';
import { UnseenWork } from './start/UnseenWork';
import { useConfiguredSettings } from './useConfiguredSettings';
import { useWindowLook } from './useWindowLook';

/** What is there for the whole life of the app. */
export function AppContainer() {
  const dispatch = useAppDispatch();
  useConfiguredSettings();
  useWindowLook();
  // The empty list ties this to mounting; what receiveLinks returns is taken by React as the
  // cleanup.
  useEffect(receiveLinks, []);
  // trackScreen is a thunk and has to go through dispatch; void drops its result, so nobody waits
  // for the tracking.
  const track = (screenType: string, screenName: string) => void dispatch(trackScreen(screenType, screenName));
  return (
    <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
      <AppStateProvider trackScreen={track}>
        <NetInfoProvider>
          <AppData />
          <UnseenWork />
          <PublicationPreviewLoader />
          <ErrorBoundary>
            <AppNavigator />
          </ErrorBoundary>
          <UnhandledErrors />
        </NetInfoProvider>
      </AppStateProvider>
    </SafeAreaProvider>
  );
}
