import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

/** Points that the article is scrolled until the header is gone. */
const DISTANCE = 100;
/** From here on it counts as gone, and the status bar goes too. */
const HIDDEN = 80;
/** Points from the top within which the header always shows. */
const TOP = 20;

/** How far the header is away after the article was scrolled. */
export function nextHideAmount(amount: number, change: number, offset: number): number {
  return offset < TOP ? 0 : Math.min(Math.max(amount + change, 0), DISTANCE);
}

/** Slides the header away while the article is scrolled down. Another article brings it back. */
export function useHeaderHiding(isEnabled: boolean, articleIndex: number, headerHeight: number) {
  const [amount] = useState(() => new Animated.Value(0));
  const known = useRef(0);
  const [isHidden, setIsHidden] = useState(false);

  const onHeaderVisibilityChange = (change: number, offset: number) => {
    if (!isEnabled) return;
    const next = nextHideAmount(known.current, change, offset);
    if (next === known.current) return;
    known.current = next;
    amount.setValue(next);
    setIsHidden(next >= HIDDEN);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: turning to another article
  useEffect(() => {
    known.current = 0;
    setIsHidden(false);
    const comeBack = Animated.timing(amount, { toValue: 0, duration: 150, useNativeDriver: false });
    comeBack.start();
    return () => comeBack.stop();
  }, [amount, articleIndex]);

  const fromShownToHidden = (outputRange: [number, number]) =>
    amount.interpolate({ inputRange: [0, DISTANCE], outputRange, extrapolate: 'clamp' });
  return {
    isHidden,
    onHeaderVisibilityChange,
    translateY: fromShownToHidden([0, -DISTANCE]),
    opacity: fromShownToHidden([1, 0]),
    /** The text moves up into the room that the header leaves. */
    headerShift: fromShownToHidden([0, -headerHeight]),
  };
}
