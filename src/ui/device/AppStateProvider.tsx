import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { getEnvVersion } from '@/foundation/buildValues';
import { applog } from '@/foundation/log/applog';
import { operatingSystem } from '@/foundation/operatingSystem';
import { appStateEvents } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';

const log = applog.extend('AppStateProvider');

const AppStateContext = createContext<AppStateName | undefined>(undefined);

/** "active" while the app is in the foreground, else "background"; unset outside the provider. */
export const useAppState = () => useContext(AppStateContext);

/** A system dialog or the task switcher makes the app inactive for a moment: that is not worth a change. */
const isPublished = (from: AppStateName, to: AppStateName) =>
  to === 'active' ? from !== 'active' : from === 'active' && to === 'background';

function describeChange(from: AppStateName, to: AppStateName): string | undefined {
  if (from !== 'active' && to === 'active') return `returned to the foreground: ${getEnvVersion()}`;
  if (from === 'active' && to === 'inactive') return 'went inactive.';
  if (from !== 'background' && to === 'background') return 'was sent to the background.';
  return undefined;
}

type Props = {
  children: ReactNode;
  /** Queues the screen event of a return to the foreground. */
  trackScreen: (screenType: string, screenName: string) => void;
};

export function AppStateProvider({ children, trackScreen }: Props) {
  const [appState, setAppState] = useState(appStateEvents.current);
  const published = useRef(appState); // ahead of the state, as changes may follow each other faster than renders

  useEffect(() => {
    log.info('App start');
    return appStateEvents.onMemoryWarning(() => {
      log.warn('memory warning received.');
      addBreadcrumb('main', 'memory warning received.');
    });
  }, []);

  useEffect(
    () =>
      appStateEvents.onChange((next) => {
        const previous = published.current;
        log.info(`App State changed: old:'${previous}' / new:'${next}'`);
        const change = describeChange(previous, next);
        if (change) log.info(`App ${change}`);
        if (!isPublished(previous, next)) return;
        published.current = next;
        setAppState(next);
        if (next === 'active') {
          trackScreen('Tidegram', `Tidegram ${getEnvVersion()}, ${operatingSystem()}, activate`);
        }
      }),
    [trackScreen],
  );

  return <AppStateContext value={appState}>{children}</AppStateContext>;
}
