import type { TabbarConfig, TabConfig } from '@/config/formats/remoteConfig/tabbar';
import { firstOfEach } from '@/foundation/firstOfEach';
import { tabRouteName } from '@/navigation/tabRouteName';
import type { TabEntry } from '@/store/slices/settingsReducer';

export type TabDevice = { type: string | undefined; width: number; height: number };

/** The tabs with a button in the bar, and those that the "more" tab lists. */
export type ChosenTabs = { shown: TabConfig[]; more: TabConfig[] };

const NARROWEST_ITEM = 40;
const DEFAULT_LIMIT = 3;

function limitOf({ devicelimit, itemWidth }: TabbarConfig, { type, width, height }: TabDevice): number {
  const limit = type === 'tablet' ? devicelimit?.tablet : devicelimit?.smartphone;
  if (limit) return limit;
  return itemWidth && itemWidth > NARROWEST_ITEM ? Math.floor(Math.min(width, height) / itemWidth) : DEFAULT_LIMIT;
}

const isMore = ({ contentType }: TabConfig) => contentType === 'more';

/** The reader's choice and order, and then what the publisher has added or renamed since. */
function followChoice(tabs: TabConfig[], choice: TabEntry[]): TabConfig[] {
  const chosen = choice
    .filter(({ visible }) => visible)
    .flatMap(({ name }) => tabs.find((tab) => tab.name === name) ?? []);
  return [...chosen, ...tabs.filter((tab) => !choice.some(({ name }) => name === tab.name))];
}

const isAllowed = ({ allowSmartphone, allowTablet }: TabConfig, deviceType: string | undefined): boolean =>
  !(deviceType === 'phone' && allowSmartphone === false) && !(deviceType === 'tablet' && allowTablet === false);

/** The tabs of a bar within a tab, which has no place for others of its kind. */
export const chooseInnerTabs = (tabs: readonly TabConfig[], deviceType: string | undefined): TabConfig[] =>
  firstOfEach(tabs, tabRouteName).filter(
    (tab) => tab.contentType !== 'topbar' && tab.contentType !== 'more' && isAllowed(tab, deviceType),
  );

export function chooseTabs(tabbar: TabbarConfig, choice: TabEntry[] | undefined, device: TabDevice): ChosenTabs {
  const hasButton = (tab: TabConfig) => !isMore(tab) && isAllowed(tab, device.type);
  const configured = tabbar.tabs ?? [];
  const chosen = followChoice(configured, choice ?? []);
  // A reader whose choice leaves nothing on this device would have no way back.
  const visible = firstOfEach(chosen.some(hasButton) ? chosen : configured, tabRouteName);
  const moreTab = visible.find(isMore);
  const tabs = visible.filter(hasButton);
  if (device.type !== 'phone' && device.type !== 'tablet') return { shown: tabs, more: [] };
  const limit = limitOf(tabbar, device);
  // A "more" tab for a single further one would take the same place.
  if (tabs.length - limit <= 1) return { shown: tabs, more: [] };
  return { shown: [...tabs.slice(0, limit), ...(moreTab ? [moreTab] : [])], more: tabs.slice(limit) };
}

/** Where the app opens: the reader's start tab, else the publisher's, else the first. */
export function chooseStartTab(tabs: TabConfig[], startTabItem: string | undefined): string | undefined {
  const chosen = startTabItem
    ? tabs.find(({ urlPath }) => urlPath === startTabItem)
    : tabs.find((tab) => tab.default === true);
  const tab = chosen ?? tabs[0];
  return tab && tabRouteName(tab);
}
