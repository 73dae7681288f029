import type { ServerTraits } from '@/backends/serverTraits';
import type { AppStateName } from '@/platform/appState/types';
import { calendarToExtend } from '@/store/slices/paperData';
import type { RootState } from '@/store/types';

/** Whether the main edition has no issue in the list, or only in that of an earlier run. */
export function isIssueListMissing({ paperData, settingsReducer: { mainEdition } }: RootState): boolean {
  const { publicationList = [] } = calendarToExtend(paperData);
  return !publicationList.some(({ edition }) => !mainEdition || edition?.some(({ id }) => id === mainEdition.name));
}

type ListMoment = {
  server: ServerTraits;
  /** Empty until it is made; nothing where the server wants none. */
  token: string | undefined;
  mainEdition: string | undefined;
};

export const canAskForList = ({ server, token, mainEdition }: ListMoment): boolean =>
  token !== '' && (!server.listsOneEdition || mainEdition !== undefined);

type LoadMoment = ListMoment & {
  loadEditions: boolean;
  editionsIsLoading: boolean;
  appState: AppStateName | undefined;
  isOnline: boolean | null | undefined;
  isConfigBusy: boolean;
  /** Of the first paper. */
  title: string | undefined;
  /** Empty is a ticket too. */
  plakorticket: string | undefined;
};

/** Whether the list that somebody asked for can be loaded now. Without a network the wish stays. */
export const isListLoadDue = (moment: LoadMoment): boolean =>
  moment.loadEditions &&
  !moment.editionsIsLoading &&
  moment.appState === 'active' &&
  moment.isOnline === true &&
  !moment.isConfigBusy &&
  Boolean(moment.title) &&
  (!moment.server.needsTicket || moment.plakorticket !== undefined) &&
  canAskForList(moment);
