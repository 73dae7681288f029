import type { TabbarConfig } from '@/config/formats/remoteConfig/tabbar';

/** The route of a tab, which is also the path of links to it. */
export const tabRouteName = ({ urlPath, name }: { urlPath?: string; name?: string }): string => urlPath || name || '';

/** The ways to all tabs, those inside a tab's own bar included. */
export function tabPaths(tabbar: TabbarConfig | undefined): string[][] {
  return (tabbar?.tabs ?? []).flatMap((tab) => {
    const inner = tab.contentType === 'topbar' ? (tab.tabbar?.tabs ?? []) : [];
    const name = tabRouteName(tab);
    return [[name], ...inner.map((innerTab) => [name, tabRouteName(innerTab)])];
  });
}
