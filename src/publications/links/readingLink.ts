import { isPreviewMode } from '@/account/previewMode';
import { mayOpenRoute } from '@/account/routeAccess';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { selectConfig } from '@/config/accessors/configValue';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { ReadingLink } from '@/store/slices/session';
import type { RootState } from '@/store/types';
import { mayOpen } from '../press/pressRules';
import { readerRoute } from '../press/readerRoute';

export type ReadingMoment = {
  isReachable: boolean | null | undefined;
  /** The link's day was asked for because the list lacked it. */
  wasAsked: boolean;
  /** The servers have had their time to answer. */
  isLate: boolean;
  /** The link has put its day on show. */
  wasShown: boolean;
};

export type ReadingStep = 'wait' | 'load day' | 'unavailable' | 'offline' | 'show day' | 'open' | 'deny' | 'forget';

/** Links name editions as publishers do, and as the app does. */
export const findNamedEdition = (editions: readonly EditionDefinition[], name: string | undefined) =>
  getConfigEdition(editions, name) ?? editions.find(({ authname }) => authname !== undefined && authname === name);

/** The edition that a link names, and the way to it once its issue is known. */
export function findLinkedEdition(state: RootState, { publicationDay, edition, page }: ReadingLink) {
  const { paperConfig, paperData, settingsReducer } = state;
  const definition = findNamedEdition(paperConfig.editions, edition ?? settingsReducer.mainEdition?.name);
  const issue = getEditionInfo(paperData.editions.publicationList, definition?.name, publicationDay);
  return { definition, issue, route: issue && readerRoute(issue, definition, publicationDay, page) };
}

const isAccountSettled = ({ loginReducer }: RootState) =>
  !loginReducer.isLoading &&
  !loginReducer.checkPurchaseLoading &&
  (loginReducer.isloggedin || loginReducer.noAuthData !== undefined);

const isListSettled = ({ paperData, session }: RootState) =>
  paperData.editions.publicationList !== undefined && !session.isEditionsLoading;

function findMissing(state: RootState, definition: EditionDefinition | undefined, moment: ReadingMoment): ReadingStep {
  if (state.paperConfig.editions.length === 0) return 'wait';
  if (!definition || moment.wasAsked) return 'unavailable';
  if (moment.isReachable === false) return 'offline';
  return moment.isReachable && (isListSettled(state) || moment.isLate) ? 'load day' : 'wait';
}

/**
 * What is next for a link to an edition. It passes the same test as a press on the edition's cover. A link to a day waits
 * for access without a word, as long as the day stays on show.
 */
export function chooseReadingStep(state: RootState, link: ReadingLink, moment: ReadingMoment): ReadingStep {
  const { definition, issue, route } = findLinkedEdition(state, link);
  // The main edition is chosen as soon as there are editions.
  if (!link.edition && !definition) return 'wait';
  if (!issue || !route) return findMissing(state, definition, moment);
  const access = mayOpenRoute(state, route);
  if (!link.edition) {
    const isOnShow = state.session.publicationDay === link.publicationDay;
    if (isOnShow && access) return 'open';
    // Also when it is on show already: a day that comes after it must not give way to the link any more.
    if (!moment.wasShown) return 'show day';
    return isOnShow ? 'wait' : 'forget';
  }
  const isAllowed = mayOpen({
    access,
    isPreviewMode: isPreviewMode(issue, access, selectConfig(state, 'previewOptions')),
    hasPreviewBanner: Boolean(selectConfig(state, 'epaper.banner.preview')),
    isForced: false,
  });
  if (isAllowed) return 'open';
  return isAccountSettled(state) || moment.isLate || moment.isReachable === false ? 'deny' : 'wait';
}
