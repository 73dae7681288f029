import type { ServerTraits } from '@/backends/serverTraits';
import type { AppStateName } from '@/platform/appState/types';
import { calendarToExtend } from '@/store/slices/paperData';
import type { RootState } from '@/store/types';

/** Whether the list of issue days is missing or that of an earlier run. */
export const isIssueListEmpty = ({ paperData }: RootState): boolean =>
  !calendarToExtend(paperData).publicationList?.length;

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
