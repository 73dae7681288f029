/*
 * Describes one kind of e-paper server to the rest of the app: its traits and the functions that
 * load configuration, issue days, page lists, searches and articles. Lists of days and articles
 * are both fetched as XML with the current request settings, and a refused ticket starts the
 * request for a new one. They differ in failure: a list comes back empty and marked as incomplete,
 * an article throws.
 */
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchFile } from '@/files/cachedFetch/fetchFile';
import type { AppThunk } from '@/store/types';
import type { Backend, LoadedIssueDays } from '../backend';
import { later } from '../later';
import type { PageListRequest } from '../pageList/runPageListStep';
import { renewTicket } from '../renewTicket';
import { commonTraits } from '../serverTraits';
import { articleXmlOptions, getArticleObjectFromXml } from './article';
import { readEditionList } from './editionList';
import { buildZarnEditionsUrl, buildZarnEditionsUrlWithTitle } from './editionsUrl';
import { loadZarnEditionData } from './loadZarnEditionData';
import { loadZarnPaperConfig } from './loadZarnPaperConfig';
import { supplements } from './supplements';

const loadList =
  (url: string | undefined): AppThunk<Promise<LoadedIssueDays>> =>
  async (dispatch, getState) => {
    // Being incomplete is what tells a failed or impossible request from a server that has no
    // issues to list.
    const nothing = { publicationList: [], isComplete: false };
    if (!url) return nothing;
    // The address counts back from today: tomorrow it means other days, so the answer must not be kept.
    const result = await fetchFile(url, {
      ...selectRequestSettings(getState()),
      type: 'xml',
      // The renewal is only started, not awaited. This request still ends with the result it got.
      onInvalidTicket: () => void dispatch(renewTicket()),
    });
    return result.status === 'failed'
      ? nothing
      : { publicationList: readEditionList(result.content), isComplete: true };
  };

/** The maker's own e-paper server. */
export const zarn: Backend = {
  traits: {
    ...commonTraits,
    needsTicket: true,
    listsBackFromToday: true,
    pages: 'inTurn',
    hasCoverPaths: true,
    drawsPages: true,
  },
  loadPaperConfig: loadZarnPaperConfig,
  loadEditionData: loadZarnEditionData,
  needsPagesUrl: true,
  supplements,
  readInterstitials: later(() => import('./readInterstitials').then((file) => file.readInterstitials)),

  // Both ends are counted in days back from today, so the newer end is the smaller number. With 31
  // and 61 the address is built from 31 and a count of 30, and asks for the days 31 to 61.
  loadIssueDays: (editions, newest, oldest) => async (dispatch, getState) => {
    // The server lists one paper at a time, with all of its editions.
    const papers = new Set(editions.map(({ paper }) => paper));
    const urls = [...papers].map((paper) =>
      buildZarnEditionsUrlWithTitle(getState(), paper, undefined, newest, oldest - newest),
    );
    // A failed list counts as an answer, so the other papers' days are kept and only the whole is
    // marked as incomplete. Without any editions nothing is asked, and the empty list counts as
    // complete.
    const answers = await Promise.all(urls.map((url) => dispatch(loadList(url))));
    return {
      publicationList: answers.flatMap(({ publicationList }) => publicationList),
      isComplete: answers.every(({ isComplete }) => isComplete),
    };
  },

  // No paper is named here, so a single request covers what the general address lists.
  loadAllIssueDays: (newest, oldest) => async (dispatch, getState) =>
    dispatch(loadList(buildZarnEditionsUrl(getState(), undefined, newest, oldest - newest))),

  fetchPageList: later(async () => {
    // The module is imported only when a page list is wanted, and the request's fields are then
    // handed over by position.
    const { fetchZarnPageList } = await import('./fetchZarnPageList');
    return (request: PageListRequest, pagesUrl: string) =>
      fetchZarnPageList(
        request.pubday,
        request.edition,
        pagesUrl,
        request.usePdf,
        request.signal,
        request.online,
        request.setReadingEditionData,
        request.paper,
      );
  }),

  loadSearch: () => import('./search').then(({ search }) => search),

  // The reference serves twice: its uuid names the article, and its other fields fill in what the
  // XML leaves out. Without an address the result is undefined, which is not a failure.
  fetchArticle:
    ({ url, reference }) =>
    async (dispatch, getState) => {
      if (!url) return undefined;
      const result = await fetchFile(url, {
        ...selectRequestSettings(getState()),
        type: 'xml',
        xmlOptions: articleXmlOptions,
        onInvalidTicket: () => void dispatch(renewTicket()),
      });
      if (result.status === 'failed') throw result.cause;
      return { article: getArticleObjectFromXml(result.content, reference.uuid, reference) };
    },
};
