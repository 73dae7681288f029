import type { TabbarConfig } from '@/config/formats/remoteConfig/tabbar';
import { chooseTabs, type TabDevice } from '@/navigation/chooseTabs';
import type { TabEntry } from '@/store/slices/settingsReducer';

/**
 * The tabs as the reader can arrange them: theirs first, then those that the publisher has added since. The "more" tab is
 * among them only while some tabs have no button of their own.
 */
export function getBottomList(tabbar: TabbarConfig, stored: TabEntry[] | undefined, device: TabDevice): TabEntry[] {
  const isMoreNeeded = chooseTabs(tabbar, stored, device).more.length > 0;
  const tabs = (tabbar.tabs ?? []).filter(({ contentType }) => isMoreNeeded || contentType !== 'more');
  const kept = (stored ?? []).filter(({ name }) => tabs.some((tab) => tab.name === name));
  const added = tabs.flatMap(({ name, forced = false }) =>
    !name || kept.some((entry) => entry.name === name) ? [] : [{ name, visible: true, forced }],
  );
  return [...kept, ...added];
}
