import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Where a horizontal list stands: it takes the props under `list`, and the `ScrollButtons` over it those under `buttons`. */
export function useScrollPlace(hasButtons = true) {
  const [x, setX] = useState(0);
  const [listWidth, setListWidth] = useState(0);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setX(nativeEvent.contentOffset.x);
  return {
    list: {
      scrollEventThrottle: 16,
      onScroll: hasButtons ? follow : undefined,
      onContentSizeChange: hasButtons ? (width: number) => setListWidth(width) : undefined,
    },
    buttons: { listWidth, contentInfo: { x, y: 0, contentSize: { width: listWidth, height: 0 } } },
  };
}
