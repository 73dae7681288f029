import { checkUser } from '@/account/checkUser';
import { doLogout } from '@/account/doLogout';
import { answerAllowDownload, type MobileDataAnswer } from '@/download/answerAllowDownload';
import { refreshEdition } from '@/grid/refreshEdition';
import { getBottomList } from '@/settings/order/getBottomList';
import { chooseMainEdition } from '@/store/chooseMainEdition';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setBottomLineConfig } from '@/store/slices/settingsReducer';
import type { AppStore } from '@/store/types';

/** What readers can do on the tabs and in their dialogs, told to the store as those screens do. */
export const createTouches = ({ getState, dispatch }: AppStore) => ({
  chooseEdition(title: string): boolean {
    const edition = getState().paperConfig.editions.find((one) => one.title?.startsWith(title));
    if (edition) dispatch(chooseMainEdition(edition));
    return edition !== undefined;
  },

  /** The calendar offers the days that the list has. */
  chooseDay(day: string): boolean {
    const { paperData, settingsReducer } = getState();
    const issues = paperData.editions.publicationList?.find(({ pubday }) => pubday === day)?.edition;
    const isOffered = issues?.some(({ id }) => id === settingsReducer.mainEdition?.name) === true;
    if (isOffered) dispatch(setPublicationDay(day, true));
    return isOffered;
  },

  allowMobileData(answer: MobileDataAnswer): void {
    if (getState().session.showAllowDownload) dispatch(answerAllowDownload(answer));
  },

  pull: () => dispatch(refreshEdition()),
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
