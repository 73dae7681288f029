/*
 * Turns a search word into request addresses and the XML answers into hits. `prepare` fixes the
 * query settings, main edition, word and block size, and its `addressOf` then builds one address
 * per block of hits. An answer goes through `read`, which parses it, compares the stated count
 * with the nodes received and maps them with `readHit`.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { selectEpaperUrl } from '@/config/accessors/epaperUrl';
import type { SearchQueryConfig } from '@/config/formats/remoteConfig/search';
import { urlParameterSeparator } from '@/foundation/httpUrl';
import type { FoundHit } from '@/foundation/records/search';
import { asList, type OneOrMany } from '../asList';
import type { SearchServer } from '../search/searchServer';

type ZarnHit = {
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

/**
 * An empty text stands for an element without content, which `read` takes as no hits; a missing
 * `nodes` is an error there.
 */
type ZarnAnswer = { nodes?: { count?: string; node?: OneOrMany<ZarnHit> } | '' };

/**
 * The server reads this address by the order of its keys, too. Only the word is encoded. `offset` is 0 for the first hit.
 */
export function buildZarnSearchQuery(
  url: string,
  query: SearchQueryConfig,
  edition: string | undefined,
  word: string,
  offset: number,
  count: number,
): string {
  const { channel = 'Online', stylesheet = 'channelObjectsTidegram', locale = 'de_DE', onlyWithImage = true } = query;
  const { status, section } = query;
  // `start` counts from 1, so offset 30 gives `start=31`. The section needs both its setting and
  // an edition, and only its first `%EDITION%` is replaced. The replacement is a function so that
  // `$` signs in the edition name stay literal.
  const keys = [
    `channel=${channel}`,
    'sort=publication',
    `start=${offset + 1}`,
    `count=${count}`,
    `stylesheet=${stylesheet}`,
    'ignorePublication=false',
    'ignoreValid=false',
    `locale=${locale}`,
    `onlyWithImage=${onlyWithImage}`,
    ...(status ? [`status=${status}`] : []),
    ...(section && edition ? [`section=${section.replace('%EDITION%', () => edition)}`] : []),
    `query=${encodeURIComponent(word)}`,
  ];
  return url + urlParameterSeparator(url) + keys.join('&');
}

/**
 * Fields the answer lacks stay undefined. Only a hit with an `xmdId` gets an `article`; its day is
 * the first ten characters of the publication time.
 */
function readHit({ attribute, channel = {} }: ZarnHit): FoundHit {
  const { Title: title, Summary: text, publication, image, detailedstory } = channel;
  const uuid = attribute?.xmdId;
  const imageUrl = image?.attribute?.url;
  return {
    title,
    text,
    publication,
    imageUrl,
    href: detailedstory?.attribute?.href,
    article: uuid
      ? {
          type: 'AR',
          uuid,
          afnra: uuid,
          title,
          channel: channel.attribute?.name,
          pubday: publication?.slice(0, 10),
          text,
          mediaUrl: imageUrl,
        }
      : undefined,
  };
}

export const search: SearchServer = {
  prepare(state, word, _scope, blocksize) {
    const query = selectConfig(state, 'search.query');
    const mainEdition = state.settingsReducer.mainEdition?.name;
    return {
      // The base address comes from the state at the time of the call, while word and edition stay
      // those of `prepare`.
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

  async read(answer) {
    // The parser is loaded only once an answer has to be read.
    const { parseXml } = await import('@/foundation/parseXml');
    const { nodes } = parseXml(answer) as ZarnAnswer;
    if (nodes === undefined) throw new Error('the answer holds no list of hits');
    const { count: text, node } = nodes || {};
    // A missing or unreadable count becomes 0, and then no node is returned.
    const count = Number.parseInt(String(text), 10) || 0;
    const list = asList(node);
    // A count of 30 with 12 nodes throws, so a cut answer does not pass as complete. A count of 1
    // without a node is let through and gives an empty list.
    if (count > 1 && list.length < count) throw new Error(`the answer holds ${list.length} of ${count} hits`);
    return { hits: list.slice(0, count).map(readHit), count };
  },

  hasTickets: true,
};
