/*
 * Describes a search on the Hugo server: the editions and days it covers, the headers it needs and
 * how its JSON becomes hits and articles. The answer lists the hits and the documents of their
 * pages side by side, so reading it joins the two to give a hit the picture of its page. The page
 * documents stay with the block, because storing the articles later needs them.
 */
import { getHugoRequestHeader } from '@/backends/hugo/client';
import { findPageDoc, type HugoPageDoc } from '@/backends/hugo/documents';
import { selectConfig } from '@/config/accessors/configValue';
import { countFrom } from '@/publications/filters/periods';
import { loadPageArticles } from '../device/loadPageArticles';
import { buildHugoSearchQuery } from './searchQueries';
import type { HitBlock, SearchServer } from './searchServer';

/** A hit as the Hugo server sends it, with the address of its page's picture. */
export type HugoHit = {
  articleId?: string | number;
  editionDefId?: string | number;
  pageDocId?: string | number;
  title?: string;
  body?: string;
  department?: string;
  /** "YYYY-MM-DD". */
  publicationDate?: string;
  pageNumber?: string | number;
  thumbnailUrl?: string;
};

type HugoAnswer = {
  searchResultEntities?: HugoHit[];
  pageDocs?: HugoPageDoc[];
  count?: string | number;
  total?: string | number;
};

export type HugoBlock = HitBlock & { pageDocs: HugoPageDoc[] };

export const getPageDocUrl = (page: HugoPageDoc | undefined, key: string): string | undefined =>
  page?.pageDocUrls?.find((entry) => entry.key === key)?.url;

/**
 * Takes numbers and texts alike: "12" gives 12, while a missing or unreadable value gives 0.
 */
const wholeNumber = (value: string | number | undefined) => Number.parseInt(String(value), 10) || 0;

export const hugoSearch: SearchServer = {
  prepare(state, word, scope, blocksize) {
    const servername = selectConfig(state, 'epaper.servername') ?? '';
    const pubday = state.session.publicationDay;
    const main = [state.settingsReducer.mainEdition?.name ?? ''];
    const isOneIssue = scope.of === 'cell' && scope.isOneIssue;
    // A screen, or a cell bound to one issue, searches the main edition; other cells bring their
    // own list.
    const editions = scope.of === 'cell' && !isOneIssue ? scope.editions : main;
    // Days count from the issue on show and from today only when there is none: -1 with an issue
    // of 2024-03-01 begins on 2024-02-29.
    const { begin, end } = countFrom(pubday ?? new Date(), scope.of === 'cell' ? scope.period : undefined);
    return {
      // The server numbers hits from 1, HitSearch from 0: after three articles the next offset is
      // 4.
      addressOf: (_now, startItem) =>
        buildHugoSearchQuery(servername, editions, pubday, begin, end, word, startItem + 1, blocksize, isOneIssue),
      edition: undefined,
    };
  },

  // Read anew for each request, so a token that has changed between two blocks is used at once.
  headers: (state) => getHugoRequestHeader(state.hugoReducer.jwt).headers,

  read(answer): HugoBlock {
    const { searchResultEntities, pageDocs = [], count, total } = JSON.parse(answer) as HugoAnswer;
    if (!Array.isArray(searchResultEntities)) throw new Error('the answer holds no list of hits');
    const hits = searchResultEntities.map((hit) => {
      const thumbnailUrl = getPageDocUrl(findPageDoc(pageDocs, hit.pageDocId), 'THUMBNAIL');
      // The hit is copied only when its page has a picture; otherwise the parsed object is passed
      // on as it is.
      return thumbnailUrl ? { ...hit, thumbnailUrl } : hit;
    });
    return { hits, count: wholeNumber(count), total: wholeNumber(total), pageDocs };
  },

  toArticle(hit) {
    const { articleId, editionDefId, pageDocId, title, body, department, publicationDate } = hit as HugoHit;
    if (!articleId) return undefined;
    const uuid = String(articleId);
    return {
      type: 'ART',
      uuid,
      afnra: uuid,
      title,
      channel: 'Online',
      pubday: publicationDate,
      edition: editionDefId === undefined ? undefined : String(editionDefId),
      text: body,
      section: department,
      pageDocId: pageDocId === undefined ? undefined : String(pageDocId),
    };
  },

  // The same article can turn up in several editions, so its id alone wouldn't tell two hits
  // apart.
  keyOf: (hit) => `${(hit as HugoHit).articleId} ${(hit as HugoHit).editionDefId}`,
  // The block has to come from read above, as only that one carries the page documents.
  storeArticles: (articles, block) => loadPageArticles(articles, (block as HugoBlock).pageDocs),
  waitsForArticles: true,
  hasPeriods: true,
  hasEditions: true,
};
