/*
 * Carries out the press on a checked link, with one branch for each kind of target. Web addresses
 * and screens are opened by navigation or by the system, the edition and calendar kinds set a flag
 * in the session, and a page leads into the issue on show. The caller passes what the link itself
 * doesn't know: the navigation, the reader's goto and the page found by the query.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Linking } from 'react-native';
import { handleAccessDenied } from '@/account/handleAccessDenied';
import { mayOpenRoute } from '@/account/routeAccess';
import { createSignOnUrl } from '@/account/signOn';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import type { LinkConfig } from '@/config/formats/cells/linkCell';
import { applog } from '@/foundation/log/applog';
import type { GotoRoute } from '@/foundation/records/account';
import { locale } from '@/foundation/texts/locale';
import { openRoute } from '@/navigation/openRoute';
import type { JumpTarget } from '@/navigation/routes';
import { setShowCalendar, setShowCalendarRange, setShowEditionSelection } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import type { CheckedLink } from './checkLinks';

const log = applog.extend('links');

type Navigation = NavigationProp<ParamListBase>;
type Way = {
  navigation: Navigation;
  /** Where the grid screen's reader was on the way to. */
  goto?: GotoRoute;
  /** The page that the link's query has found. */
  page?: JumpTarget;
};

const openPage =
  (url: string, link: LinkConfig, { navigation, goto }: Way): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A sign-on address is rebuilt before it is opened and takes the goto along; other addresses
    // are used as configured.
    const isSignOn = url.includes('code_challenge');
    const address = isSignOn ? await dispatch(createSignOnUrl(url, { goto })) : url;
    if (link.openExternal) {
      // A failure is logged and goes no further, so the press still ends normally.
      await Linking.openURL(address).catch((error: unknown) => log.warn('link not opened: ', error));
      return;
    }
    const title = isSignOn ? locale('global.login') : link.title || link.webTitle || '';
    openRoute(navigation, 'WebViewScreen', { url: address, title, sharingAllowed: link.sharingAllowed });
  };

/** Opens the issue on show at a page, or the login for those who may not read it. */
const openIssue =
  ({ navigation, page }: Way): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Read at the moment of the press, whereas the page was found earlier, when the link was
    // rendered.
    const state = getState();
    const edition = selectCurrentEdition(state);
    // Without an issue or a found page the press does nothing.
    if (!edition || page === undefined) return;
    const configEdition = getConfigEdition(state.paperConfig.editions, edition.name);
    const { publicationDay: pubday, uuid: editionId } = edition;
    // The order matters: fields of the page replace those of the same name above it, and date
    // comes last so that it is the time of this press.
    const params = {
      pubday,
      editionId,
      paper: configEdition?.paper,
      configEdition,
      ...page,
      date: Date.now(),
    };
    // One route serves both the access check and the refusal, so handleAccessDenied learns exactly
    // what the reader wanted to open.
    const route = { name: 'PDFViewScreen', params };
    if (mayOpenRoute(state, route)) openRoute(navigation, route.name, params);
    else await dispatch(handleAccessDenied(navigation, route));
  };

/** What a press on a link does. */
export const followLink =
  ({ link, target }: CheckedLink, way: Way): AppThunk<Promise<void>> =>
  async (dispatch) => {
    switch (target.kind) {
      case 'web':
        return dispatch(openPage(target.url, link, way));
      case 'screen':
        return openRoute(way.navigation, target.name, way.goto && { goto: way.goto });
      case 'editions':
        // The void drops what dispatch returns, as the thunk promises no value.
        return void dispatch(setShowEditionSelection(true));
      case 'calendar':
        return void dispatch(setShowCalendar(true));
      case 'calendarRange':
        return void dispatch(setShowCalendarRange(true));
      case 'page':
        return dispatch(openIssue(way));
    }
  };
