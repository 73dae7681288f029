/*
 * Describes a search on the fCMS server: which edition and days it covers, how a block is
 * addressed, and how the layers in the answer become articles. The edition and the days are fixed
 * when a search is prepared, and only the start item changes from block to block. Layers that
 * aren't articles are left out of the articles but still count for paging.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { daysFromToday } from '@/foundation/days';
import { countFrom } from '@/publications/filters/periods';
import { loadArticles } from '../device/loadArticles';
import { buildFcmsSearchQuery } from './searchQueries';
import type { SearchServer } from './searchServer';

/** A part of a page that holds the word: an article, an advert or something else. */
type FcmsLayer = {
  id?: string | number;
  type?: string;
  article?: {
    id?: string | number;
    mainUrl?: string;
    title?: string;
    leadtext?: string;
    teaser?: string;
    ressortName?: string;
    publicationDay?: string;
    previewPicture?: { url?: string };
  };
};

export const fcmsSearch: SearchServer = {
  prepare(state, word, scope) {
    const servername = selectConfig(state, 'epaper.servername') ?? '';
    const current = selectCurrentEdition(state);
    const name = current?.name ?? state.settingsReducer.mainEdition?.name;
    // Without an edition there is no address, and HitSearch ends the search before any request.
    if (!name) return { addressOf: undefined, edition: undefined };

    const edition = { uuid: current?.uuid ?? '', name };
    // The issue on show may not be known yet: its day leads to the same hits.
    const { publicationDay } = state.session;
    const day = publicationDay ? daysFromToday(publicationDay) : 0;
    // Days are counted from today, so -10 is ten days ago. A screen searches only the day of the
    // issue on show, a cell its chosen period.
    const { begin, end } = scope.of === 'screen' ? { begin: day, end: day } : countFrom(new Date(), scope.period);
    // Without a current edition its uuid is empty, so the search goes by date, where the address
    // needs only the name.
    const isByDate = scope.of === 'cell' || !current;
    return {
      addressOf: (_now, startItem) => buildFcmsSearchQuery(servername, edition, word, begin, end, startItem, isByDate),
      edition: current?.name,
    };
  },

  read(answer) {
    const { layerList } = JSON.parse(answer) as { layerList?: FcmsLayer[] };
    // An answer without the list has to fail here, or it would pass for a search without hits.
    if (!Array.isArray(layerList)) throw new Error('the answer holds no list of hits');
    // Adverts count, too: the server numbers all layers.
    return { hits: layerList, count: layerList.length };
  },

  toArticle(hit, edition) {
    const { id, type, article } = hit as FcmsLayer;
    if (!id || type !== 'article' || !article?.id) return undefined;
    const uuid = String(article.id);
    return {
      type: 'ART',
      uuid,
      afnra: uuid,
      title: article.title,
      channel: 'Online',
      pubday: article.publicationDay,
      edition,
      text: article.leadtext || article.teaser,
      section: article.ressortName,
      href: article.mainUrl,
      mediaUrl: article.previewPicture?.url,
    };
  },

  storeArticles: (articles) => loadArticles(articles),
  hasPeriods: true,
};
