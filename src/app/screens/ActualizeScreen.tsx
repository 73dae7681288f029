/*
 * Sets three reload flags in the store each time the tab gains focus, then leaves the tab again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { headerGoBack } from '@/navigation/headerGoBack';
import type { TabScreenProps } from '@/navigation/routes';
import { batch } from '@/store/batch';
import { useAppDispatch } from '@/store/hooks';
import { setLoadConfigData } from '@/store/slices/config';
import { setLoadEditions, setReloadPubday } from '@/store/slices/session';
import { ViewWait } from '@/ui/kit/ViewWait';

/** A tab that is a command: has everything loaded anew and returns to where the reader was. */
export function ActualizeScreen({ navigation }: TabScreenProps) {
  const dispatch = useAppDispatch();
  // Tab screens stay mounted, so a plain effect would run on the first visit only. useCallback
  // keeps a render from running it again while the tab has focus.
  useFocusEffect(
    useCallback(() => {
      batch(() => {
        dispatch(setLoadEditions(true));
        dispatch(setReloadPubday(true));
        dispatch(setLoadConfigData(true));
      });
      headerGoBack(navigation);
    }, [dispatch, navigation]),
  );
  return <ViewWait />;
}
