import { checkUser } from '@/account/checkUser';
import { doLogout } from '@/account/doLogout';
import { toggleSectionArticle } from '@/article/bookmarks/toggleSectionArticle';
import type { SectionArticleRow } from '@/article/sections/sectionGroup';
import { getBottomList } from '@/settings/order/getBottomList';
import { setBottomLineConfig } from '@/store/slices/settingsReducer';
import type { AppStore } from '@/store/types';

/** What readers do on screens that the walks don't draw, told to the store as those do. */
export const createTouches = ({ getState, dispatch }: AppStore) => ({
  bookmark: (article: SectionArticleRow) => void dispatch(toggleSectionArticle(article)),
  /** The answers come while time goes by. */
  logIn(name: string, password: string): boolean {
    void dispatch(checkUser(name, password));
    return true;
  },
  logOut(): boolean {
    void dispatch(doLogout());
    return true;
  },

  /** The settings leave the last tab in the bar. */
  switchTab(place: number): void {
    const { config, settingsReducer } = getState();
    const device = { type: settingsReducer.applicationData?.detectDeviceType, width: 412, height: 915 };
    const list = getBottomList(config.data?.tabbar ?? {}, settingsReducer.bottomLineConfig, device);
    const next = list.map((tab, index) => (index === place % list.length ? { ...tab, visible: !tab.visible } : tab));
    if (next.some(({ visible }) => visible)) dispatch(setBottomLineConfig(next));
  },
});
