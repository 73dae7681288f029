import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { create } from 'react-test-renderer';
import { checkUser } from '@/account/checkUser';
import { doLogout } from '@/account/doLogout';
import { AppData } from '@/app/start/AppData';
import { startApp } from '@/app/start/startApp';
import { useTabs } from '@/app/tabs/useTabs';
import { useConfiguredSettings } from '@/app/useConfiguredSettings';
import { useIsLoaded } from '@/app/useIsLoaded';
import { PublicationPreviewLoader } from '@/download/covers/PublicationPreviewLoader';
import { EditionLoader } from '@/download/EditionLoader';
import { ReloadPubday } from '@/download/ReloadPubday';
import { refreshEdition } from '@/grid/refreshEdition';
import { getBottomList } from '@/settings/order/getBottomList';
import { chooseMainEdition } from '@/store/chooseMainEdition';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setBottomLineConfig } from '@/store/slices/settingsReducer';
import type { AppStore } from '@/store/types';
import { AppStateProvider } from '@/ui/device/AppStateProvider';
import { NetInfoProvider } from '@/ui/device/NetInfoProvider';
import { openScreen, useOpenScreen } from '../standIns/navigation';
import { Home } from './Home';
import { Reader } from './Reader';
import { shown } from './shown';

export { changeAppState } from '@/platform/appState/testing';
export { changeNetwork } from '@/platform/network/testing';
export { turnDevice } from '../standIns/reactNative';

let store: AppStore;

/** What decides about the screens, without any. */
function Screens() {
  useConfiguredSettings();
  const isLoaded = useIsLoaded();
  const tabs = useTabs().shown;
  const screen = useOpenScreen();
  useEffect(() => {
    shown.tabs = isLoaded ? tabs.map(({ name }) => name ?? '') : [];
  });
  if (!isLoaded || tabs.length === 0) return null;
  return (
    <>
      <Home />
      {screen?.name === 'PDFViewScreen' ? <Reader params={screen.params ?? {}} /> : null}
    </>
  );
}

export async function open(): Promise<void> {
  const started = await startApp({ takeOver: false });
  if (typeof started !== 'object') throw new Error(`The app didn't start: ${started}`);
  store = started;
  create(
    <Provider store={store}>
      <AppStateProvider trackScreen={() => {}}>
        <NetInfoProvider>
          <AppData />
          <EditionLoader />
          <ReloadPubday />
          <PublicationPreviewLoader />
          <Screens />
        </NetInfoProvider>
      </AppStateProvider>
    </Provider>,
  );
}

export const look = () => shown;

export function chooseEdition(title: string): void {
  const edition = store.getState().paperConfig.editions.find((one) => one.title === title);
  if (edition) store.dispatch(chooseMainEdition(edition));
}

/** The calendar offers the days that the list has. */
export function chooseDay(day: string): boolean {
  const { paperData, settingsReducer } = store.getState();
  const issues = paperData.editions.publicationList?.find(({ pubday }) => pubday === day)?.edition;
  const isOffered = issues?.some(({ id }) => id === settingsReducer.mainEdition?.name) === true;
  if (isOffered) store.dispatch(setPublicationDay(day, true));
  return isOffered;
}

export const pull = () => store.dispatch(refreshEdition());
export const closeReader = () => openScreen(undefined);
export const logIn = (name: string, password: string) => store.dispatch(checkUser(name, password));
export const logOut = () => store.dispatch(doLogout());

/** As the switches of the settings do, which leave the last tab in the bar. */
export function switchTab(place: number): void {
  const { config, settingsReducer } = store.getState();
  const device = { type: settingsReducer.applicationData?.detectDeviceType, width: 412, height: 915 };
  const list = getBottomList(config.data?.tabbar ?? {}, settingsReducer.bottomLineConfig, device);
  const next = list.map((tab, index) => (index === place % list.length ? { ...tab, visible: !tab.visible } : tab));
  if (next.some(({ visible }) => visible)) store.dispatch(setBottomLineConfig(next));
}
