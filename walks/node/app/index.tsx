import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { create } from 'react-test-renderer';
import { AppData } from '@/app/start/AppData';
import { startApp } from '@/app/start/startApp';
import { UnseenWork } from '@/app/start/UnseenWork';
import { useTabs } from '@/app/tabs/useTabs';
import { useConfiguredSettings } from '@/app/useConfiguredSettings';
import { useIsLoaded } from '@/app/useIsLoaded';
import { PublicationPreviewLoader } from '@/download/covers/PublicationPreviewLoader';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { AppStateProvider } from '@/ui/device/AppStateProvider';
import { NetInfoProvider } from '@/ui/device/NetInfoProvider';
import { useOpenEdition } from '../standIns/navigation';
import { Home } from './Home';
import { Links } from './Links';
import { Reader } from './Reader';
import { shown } from './shown';
import { createTouches } from './touches';

export { changeAppState } from '@/platform/appState/testing';
export { receiveLink } from '@/platform/links/testing';
export { changeNetwork } from '@/platform/network/testing';
export { turnDevice } from '../standIns/reactNative';
export { shown } from './shown';

/** What decides about the screens, without any. */
function Screens() {
  useConfiguredSettings();
  const store = useAppStore();
  const isLoaded = useIsLoaded();
  const tabs = useTabs().shown;
  const bookmarks = useAppSelector((state) => state.bookmarks.bookmarkList);
  const edition = useOpenEdition();
  const hasTabs = isLoaded && tabs.length > 0;
  useEffect(() => {
    shown.tabs = isLoaded ? tabs.map(({ name }) => name ?? '') : [];
    shown.bookmarks = bookmarks.map(({ uuid }) => uuid);
    shown.touch = hasTabs ? createTouches(store) : undefined;
  });
  if (!hasTabs) return null;
  return (
    <>
      <Links />
      <Home />
      {edition ? <Reader params={edition.params ?? {}} /> : null}
    </>
  );
}

export async function open(): Promise<void> {
  const store = await startApp({ takeOver: false });
  if (typeof store !== 'object') throw new Error(`The app didn't start: ${store}`);
  create(
    <Provider store={store}>
      <AppStateProvider trackScreen={() => {}}>
        <NetInfoProvider>
          <AppData />
          <UnseenWork />
          <PublicationPreviewLoader />
          <Screens />
        </NetInfoProvider>
      </AppStateProvider>
    </Provider>,
  );
}
