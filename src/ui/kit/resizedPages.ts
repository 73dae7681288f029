import { useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';

/*
 * When the window turns, Android's scroll views get their new size before their pages do. Until then they go only as far as
 * the old pages reach, and tell of places that nobody has scrolled to.
 */

/** Whether a scroll event comes from between the two. */
export const hasOldPages = (
  { contentSize, layoutMeasurement }: NativeScrollEvent,
  count: number,
  side: 'width' | 'height' = 'width',
): boolean => contentSize[side] / count < layoutMeasurement[side] - 1;

/** For `onContentSizeChange`: goes back to the page on show once the pages have their new size. */
export function useResizedPages(pageLength: number, goBack: () => void): () => void {
  const laidOut = useRef<number>(undefined);
  return () => {
    const former = laidOut.current;
    laidOut.current = pageLength;
    if (former !== undefined && former !== pageLength) goBack();
  };
}
