import { type ReactNode, type TouchEvent, useRef, useState } from 'react';
import { type RefreshControlProps, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';

/** The scroll view puts itself inside. */
type Props = RefreshControlProps & { children?: ReactNode };

/** Points that the content has to be pulled down. */
const ENOUGH = 72;

const scrollerIn = (frame: HTMLElement) =>
  frame.lastElementChild instanceof HTMLElement ? frame.lastElementChild : null;

/** Browsers have no control for it: a pull at the top of a scroll view, with the finger. */
export function RefreshControl({ refreshing, onRefresh, tintColor, enabled = true, children }: Props) {
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);

  const begin = ({ currentTarget, touches }: TouchEvent<HTMLElement>) => {
    const isAtTop = (scrollerIn(currentTarget)?.scrollTop ?? 0) <= 0;
    start.current = enabled && isAtTop && touches.length === 1 ? touches[0]?.clientY : undefined;
  };
  const move = ({ currentTarget, touches }: TouchEvent<HTMLElement>) => {
    if (start.current === undefined) return;
    const isAtTop = (scrollerIn(currentTarget)?.scrollTop ?? 0) <= 0;
    const distance = (touches[0]?.clientY ?? 0) - start.current;
    setPulled(isAtTop && distance > 0 ? Math.min(distance / 2, ENOUGH) : 0);
  };
  const end = () => {
    start.current = undefined;
    if (pulled >= ENOUGH && !refreshing) onRefresh?.();
    setPulled(0);
  };

  const shown = refreshing ? ENOUGH : pulled;
  return (
    <div onTouchStart={begin} onTouchMove={move} onTouchEnd={end} onTouchCancel={end} style={frame}>
      {shown > 0 ? (
        <View pointerEvents="none" style={[styles.indicator, { top: shown - 40, opacity: shown / ENOUGH }]}>
          <ActivityIndicator color={tintColor} animating={refreshing || pulled >= ENOUGH} hidesWhenStopped={false} />
        </View>
      ) : null}
      {children}
    </div>
  );
}

const frame = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, position: 'relative' } as const;

const styles = StyleSheet.create({
  indicator: { position: 'absolute', left: 0, right: 0, zIndex: 1, alignItems: 'center' },
});
