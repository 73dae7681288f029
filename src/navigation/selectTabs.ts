import { selectConfig } from '@/config/accessors/configValue';
import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';
import type { RootState } from '@/store/types';
import { chooseInnerTabs, chooseStartTab, chooseTabs } from './chooseTabs';
import { tabRouteName } from './tabRouteName';

/** The tabs that this reader has on this device, be it behind "more". */
function selectTabs(state: RootState): TabConfig[] {
  const { bottomLineConfig, applicationData } = state.settingsReducer;
  // How many of them the bar has room for makes no difference here.
  const device = { type: applicationData?.detectDeviceType, width: 0, height: 0 };
  const { shown, more } = chooseTabs(selectConfig(state, 'tabbar') ?? {}, bottomLineConfig, device);
  return [...shown, ...more];
}

function selectTabToStartWith(state: RootState, chosen: string | undefined): TabConfig | undefined {
  const tabs = selectTabs(state);
  const name = chooseStartTab(tabs, chosen);
  return tabs.find((tab) => tabRouteName(tab) === name);
}

/** The tab that the app opens with. */
export const selectStartTab = (state: RootState) => selectTabToStartWith(state, state.settingsReducer.startTabItem);

/** The publisher's start tab, where the issue of the day is on show. The reader may begin with another. */
export const selectHomeTab = (state: RootState) => selectTabToStartWith(state, undefined);

/** The ways to all tabs, those inside a tab's own bar included. */
export const selectTabPaths = (state: RootState): string[][] =>
  selectTabs(state).flatMap((tab) => {
    const tabs = tab.contentType === 'topbar' ? (tab.tabbar?.tabs ?? []) : [];
    const inner = chooseInnerTabs(tabs, state.settingsReducer.applicationData?.detectDeviceType);
    const name = tabRouteName(tab);
    return [[name], ...inner.map((innerTab) => [name, tabRouteName(innerTab)])];
  });
