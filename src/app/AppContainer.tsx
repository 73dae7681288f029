import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PublicationPreviewLoader } from '@/download/covers/PublicationPreviewLoader';
import { EditionLoader } from '@/download/EditionLoader';
import { ReloadPubday } from '@/download/ReloadPubday';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { trackScreen } from '@/tracking/trackScreen';
import { AppStateProvider } from '@/ui/device/AppStateProvider';
import { NetInfoProvider } from '@/ui/device/NetInfoProvider';
import { useIsFirstScreenDrawn } from '@/ui/device/useIsFirstScreenDrawn';
import { AppNavigator } from './AppNavigator';
import { ErrorBoundary } from './errors/ErrorBoundary';
import { UnhandledErrors } from './errors/UnhandledErrors';
import { features } from './features';
import { receiveLinks } from './links/arrivedLinks';
import { AppData } from './start/AppData';
import { useConfiguredSettings } from './useConfiguredSettings';
import { useWindowLook } from './useWindowLook';

const { TrackingTool } = features;

/** What works unseen. The screen of a first start waits for its list of issues; later ones show what they have first. */
function UnseenWork() {
  const store = useAppStore();
  const [isFirstStart] = useState(() => store.getState().config.data === undefined);
  const isDrawn = useIsFirstScreenDrawn();
  if (!isFirstStart && !isDrawn) return null;
  return (
    <>
      <EditionLoader />
      <ReloadPubday />
      <TrackingTool />
    </>
  );
}

/** What is there for the whole life of the app. */
export function AppContainer() {
  const dispatch = useAppDispatch();
  useConfiguredSettings();
  useWindowLook();
  useEffect(receiveLinks, []);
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
