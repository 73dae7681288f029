/*
 * Searches a Hugo server for articles. `prepare` fixes the servername, editions and days once and
 * returns a function that builds the address of each block of hits. `read` parses an answer into
 * hits and keeps its page documents with them, because `storeBlock` needs those documents later to
 * find the archives of the pages.
 */
import { selectConfig } from '@/config/accessors/configValue';
import type { FoundHit } from '@/foundation/records/search';
import { asText } from '../asText';
import { addDays, countFrom } from '../search/searchedDays';
import type { HitBlock, SearchServer } from '../search/searchServer';
import { getHugoRequestHeader } from './client';
import { findPageDoc, type HugoPageDoc } from './documents';
import { loadPageArticles } from './loadPageArticles';

type HugoHit = {
  articleId?: string | number;
  editionDefId?: string | number;
  pageDocId?: string | number;
  title?: string;
  body?: string;
  department?: string;
  /** "YYYY-MM-DD". */
  publicationDate?: string;
  pageNumber?: string | number;
};

type HugoAnswer = {
  searchResultEntities?: HugoHit[];
  pageDocs?: HugoPageDoc[];
  count?: string | number;
  total?: string | number;
};

/**
 * Carries the page documents from `read` to `storeBlock`, which gets no other access to the
 * answer.
 */
type HugoBlock = HitBlock & { pageDocs: HugoPageDoc[] };

/**
 * Accepts "12" as well as 12. A missing or unreadable value parses to NaN and becomes 0.
 */
const wholeNumber = (value: string | number | undefined) => Number.parseInt(String(value), 10) || 0;

/**
 * `offset` is 1 for the first hit. `begin` and `end` are days from `pubday`; with `isPublication` the search keeps to the
 * issue of that day.
 */
export function buildHugoSearchQuery(
  servername: string,
  editions: readonly string[],
  pubday: string | undefined,
  begin: number,
  end: number,
  word: string,
  offset: number,
  limit: number,
  isPublication: boolean,
): string {
  // The word is encoded because an "&" in it would otherwise begin another parameter.
  const block = `query=${encodeURIComponent(word)}&offset=${offset}&limit=${limit}`;
  if (isPublication) {
    const day = addDays(pubday, 0);
    // One issue belongs to one edition, so just the first name is sent here.
    return `${servername}searchResults/publication/${day}?${block}&editionDefId=${editions[0] ?? ''}`;
  }
  const days = `publicationDateStart=${addDays(pubday, begin)}&publicationDateEnd=${addDays(pubday, end)}`;
  // The names "a" and "b" give "&editionDefId=a&editionDefId=b". Without names the parameter is
  // still sent once, with nothing after the equals sign.
  const names = editions.length > 0 ? editions : [''];
  return `${servername}searchResults?${days}&${block}${names.map((name) => `&editionDefId=${name}`).join('')}`;
}

function readHit(hit: HugoHit, pageDocs: HugoPageDoc[]): FoundHit {
  const { articleId, editionDefId, pageDocId, title, body, department, publicationDate, pageNumber } = hit;
  // A missing id would become the text "undefined" here, which is why `article` below tests
  // `articleId` itself and not this text.
  const uuid = String(articleId);
  return {
    title,
    text: body,
    publication: publicationDate,
    imageUrl: findPageDoc(pageDocs, pageDocId)?.pageDocUrls?.find(({ key }) => key === 'THUMBNAIL')?.url,
    pageNumber,
    article: articleId
      ? {
          type: 'ART',
          uuid,
          afnra: uuid,
          title,
          channel: 'Online',
          pubday: publicationDate,
          edition: asText(editionDefId),
          text: body,
          section: department,
          pageDocId: asText(pageDocId),
        }
      : undefined,
  };
}

export const search: SearchServer = {
  prepare(state, word, scope, blocksize) {
    const servername = selectConfig(state, 'epaper.servername') ?? '';
    const pubday = state.session.publicationDay;
    const main = [state.settingsReducer.mainEdition?.name ?? ''];
    const isOneIssue = scope.of === 'cell' && scope.isOneIssue;
    // Only a cell that spans more than one issue brings its own editions. One issue, or any other
    // scope, is searched in the main edition.
    const editions = scope.of === 'cell' && !isOneIssue ? scope.editions : main;
    const { begin, end } = countFrom(pubday ?? new Date(), scope.of === 'cell' ? scope.period : undefined);
    return {
      // The app counts items from 0 and the server from 1, so start item 20 asks for offset 21.
      // The time passed in isn't needed, as the days were settled in `prepare`.
      addressOf: (_now, startItem) =>
        buildHugoSearchQuery(servername, editions, pubday, begin, end, word, startItem + 1, blocksize, isOneIssue),
      edition: undefined,
    };
  },

  headers: (state) => getHugoRequestHeader(state.hugoReducer.jwt).headers,

  read(answer): HugoBlock {
    const { searchResultEntities, pageDocs = [], count, total } = JSON.parse(answer) as HugoAnswer;
    // An empty list is a valid answer without hits, but a missing one is an error, so that a
    // strange answer doesn't look like a search that found nothing.
    if (!Array.isArray(searchResultEntities)) throw new Error('the answer holds no list of hits');
    const hits = searchResultEntities.map((hit) => readHit(hit, pageDocs));
    return { hits, count: wholeNumber(count), total: wholeNumber(total), pageDocs };
  },

  repeatsHits: true,
  // The cast relies on the block being one that `read` above has made.
  storeBlock: (articles, block) => loadPageArticles(articles, (block as HugoBlock).pageDocs),
};
