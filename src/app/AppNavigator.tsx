import { useEffect, useState } from 'react';
import { useConfig, useIsConfigAvailable } from '@/config/accessors/configValue';
import { useMessagesConfig } from '@/config/accessors/messagesConfig';
import { isOnboardingDue } from '@/config/accessors/onboarding';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useIsFirstScreenDrawn } from '@/ui/device/useIsFirstScreenDrawn';
import { lazyComponent } from '@/ui/lazyComponent';
import { AppNavigation } from './AppNavigation';
import { features } from './features';
import { RootDialogs } from './RootDialogs';
import { RootStack } from './RootStack';
import { LoadingScreen } from './screens/LoadingScreen';
import { endSplashScreen } from './splashScreen';
import { useIsLoaded } from './useIsLoaded';

const { PodcastPlayer } = features;

const Onboarding = lazyComponent(
  () => import('@/settings/onboarding/OnboardingScreen').then((file) => file.OnboardingScreen),
  <LoadingScreen />,
);

/** Milliseconds in which most starts with a stored configuration have come to their first screen. */
const SHORT_START = 500;

/** The loading screen, unless the start is so short that it would only flash up. The splash screen stays meanwhile. */
function Start() {
  const hasConfig = useIsConfigAvailable();
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SHORT_START);
    return () => clearTimeout(timer);
  }, []);
  return isLong || !hasConfig ? <LoadingScreen /> : null;
}

/** What the reader sees: the loading screen, the welcome, and then the screens. */
export function AppNavigator() {
  const isLoaded = useIsLoaded();
  const isDrawn = useIsFirstScreenDrawn();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const onboarding = useMessagesConfig()?.onboarding;
  // What still sounds can be stopped, also when the publisher has given the podcasts up.
  const hasEpisode = useAppSelector(({ podcasts }) => podcasts.currentEpisode !== undefined);
  const hasPodcasts = (useConfig('podcasts') !== undefined || hasEpisode) && isDrawn;
  const isWelcomeDue = useAppSelector((state) => isOnboardingDue(state) && state.session.staticFilesLoaded === true);

  useEffect(() => {
    if (isLoaded) endSplashScreen();
  }, [isLoaded]);

  if (!isLoaded) return <Start />;
  const isWelcome = onboarding !== undefined && isOnline && isWelcomeDue;
  // A container that was there before its screens would draw all of them twice.
  return (
    <AppNavigation>
      {isWelcome ? <Onboarding config={onboarding} /> : <RootStack />}
      {hasPodcasts && !isWelcome ? <PodcastPlayer /> : null}
      <RootDialogs />
    </AppNavigation>
  );
}
