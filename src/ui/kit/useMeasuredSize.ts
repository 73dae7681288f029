import { useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';

type Size = { width: number; height: number };

/** The size of a view that is on the screen already; layout events tell of it a frame later. */
function measureNow(view: object | null): Size | undefined {
  if (!view || !('getBoundingClientRect' in view) || typeof view.getBoundingClientRect !== 'function') return undefined;
  return view.getBoundingClientRect();
}

/**
 * The room that a view has, known before anything is drawn, also after the window has changed. Spread `measured` into
 * the view. A view that is hidden for a while keeps its size. One whose content gives it its height may begin with none.
 */
export function useMeasuredSize(isHeightNeeded = true) {
  const ref = useRef<View>(null);
  const [size, setSize] = useState<Size>();
  const screen = useWindowDimensions();

  const accept = ({ width, height }: Size) => {
    if (width <= 0 || (isHeightNeeded && height <= 0)) return;
    setSize((known) => (known?.width === width && known.height === height ? known : { width, height }));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another window may mean another size
  useLayoutEffect(() => {
    const now = measureNow(ref.current);
    if (now) accept(now);
  }, [screen.width, screen.height]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => accept(nativeEvent.layout);
  return { size, measured: { ref, onLayout } };
}
