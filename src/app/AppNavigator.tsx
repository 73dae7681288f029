import { Suspense } from 'react';
import { useConfig } from '@/config/accessors/configValue';
import { useMessagesConfig } from '@/config/accessors/messagesConfig';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useIsFirstScreenDrawn } from '@/ui/device/useIsFirstScreenDrawn';
import { features } from './features';
import { isOnboardingDue } from './isOnboardingDue';
import { RootStack } from './RootStack';
import { LoadingScreen } from './screens/LoadingScreen';
import { useIsLoaded } from './useIsLoaded';

const { Onboarding, PodcastPlayer } = features;

/** What the reader sees: the loading screen, the welcome, and then the screens. */
export function AppNavigator() {
  const isLoaded = useIsLoaded();
  const isDrawn = useIsFirstScreenDrawn();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const onboarding = useMessagesConfig()?.onboarding;
  const hasPodcasts = useConfig('podcasts') !== undefined && isDrawn;
  const isWelcomeDue = useAppSelector((state) => isOnboardingDue(state) && state.session.staticFilesLoaded === true);

  if (!isLoaded) return <LoadingScreen />;
  if (Onboarding && onboarding && isOnline && isWelcomeDue) {
    return (
      <Suspense fallback={<LoadingScreen />}>
        <Onboarding config={onboarding} steps={features} />
      </Suspense>
    );
  }
  return (
    <>
      <RootStack />
      {PodcastPlayer && hasPodcasts ? (
        <Suspense fallback={null}>
          <PodcastPlayer />
        </Suspense>
      ) : null}
    </>
  );
}
