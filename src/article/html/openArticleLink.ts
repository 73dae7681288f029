import { Linking } from 'react-native';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { applog } from '@/foundation/log/applog';
import type { EditionInfo } from '@/foundation/records/edition';
import { removeSpecificScreens } from '@/navigation/removeSpecificScreens';
import type { AppNavigation } from '@/navigation/routes';
import type { AppThunk } from '@/store/types';
import { LINK_ACTION, type Link } from './htmlBlocks';
import { readArticleLink } from './readArticleLink';

const log = applog.extend('ArticleViewContent');

async function openWithSystem(url: string): Promise<void> {
  try {
    await Linking.openURL(url);
    log.info(`successfully called url ${url}.`);
  } catch (error) {
    log.warn(`error calling url ${url}: ${JSON.stringify(error)}`);
  }
}

/** Leaves the article for a page of its edition. */
const gotoPage =
  (editionInfo: EditionInfo | undefined, page: string, navigation: AppNavigation): AppThunk =>
  (_dispatch, getState) => {
    if (!editionInfo) return log.warn(`no edition to open page ${page} of`);
    const configEdition = getConfigEdition(getState().paperConfig.editions, editionInfo.name);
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
  (link: Link, editionInfo: EditionInfo | undefined, navigation: AppNavigation): AppThunk =>
  (dispatch) => {
    const { href = '' } = link;
    log.info(`open Link: ${JSON.stringify(href)}`);
    const page = link[`${LINK_ACTION}-args`];
    if (link[LINK_ACTION] === 'gotoPage' && page !== undefined)
      return dispatch(gotoPage(editionInfo, page, navigation));
    const target = readArticleLink(href);
    if (target?.kind === 'page') {
      navigation.navigate('WebViewScreen', { title: '', url: target.url, sharingAllowed: true });
    } else if (target) {
      void openWithSystem(target.url);
    }
  };
