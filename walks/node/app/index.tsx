/*
 * Starts the app and mounts its data components with a small set of screens, then hands out what
 * is needed to steer it from outside. `open` comes first: it creates the store and draws the tree.
 * From then on `App` copies tabs, bookmarks and the store into `shown` after each of its renders,
 * and `Screens` mounts the home screen with whatever the navigation has opened over it.
 */
import { type ComponentType, createElement, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { GridScreen } from '@/app/gridScreen';
import { RootDialogs } from '@/app/RootDialogs';
import { AppData } from '@/app/start/AppData';
import { startApp } from '@/app/start/startApp';
import { UnseenWork } from '@/app/start/UnseenWork';
import { useTabs } from '@/app/tabs/useTabs';
import { useConfiguredSettings } from '@/app/useConfiguredSettings';
import { useIsLoaded } from '@/app/useIsLoaded';
import { useConfig } from '@/config/accessors/configValue';
import { PublicationPreviewLoader } from '@/download/covers/PublicationPreviewLoader';
import { PDFViewScreen } from '@/pdf/PDFViewScreen';
import { receiveLink } from '@/platform/links/testing';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { AppStateProvider } from '@/ui/device/AppStateProvider';
import { NetInfoProvider } from '@/ui/device/NetInfoProvider';
import { createNavigation, ScreenContext, TABS, useHeader, useScreens } from '../standIns/navigation';
import { Links } from './Links';
import { shown } from './shown';
import { createTouches } from './touches';
import { draw } from './tree';

export { receiveInBackground } from '@/notifications/receiveInBackground';
export { changeAppState } from '@/platform/appState/testing';
export { changeNetwork } from '@/platform/network/testing';
export { deliver } from '@/platform/push/testing';
export { getScreens, goBack, openScreen } from '../standIns/navigation';
export { turnDevice } from '../standIns/reactNative';
export * as files from './files';
export { shown } from './shown';
export { findAll, readText } from './tree';
export { receiveLink };

/** Follows a link to an issue. */
export function lookInto(day: string, title: string): void {
  // The configured title may be longer than the one given, so its beginning is compared. Before
  // the store is in `shown`, or when no title fits, nothing happens.
  const edition = shown.store?.getState().paperConfig.editions.find((one) => one.title?.startsWith(title));
  if (edition) receiveLink(`tidegram://org.example.tidegram/reading/${day}/${edition.name}`);
}

/** Its header lies over it, as long as nothing else does. */
function Header({ name }: { name: string }) {
  // Must be rendered within the `Screen` element, as its buttons are then found along with that
  // screen's content.
  const header = useHeader(name);
  return (
    <>
      {header?.headerLeft?.({ canGoBack: true })}
      {header?.headerRight?.()}
    </>
  );
}

type Place = { name: string; params: object };

/** A screen with the app's own content. */
function Screen({ name, params }: Place) {
  // Made once per mounted screen. The context value stays the same object over all renders, so it
  // alone gives its readers no cause to render again.
  const [place] = useState(() => ({ name, navigation: createNavigation(name) }));
  // Only the page reader has a component of its own; every other name is taken for a grid screen,
  // which gets its design through `params`.
  const Content = (name === 'PDFViewScreen' ? PDFViewScreen : GridScreen) as ComponentType<{ [prop: string]: unknown }>;
  return (
    <ScreenContext value={place}>
      {createElement(
        'Screen',
        { name },
        <Content navigation={place.navigation} route={{ key: name, name, params }} />,
        <Header name={name} />,
      )}
    </ScreenContext>
  );
}

/** The home screen, and what lies over it. */
function Screens() {
  // The first configured tab serves as home. Without a tab bar in the configuration, `home` is
  // undefined.
  const [home] = useConfig('tabbar')?.tabs ?? [];
  const designed = useConfig('gridscreens') ?? [];
  // For each of these, the parameters given at opening are spread last and win over the configured
  // ones. The name is also the key, so it has to be unique among the open screens.
  const screens = useScreens();
  return (
    <>
      <Links />
      <Screen name={TABS} params={{ url: home?.url, tab: home, tabIndex: 0 }} />
      {screens.map(({ name, params }) => (
        <Screen key={name} name={name} params={{ ...designed.find((screen) => screen.name === name), ...params }} />
      ))}
      <RootDialogs />
    </>
  );
}

function App() {
  useConfiguredSettings();
  const store = useAppStore();
  const isLoaded = useIsLoaded();
  const tabs = useTabs().shown;
  const bookmarks = useAppSelector((state) => state.bookmarks.bookmarkList);
  // Being loaded isn't enough: with an empty tab bar there are no screens, and `shown.touch` stays
  // undefined.
  const hasTabs = isLoaded && tabs.length > 0;
  // Runs after each render, so `shown` follows the store as far as this component subscribes to
  // it: a new bookmark renders it again and thereby reaches the list.
  useEffect(() => {
    shown.tabs = isLoaded ? tabs.map(({ name }) => name ?? '') : [];
    shown.bookmarks = bookmarks.map(({ uuid }) => uuid);
    shown.touch = hasTabs ? createTouches(store) : undefined;
    shown.store = store;
  });
  return hasTabs ? <Screens /> : null;
}

export async function open(): Promise<void> {
  // Has to be finished before drawing, since the provider needs the store.
  const store = await startApp({ takeOver: false });
  // Anything but an object means that there is no store to draw with; the value itself goes into
  // the message.
  if (typeof store !== 'object') throw new Error(`The app didn't start: ${store}`);
  draw(
    <Provider store={store}>
      <AppStateProvider trackScreen={() => {}}>
        <NetInfoProvider>
          <AppData />
          <UnseenWork />
          <PublicationPreviewLoader />
          <App />
        </NetInfoProvider>
      </AppStateProvider>
    </Provider>,
  );
}
