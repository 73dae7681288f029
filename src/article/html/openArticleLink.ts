/*
 * Decides where a tapped link leads: to a page of an issue, to the web view in the app, or to the
 * system. Page links are recognised by their attributes before the address is looked at; the
 * others are sorted by `readArticleLink`. What a page link does depends further on whether the
 * article belongs to the issue that was passed in.
 */
import { Linking } from 'react-native';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { applog } from '@/foundation/log/applog';
import type { ArticleRef } from '@/foundation/records/article';
import type { EditionInfo } from '@/foundation/records/edition';
import { removeSpecificScreens } from '@/navigation/removeSpecificScreens';
import type { AppNavigation } from '@/navigation/routes';
import { setReadingDeepLink } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { LINK_ACTION, type Link } from './htmlBlocks';
import { readArticleLink } from './readArticleLink';

const log = applog.extend('ArticleViewContent');

/**
 * A failure is logged and not thrown, so the caller may leave the promise unawaited.
 */
async function openWithSystem(url: string): Promise<void> {
  try {
    await Linking.openURL(url);
    log.info(`successfully called url ${url}.`);
  } catch (error) {
    log.warn(`error calling url ${url}: ${JSON.stringify(error)}`);
  }
}

/** Leads from the article to a page of its issue, which is mostly the one that is read. */
const gotoPage =
  (article: ArticleRef, editionInfo: EditionInfo | undefined, page: string, navigation: AppNavigation): AppThunk =>
  (dispatch, getState) => {
    const { edition } = article;
    // Ten characters hold a day written as YYYY-MM-DD and drop a time behind it.
    const publicationDay = article.pubday?.slice(0, 10);
    const { paperConfig, paperData } = getState();
    const own = getEditionInfo(paperData.editions.publicationList, edition, publicationDay);
    // One that no list has is bound into the issue that is open.
    if (!editionInfo || (own && own.uuid !== editionInfo.uuid)) {
      // The page lies in another issue than the one passed in, or none was passed. It is left in
      // the store as a deep link, and no screen is changed here.
      if (edition && publicationDay) dispatch(setReadingDeepLink({ publicationDay, edition, page }));
      else log.warn(`no edition to open page ${page} of`);
      return;
    }
    const configEdition = getConfigEdition(paperConfig.editions, editionInfo.name);
    // The article screen and a page view already open are named for removal together with the
    // goal, which is itself a page view.
    removeSpecificScreens({
      screensToRemove: ['ArticleScreen', 'PDFViewScreen'],
      navigation,
      goto: {
        name: 'PDFViewScreen',
        params: {
          pubday: editionInfo.publicationDay,
          paper: configEdition?.paper,
          editionId: editionInfo.uuid,
          configEdition,
          jumpToPage: page,
        },
      },
    });
  };

/** Follows a link in an article. */
export const openArticleLink =
  (link: Link, article: ArticleRef, editionInfo: EditionInfo | undefined, navigation: AppNavigation): AppThunk =>
  (dispatch) => {
    const { href = '' } = link;
    log.info(`open Link: ${JSON.stringify(href)}`);
    const page = link[`${LINK_ACTION}-args`];
    // A page action that names no page falls through and is treated by its address.
    if (link[LINK_ACTION] === 'gotoPage' && page !== undefined)
      return dispatch(gotoPage(article, editionInfo, page, navigation));
    // A refused address gives no target, and the tap then does nothing.
    const target = readArticleLink(href);
    if (target?.kind === 'page') {
      navigation.navigate('WebViewScreen', { title: '', url: target.url, sharingAllowed: true });
    } else if (target) {
      void openWithSystem(target.url);
    }
  };
