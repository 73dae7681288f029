import { useHeaderHeight } from '@react-navigation/elements';
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { applog } from '@/foundation/log/applog';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setStandardHeaderHeight } from '@/store/slices/settingsReducer';

const log = applog.extend('ArticleScreen');

/** Remembers how high the platform's headers are, for screens that draw their own. */
function useStoreStandardHeaderHeight(): number {
  const { top } = useSafeAreaInsets();
  const height = Math.max(useHeaderHeight() - top, 0);
  const known = useAppSelector(({ settingsReducer }) => settingsReducer.standardHeaderHeight);
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (height <= 0 || height === known) return;
    log.info(`standard header height: ${known} -> ${height}`);
    dispatch(setStandardHeaderHeight(height));
  }, [dispatch, height, known]);
  return height || known || 0;
}

/** The height of the reader's header, and how much of it lies behind the status bar, also while that is hidden. */
export function useReaderHeaderHeight(isHidden: boolean): { headerHeight: number; top: number } {
  const insets = useSafeAreaInsets();
  const [top, setTop] = useState(insets.top);
  if (!isHidden && top !== insets.top) setTop(insets.top);
  return { headerHeight: useStoreStandardHeaderHeight() + top, top };
}
