import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { locale } from '@/foundation/texts/locale';
import { noteTouch } from '@/foundation/touch';
import { GestureRoot } from '@/platform/gestureRoot';
import type { AppStore } from '@/store/types';
import { AppContainer } from './AppContainer';
import { ErrorBoundary } from './errors/ErrorBoundary';
import { OtherTabScreen } from './screens/OtherTabScreen';
import { StartNotice } from './screens/StartNotice';
import { type Obstacle, startApp } from './start/startApp';

let firstStart: ReturnType<typeof startApp> | undefined;

/**
 * The work begins with the first render, once. Not before: Android also loads the script without any screen, to hand
 * over a push message, and that is no start of the app.
 */
function beginFirstStart() {
  firstStart ??= startApp({ takeOver: false });
  return firstStart;
}

export function App() {
  const [start, setStart] = useState(beginFirstStart);
  const [store, setStore] = useState<AppStore | Obstacle>();

  useEffect(() => {
    void start.then(setStore);
  }, [start]);

  if (!store) return null;
  if (store === 'may store nothing') return <StartNotice name="refused" title={locale('shell.storageRefused')} />;
  if (store === 'runs elsewhere') return <OtherTabScreen onTakeOver={() => setStart(startApp({ takeOver: true }))} />;
  return (
    <Provider store={store}>
      <ErrorBoundary>
        <GestureRoot style={{ flex: 1 }} onHold={noteTouch}>
          <AppContainer />
        </GestureRoot>
      </ErrorBoundary>
    </Provider>
  );
}
