/*
 * Searches a server that answers in XML and turns its nodes into article records. `prepare` fixes
 * the word, the query settings and the main edition for a search and returns `addressOf` for its
 * blocks; `read` turns the text of one answer into raw hits with a count; `toArticle` maps one raw
 * hit. The steps hand on plain values and share no state.
 */
import { asList, type OneOrMany } from '@/backends/asList';
import { selectConfig } from '@/config/accessors/configValue';
import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { selectEpaperUrl } from '@/config/accessors/epaperUrl';
import { parseXml } from '@/files/cachedFetch/parseXml';
import { buildZarnSearchQuery } from './searchQueries';
import type { SearchServer } from './searchServer';

/** A hit as the maker's server sends it. */
export type ZarnHit = {
  attribute?: { xmdId?: string };
  channel?: {
    attribute?: { name?: string };
    Title?: string;
    Summary?: string;
    publication?: string;
    image?: { attribute?: { url?: string } };
    detailedstory?: { attribute?: { href?: string } };
  };
};

type ZarnAnswer = { nodes?: { count?: string; node?: OneOrMany<ZarnHit> } | '' };

export const zarnSearch: SearchServer = {
  prepare(state, word, _scope, blocksize) {
    const query = selectConfig(state, 'search.query');
    const mainEdition = state.settingsReducer.mainEdition?.name;
    return {
      // The base address is looked up in the state passed to each call, while the rest stays as it
      // was in `prepare`.
      addressOf: (now, startItem) =>
        buildZarnSearchQuery(
          selectEpaperUrl(now, query?.url) ?? '',
          query ?? {},
          mainEdition,
          word,
          startItem,
          blocksize,
        ),
      edition: selectCurrentEdition(state)?.name,
    };
  },

  headers: () => ({ Accept: 'application/xml' }),

  read(answer) {
    const { nodes } = parseXml(answer) as ZarnAnswer;
    if (nodes === undefined) throw new Error('the answer holds no list of hits');
    // With `nodes` as '' the count text is missing, parses to NaN and becomes 0, so the answer
    // means no hits and isn't a failure.
    const { count: text, node } = nodes || {};
    const count = Number.parseInt(String(text), 10) || 0;
    const list = asList(node);
    // A count of 20 with 12 nodes throws, so that a cut answer isn't taken for a full block.
    if (count > 1 && list.length < count) throw new Error(`the answer holds ${list.length} of ${count} hits`);
    return { hits: list.slice(0, count), count };
  },

  toArticle(hit, edition) {
    const { attribute, channel = {} } = hit as ZarnHit;
    // Rows, bookmarks and the reader all go by this id, so a hit without it yields no article.
    const uuid = attribute?.xmdId;
    if (!uuid) return undefined;
    return {
      type: 'AR',
      uuid,
      afnra: uuid,
      title: channel.Title,
      channel: channel.attribute?.name,
      pubday: channel.publication?.slice(0, 10),
      edition,
      text: channel.Summary,
      mediaUrl: channel.image?.attribute?.url,
    };
  },

  hasTickets: true,
};
