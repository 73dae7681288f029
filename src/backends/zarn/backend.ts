import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchFile } from '@/files/cachedFetch/fetchFile';
import type { Backend } from '../backend';
import { renewTicket } from '../renewTicket';
import { articleXmlOptions, getArticleObjectFromXml } from './article';
import { readEditionList } from './editionList';
import { buildZarnEditionsUrlWithTitle } from './editionsUrl';
import { fetchZarnPageList } from './fetchZarnPageList';
import { loadZarnEditionData } from './loadZarnEditionData';

/** The maker's own e-paper server. */
export const zarn: Backend = {
  loadEditionData: loadZarnEditionData,
  needsPagesUrl: true,

  loadIssueDays: (editions, newest, oldest) => async (dispatch, getState) => {
    const url = buildZarnEditionsUrlWithTitle(getState(), editions[0]?.paper, undefined, newest, oldest - newest);
    if (!url) return undefined;
    // The address counts back from today: tomorrow it means other days, so the answer must not be kept.
    const result = await fetchFile(url, {
      ...selectRequestSettings(getState()),
      type: 'xml',
      onInvalidTicket: () => void dispatch(renewTicket()),
    });
    return result.status === 'failed' ? undefined : readEditionList(result.content);
  },

  fetchPageList: (request, pagesUrl) =>
    fetchZarnPageList(
      request.pubday,
      request.edition,
      pagesUrl,
      request.usePdf,
      request.signal,
      request.online,
      request.setReadingEditionData,
      request.paper,
    ),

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
      if (result.status === 'failed') return undefined;
      return { article: getArticleObjectFromXml(result.content, reference.uuid, reference) };
    },
};
