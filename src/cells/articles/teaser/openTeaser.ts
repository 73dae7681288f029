/*
 * Turns a tap on a teaser into a navigation. The thunk builds the parameters of the article screen
 * from the node and its list, then checks the account in the store against the edition in
 * question. With access it navigates at once; without it the same target, with its edition and day
 * filled in, goes to handleAccessDenied.
 */
import { checkAccessForEdition } from '@/account/checkAccessForEdition';
import { handleAccessDenied } from '@/account/handleAccessDenied';
import { getArticleList } from '@/backends/articles/getArticleList';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { applog } from '@/foundation/log/applog';
import type { AppNavigation, ArticleParams } from '@/navigation/routes';
import type { AppThunk } from '@/store/types';
import type { DynArticleNode } from '../articleDocument';
import { teaserDay } from './teaserDay';

const log = applog.extend('GridArticle');

export type TeaserAccess = {
  /** Name of the edition whose readers may open the articles; the main edition when absent. */
  editionAccess?: string;
  accessWithAnyEdition?: boolean;
};

type Teaser = TeaserAccess & { node: DynArticleNode; nodes: DynArticleNode[] | undefined; pagename: string };

/** Opens the article of a teaser with the others of its list beside it, or the way to get access. */
export const openTeaser =
  (teaser: Teaser, navigation: AppNavigation): AppThunk =>
  (dispatch, getState) => {
    const { node, nodes, editionAccess, accessWithAnyEdition, pagename } = teaser;
    const { attribute, publication, Title: title } = node.channel;
    const uuid = node.attribute?.xmdId ?? '';
    log.info(`openArticleRequest ${uuid}`);
    const { loginReducer, paperConfig, settingsReducer } = getState();
    const params: ArticleParams = {
      articleList: getArticleList(nodes),
      uuid,
      channel: attribute.name,
      pubday: publication,
      title,
      editionAccess,
      isEpaperArticle: false,
      caller: { name: 'dyn' },
      doRoundPaging: true,
      pagename,
    };
    // An edition that the configuration doesn't know is passed on as its bare name, so this is an
    // object or a string. Without editionAccess the main edition counts.
    const edition = editionAccess
      ? (getConfigEdition(paperConfig.editions, editionAccess) ?? editionAccess)
      : settingsReducer.mainEdition;
    // The check works with a plain day: "2026-05-14T08:00:00" counts as "2026-05-14", and an
    // article without a date as one of today.
    const hasAccess = checkAccessForEdition(
      loginReducer.purchaselist,
      edition,
      teaserDay(publication),
      paperConfig.freeeditions,
      accessWithAnyEdition,
    );
    if (hasAccess) {
      log.info(`open article with id ${uuid} ${title}`);
      navigation.navigate('ArticleScreen', params);
      return;
    }
    // The login must not open what the account doesn't.
    const name = typeof edition === 'string' ? edition : edition?.name;
    // The edition that was just checked replaces editionAccess, so the main edition is named here
    // even when the teaser named none.
    const goto = { name: 'ArticleScreen', params: { ...params, editionAccess: name, pubday: teaserDay(publication) } };
    void dispatch(handleAccessDenied(navigation, goto));
  };
