import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useConfigIncludeData } from '@/config/loading/useConfigIncludeData';
import { useIsEditionOpen } from '@/download/openEditions';
import type { AppStore } from '@/store/types';
import { useAppState } from '@/ui/device/AppStateProvider';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { features } from '../features';
import { type RunningRules, runStartRules } from './runStartRules';
import { createStartRules } from './startRules';

/** Keeps the app's data current, from its start on and after each return. */
export function AppData() {
  const store = useStore() as AppStore;
  const appState = useAppState();
  const network = useNetInfo();
  const isReading = useIsEditionOpen();
  const [rules, setRules] = useState<RunningRules>();

  useEffect(() => {
    const running = runStartRules(store, createStartRules(features));
    setRules(running);
    return () => running.stop();
  }, [store]);

  useEffect(() => rules?.update({ appState, network, isReading }), [rules, appState, network, isReading]);
  // The message may have come before the app was opened, and its issue comes now.
  useEffect(() => features.onArrivedIssue(() => void store.dispatch(features.takeUpArrivedIssues())), [store]);
  useConfigIncludeData(network?.isInternetReachable);
  return null;
}
