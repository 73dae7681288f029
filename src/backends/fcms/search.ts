/*
 * Builds the addresses for a word search on an fCMS server and reads its answers. Preparing
 * settles the edition and the span of days and returns a function that makes the address for a
 * given start item. There are two kinds of address: one for a single issue, found by its uuid, and
 * one for an edition's name with optional dates. Reading turns the layers of an answer into hits
 * and keeps a place for those that are not articles.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { daysFromToday } from '@/foundation/days';
import type { EditionInfo } from '@/foundation/records/edition';
import type { FoundHit } from '@/foundation/records/search';
import { addDays, countFrom } from '../search/searchedDays';
import type { SearchServer } from '../search/searchServer';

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

/** `offset` is 0 for the first hit. With `isByDate`, `begin` and `end` are days from today. */
export function buildFcmsSearchQuery(
  servername: string,
  edition: Pick<EditionInfo, 'uuid' | 'name'>,
  word: string,
  begin: number | undefined,
  end: number | undefined,
  offset: number,
  isByDate: boolean,
): string {
  const term = `fs-term=${encodeURIComponent(word)}`;
  // This address names the issue by its uuid, so begin and end play no part in it.
  if (!isByDate) return `${servername}/epaper/${edition.uuid}/bereichsuche/?${term}&fs-bereich-offset=${offset}`;
  const keys = [
    'fs-date-type=frei',
    `fs-edition-ids=${edition.name}`,
    term,
    'fs-sort=newfirst',
    `fs-bereich-offset=${offset}`,
  ];
  // If just one end of the span is given, the other becomes 0, which is today: a begin of -7
  // without an end covers the last seven days up to today. With neither, no dates are sent.
  if (begin !== undefined || end !== undefined) {
    keys.push(`fs-date-start=${addDays(undefined, begin ?? 0)}`, `fs-date-end=${addDays(undefined, end ?? 0)}`);
  }
  return `${servername}/bereichsuche/?${keys.join('&')}`;
}

function readLayer({ id, type, article }: FcmsLayer): FoundHit {
  // An empty hit takes the place of a layer that is no article or lacks an id. Dropping it would
  // shift the positions that the offset counts.
  if (!id || type !== 'article' || !article?.id) return {};
  const { title, leadtext, teaser, ressortName, publicationDay, mainUrl, previewPicture } = article;
  // The id may be a number, while the hit carries it as text, once as uuid and once as afnra.
  const uuid = String(article.id);
  return {
    article: {
      type: 'ART',
      uuid,
      afnra: uuid,
      title,
      channel: 'Online',
      pubday: publicationDay,
      text: leadtext || teaser,
      section: ressortName,
      href: mainUrl,
      mediaUrl: previewPicture?.url,
    },
  };
}

export const search: SearchServer = {
  prepare(state, word, scope) {
    const servername = selectConfig(state, 'epaper.servername') ?? '';
    const current = selectCurrentEdition(state);
    // Without a current edition the search falls back on the main one. If that has no name either,
    // there is no address to ask.
    const name = current?.name ?? state.settingsReducer.mainEdition?.name;
    if (!name) return { addressOf: undefined, edition: undefined };

    // The uuid is missing when there is no current edition, but the search then goes by date,
    // which needs the name alone.
    const edition = { uuid: current?.uuid ?? '', name };
    // The issue on show may not be known yet: its day leads to the same hits.
    const { publicationDay } = state.session;
    const day = publicationDay ? daysFromToday(publicationDay) : 0;
    // A screen search covers a single day, so begin and end are equal. Other searches count their
    // span from now by the chosen period.
    const { begin, end } = scope.of === 'screen' ? { begin: day, end: day } : countFrom(new Date(), scope.period);
    // Begin and end take effect for a cell or without a current edition. Otherwise the address of
    // the issue is used and the span is ignored.
    const isByDate = scope.of === 'cell' || !current;
    return {
      // Edition, word and span stay fixed for the whole list of hits. From call to call the start
      // item alone moves on.
      addressOf: (_now, startItem) => buildFcmsSearchQuery(servername, edition, word, begin, end, startItem, isByDate),
      edition: current?.name,
    };
  },

  read(answer) {
    const { layerList } = JSON.parse(answer) as { layerList?: FcmsLayer[] };
    // An empty list is a valid answer with no hits. A missing one is an error, so that it does not
    // pass for a search without results.
    if (!Array.isArray(layerList)) throw new Error('the answer holds no list of hits');
    // Adverts count, too: the server numbers all layers.
    return { hits: layerList.map(readLayer), count: layerList.length };
  },

  storesArticles: true,
};
