import { selectConfig } from '@/config/accessors/configValue';
import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';
import type { RootState } from '@/store/types';
import { chooseStartTab, chooseTabs } from './chooseTabs';
import { tabRouteName } from './tabRouteName';

/** The tab that the app opens with, where the issue of the day is on show. */
export function selectStartTab(state: RootState): TabConfig | undefined {
  const { bottomLineConfig, startTabItem, applicationData } = state.settingsReducer;
  // How many tabs the bar has room for makes no difference here.
  const device = { type: applicationData?.detectDeviceType, width: 0, height: 0 };
  const { shown, more } = chooseTabs(selectConfig(state, 'tabbar') ?? {}, bottomLineConfig, device);
  const tabs = [...shown, ...more];
  const name = chooseStartTab(tabs, startTabItem);
  return tabs.find((tab) => tabRouteName(tab) === name);
}
