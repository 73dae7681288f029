/*
 * Follows a link in two steps: the address is read and matched to a target, then `open` starts
 * what belongs to that kind. Some kinds move the navigation at once, others leave a wish in the
 * session state or start a sign-on. The boolean tells the caller whether the link is done with,
 * not whether a screen has opened. Nothing is dispatched before a false, so the same address can
 * be handed in again later.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { getIsSubscriber } from '@/account/loggedIn';
import { receiveSignOn } from '@/account/signOn';
import { toBookmarkRecord } from '@/article/bookmarks/bookmarkRecord';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { openRoute } from '@/navigation/openRoute';
import { openHomeTab, openTab } from '@/navigation/openTab';
import { readLink } from '@/navigation/readLink';
import { selectTabPaths } from '@/navigation/selectTabs';
import { findNamedEdition } from '@/publications/links/readingLink';
import { chooseMainEdition } from '@/store/chooseMainEdition';
import { setReadingDeepLink, setRedirectUrl } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { trackScreen } from '@/tracking/trackScreen';
import { findLinkTarget, type LinkTarget } from './findLinkTarget';
import { waitForSupplement } from './waitForSupplement';

const log = applog.extend('deeplink');

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch'>;

/** Sends the reader where a link into the app leads. False while what it needs isn't there yet. */
export const handleDeepUrl =
  (address: string, navigation: Navigation): AppThunk<boolean> =>
  (dispatch, getState) => {
    const link = readLink(address);
    const target = link && findLinkTarget(link, selectTabPaths(getState()));
    // True here too, so that a caller doesn't keep a link that matches nothing.
    if (!link || !target) return true;
    // No name can be found in an empty list. Once there are editions, a miss in `chooseEdition`
    // means that the name is unknown.
    if (target.kind === 'edition' && getState().paperConfig.editions.length === 0) return false;
    // The code of a sign-on is as good as a password.
    if (target.kind !== 'signOn') {
      // Only the path is recorded; the query, such as the url of a login link, stays out.
      const screenName = link.path.join('/');
      addBreadcrumb('deeplink', screenName);
      void dispatch(trackScreen('deeplink', screenName));
    }
    dispatch(open(target, navigation));
    return true;
  };

/**
 * A target with missing parts ends in a log entry here, and `handleDeepUrl` still returns true.
 */
const open =
  (target: LinkTarget, navigation: Navigation): AppThunk =>
  (dispatch) => {
    switch (target.kind) {
      case 'signOn':
        return void dispatch(receiveSignOn(target.code, target.state));
      case 'login':
        return dispatch(openAfterLogin(target.redirectUrl, navigation));
      case 'day':
        return void dispatch(setReadingDeepLink({ publicationDay: target.day }));
      case 'edition':
        return dispatch(chooseEdition(target, navigation));
      case 'supplement':
        // The parts of a link are decoded already, so %20 is left only in a title that was encoded
        // twice: Reise%2520Meer arrives as Reise%20Meer and becomes "Reise Meer".
        if (!target.title || !target.day) log.warn('cannot set supplement deep link, missing parameters.');
        else dispatch(waitForSupplement(target.title.replaceAll('%20', ' '), target.day));
        return;
      case 'onlineArticle':
        if (!target.uuid) return log.error('cannot open article deeplink, missing parameters.');
        return openRoute(navigation, 'ArticleScreen', {
          uuid: target.uuid,
          channel: 'Online',
          title: '',
          isEpaperArticle: false,
          headerTitle: locale('global.push'),
        });
      case 'article':
        return dispatch(openArticle(target.uuid, navigation));
      case 'reading': {
        const { publicationDay, edition } = target;
        return void dispatch(setReadingDeepLink({ publicationDay, edition }));
      }
      case 'kit':
        return openRoute(navigation, 'KitPage');
      case 'tab':
        return openTab(navigation, target.path);
    }
  };

/** Of a bookmark there is a copy, which also stays when its edition goes. */
const openArticle =
  (uuid: string, navigation: Navigation): AppThunk =>
  (_dispatch, getState) => {
    const bookmark = getState().bookmarks.bookmarkList.find((entry) => entry.uuid === uuid);
    // Without a bookmark the screen is given nothing but the uuid.
    if (!bookmark) return openRoute(navigation, 'ArticleScreen', { uuid });
    const { channel, pubday, title } = bookmark;
    const articleList = [toBookmarkRecord(bookmark)];
    openRoute(navigation, 'ArticleScreen', {
      uuid,
      channel,
      pubday,
      title,
      articleList,
      caller: { name: 'bookmarks' },
    });
  };

/** The site may have forgotten a reader whom the app still knows. */
const openAfterLogin =
  (redirectUrl: string | undefined, navigation: Navigation): AppThunk =>
  (dispatch, getState) => {
    // A known reader with an address to return to skips the login screen. Without an address it
    // opens even for a known reader.
    if (redirectUrl && getIsSubscriber(getState().loginReducer)) dispatch(setRedirectUrl(redirectUrl));
    else openRoute(navigation, 'LoginScreen', { redirectUrl });
  };

const chooseEdition =
  ({ edition: name, day }: { edition: string; day?: string }, navigation: Navigation): AppThunk =>
  (dispatch, getState) => {
    const edition = findNamedEdition(getState().paperConfig.editions, name);
    if (!edition) return log.warn(`there is no edition ${name}`);
    // With /edition-pubday/nord/2027-01-01 nord becomes the main edition, the day goes into the
    // session and the home tab opens; /edition/nord sets no day.
    dispatch(chooseMainEdition(edition));
    if (day) dispatch(setReadingDeepLink({ publicationDay: day }));
    dispatch(openHomeTab(navigation));
  };
