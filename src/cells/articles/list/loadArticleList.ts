import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import type { AppThunk } from '@/store/types';
import { fetchFeed } from '../../fetchFeed';
import { type DynArticleNode, readArticleDocument } from '../articleDocument';

const log = applog.extend('GridArticleList');

export type LoadedList = {
  nodes: DynArticleNode[];
  /** How many articles the server says it has, or how many came from several documents. */
  count: number;
  /** What to say in place of the articles. */
  problem?: string;
  /** False when it is worth while to ask on another occasion. */
  isFinal: boolean;
  /** A document can't be had, and what it holds is missing. */
  hasFailed?: boolean;
};

const nothing = { nodes: [], count: 0 };

/** A list of articles fresh from the server; offline there is none. */
const loadDocument =
  (url: string, online: boolean): AppThunk<Promise<LoadedList>> =>
  async (dispatch) => {
    const { status, content } = await dispatch(fetchFeed(url, { online, force: true }));
    if (status === 'failed') {
      if (online) log.error(`an error occured during reading from ${url}: ${status}`);
      return { ...nothing, problem: locale('article.networkerror'), isFinal: false, hasFailed: true };
    }
    const document = readArticleDocument(content);
    if (!document) {
      log.error(`error ${url}: no list of articles`);
      return { ...nothing, isFinal: false, hasFailed: true };
    }
    if (document.count < 1) {
      log.error(`no article found with query ${url}`);
      return { ...nothing, isFinal: true };
    }
    const { count, nodes } = document;
    return nodes
      ? { nodes, count, isFinal: true }
      : { ...nothing, problem: locale('article.invaliddata'), isFinal: true };
  };

/** The articles of all documents in their order. `tell` hears at once of a document that has none. */
export const loadArticleList =
  (addresses: string[], online: boolean, tell: (list: LoadedList) => void): AppThunk<Promise<LoadedList>> =>
  async (dispatch) => {
    const lists: LoadedList[] = [];
    for (const address of addresses) {
      const list = await dispatch(loadDocument(address, online));
      if (list.nodes.length === 0) tell(list);
      lists.push(list);
    }
    const [first = { ...nothing, isFinal: true }] = lists;
    if (lists.length < 2) return first;
    const nodes = lists.flatMap((list) => list.nodes);
    const last = lists.at(-1) ?? first;
    const hasFailed = lists.some((list) => list.hasFailed);
    return nodes.length > 0
      ? { nodes, count: nodes.length, isFinal: !hasFailed, hasFailed }
      : { ...last, isFinal: false, hasFailed };
  };
