import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsSubscriber } from '@/account/loggedIn';
import { findOnboardingPages } from '@/config/accessors/onboarding';
import type { Onboarding } from '@/config/formats/messages/onboarding';
import { useAppDispatch } from '@/store/hooks';
import { setOnboardingCounter } from '@/store/slices/settingsReducer';
import { onboardingTestID } from '@/ui/kit/testIds';
import { type PagerHandle, ZarnViewPager } from '@/ui/kit/ZarnViewPager';
import { chooseNextPage } from './chooseNextPage';
import { OnboardingPage } from './OnboardingPage';

/** The publisher's welcome: introduces the app and asks for the first decisions. */
export function OnboardingScreen({ config }: { config: Onboarding }) {
  const dispatch = useAppDispatch();
  const isSubscriber = useIsSubscriber();
  const pager = useRef<PagerHandle>(null);
  const [current, setCurrent] = useState(0);
  const [turn, setTurn] = useState<{ to: number }>();
  const pages = findOnboardingPages(config);

  const finish = () => dispatch(setOnboardingCounter((config.counter ?? 0) + 1));
  const goOn = (from: number, jumpToIndex: number | undefined) => {
    // A second press on a page that is leaving changes nothing.
    if (from !== current) return;
    const next = chooseNextPage(pages, from, jumpToIndex, isSubscriber);
    if (next === undefined) return finish();
    setCurrent(next);
    setTurn({ to: next });
  };
  // Only now: a closing dialog gives the focus back to its page, where browsers would stay then.
  useEffect(() => {
    if (turn) pager.current?.setPage(turn.to);
  }, [turn]);
  return (
    <View style={styles.screen} {...onboardingTestID('screen')}>
      <ZarnViewPager
        ref={pager}
        style={styles.screen}
        scrollEnabled={config.scrollEnabled === true}
        onPageSelected={({ nativeEvent }) => setCurrent(nativeEvent.position)}
      >
        {pages.map((_page, index) => (
          <OnboardingPage
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
            key={index}
            pages={pages}
            index={index}
            pageControl={config.pageControl}
            onNext={(jumpToIndex) => goOn(index, jumpToIndex)}
          />
        ))}
      </ZarnViewPager>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
