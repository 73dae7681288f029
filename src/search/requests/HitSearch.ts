/*
 * Keeps the progress of one search at a time and tells its listeners of each change. A search
 * begins by clearing the list and loading the server's search code, then fetches its first block;
 * later blocks start at the item reached so far. Each block is requested, read and added to the
 * list, and for a cell the articles on the device are laid over the hits. The run object stands
 * for the current search: code that has waited compares it with the one in the class and gives up
 * when another has taken its place.
 */
import { fetchTicket } from '@/account/fetchTicket';
import { selectBackend } from '@/backends/backends';
import type { HitBlock, Search, SearchScope, SearchServer } from '@/backends/search/searchServer';
import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { getUserAgentHeaders } from '@/foundation/headers';
import { applog } from '@/foundation/log/applog';
import { printTimeUsedLog } from '@/foundation/log/printTimeUsedLog';
import type { FoundHit, SearchHit, SearchState } from '@/foundation/records/search';
import { sendHttpRequest } from '@/platform/http';
import { HttpError } from '@/platform/http/httpError';
import type { AppStore, RootState } from '@/store/types';
import { loadArticles } from '../device/loadArticles';
import { readStoredHit } from '../device/storedHits';
import { addSearchWord } from './searchHistory';

const log = applog.extend('search');

/** Hits of one block, and the step at which a block counts as full. */
export const selectBlocksize = (state: RootState): number => selectConfig(state, 'search.query.blocksize') || 30;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

const isPresent = <Value>(value: Value | undefined): value is Value => value !== undefined;

/**
 * What stays fixed for all blocks of a search, apart from isAtEnd. Its identity also tells a
 * current answer from a late one.
 */
type Run = Search & {
  word: string;
  scope: SearchScope;
  server: SearchServer;
  blocksize: number;
  controller: AbortController;
  /** The last block brought nothing further. */
  isAtEnd: boolean;
};

export type SearchProgress = {
  /** Unset before the first search. */
  state?: SearchState;
  isSearching: boolean;
  /** Why the last request failed. */
  error?: string;
};

/**
 * The searches of one screen or cell, one after the other and block by block. What comes late for an earlier search
 * changes nothing.
 */
export class HitSearch {
  /**
   * Replaced as a whole and never changed in place, since begin tells by its identity whether
   * something else has been shown meanwhile.
   */
  private progress: SearchProgress = { isSearching: false };
  private run: Run | undefined;
  private readonly listeners = new Set<() => void>();

  constructor(private readonly store: Pick<AppStore, 'dispatch' | 'getState'>) {}

  /**
   * An arrow function in a field, like the other public ones, so it can be passed on alone without
   * losing its object.
   */
  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  readonly getProgress = () => this.progress;

  /** Ends the running search and shows something else. */
  readonly show = (state: SearchState | undefined) => {
    // Aborting saves the transfer, but clearing the run is what silences the old search: its error
    // is then no longer that of the current run.
    this.run?.controller.abort();
    this.run = undefined;
    this.set({ state, isSearching: false, error: undefined });
  };

  /** Asks for the first hits. */
  readonly begin = async (word: string, scope: SearchScope): Promise<void> => {
    const isCell = scope.of === 'cell';
    this.show({ articleList: isCell ? undefined : [], startItem: 0, ...(isCell && { busy: false }) });
    const state = this.store.getState();
    const loadServer = selectConfig(state, 'search.query.url') && selectBackend(state)?.loadSearch;
    if (!loadServer) return log.error('no server search url found.');
    this.set({ isSearching: true });
    // There is no run yet while the code loads, so this object stands in for it. Any later show or
    // begin replaces it.
    const begun = this.progress;
    const server = await loadServer().catch((error: unknown) => {
      log.error('the search has not come: ', error);
      if (this.progress === begun) this.set({ isSearching: false, error: messageOf(error) });
    });
    // Without it nothing can be searched, or another search has taken the place of this one.
    if (!server || this.progress !== begun) return;
    const blocksize = selectBlocksize(state);
    // Word, scope and the state at the start of the search are settled here for all blocks, while
    // request hands addressOf the state of the moment.
    const search = server.prepare(state, word, scope, blocksize);
    if (!search.addressOf) {
      log.error('no server search url found.');
      this.set({ isSearching: false });
      return;
    }
    this.run = { ...search, word, scope, server, blocksize, controller: new AbortController(), isAtEnd: false };
    await this.load(this.run);
  };

  /** Asks for further hits, if there can be any. */
  readonly next = async (): Promise<void> => {
    const { run } = this;
    const { state, isSearching } = this.progress;
    // While a cell is busy, add still holds the state it will write back once the articles have
    // come. A block added meanwhile would be overwritten.
    if (!run || isSearching || state?.busy || run.isAtEnd) return;
    // With blocks of 30, a start item of 60 means the last block was full and more may follow; 47
    // means the list has ended. 0 passes as full, too, so an empty answer has to be caught by
    // isAtEnd.
    const isLastFull = (state?.startItem ?? 0) % run.blocksize === 0;
    // Where repeated hits are dropped, the start item counts only the articles kept and its
    // remainder says nothing. Such a search goes on until a block brings nothing new.
    if (isLastFull || this.dropsRepeated(run)) await this.load(run);
  };

  private dropsRepeated({ scope, server }: Run): boolean {
    return scope.of === 'cell' && server.repeatsHits === true;
  }

  private set(change: Partial<SearchProgress>): void {
    this.progress = { ...this.progress, ...change };
    for (const listener of this.listeners) listener();
  }

  private async load(run: Run): Promise<void> {
    this.set({ isSearching: true, error: undefined });
    try {
      const answer = await this.request(run);
      const block = await run.server.read(answer);
      // Has to come before the history and the list are touched, or an old search would add its
      // word and hits to the new one.
      if (run !== this.run) return;
      this.store.dispatch(addSearchWord(run.word));
      await this.add(run, block);
    } catch (error) {
      if (run === this.run) await this.fail(run, error);
    }
    // Needed after a failure, which doesn't end the searching state itself; a block that was added
    // has already done so.
    if (run === this.run && this.progress.isSearching) this.set({ isSearching: false });
  }

  private async request({ addressOf, server, controller }: Run): Promise<string> {
    const state = this.store.getState();
    const { timeout, appName } = selectRequestSettings(state);
    const url = addressOf?.(state, this.progress.state?.startItem ?? 0) ?? '';
    const headers = getUserAgentHeaders(appName, server.headers?.(state));
    const startTime = Date.now();
    const response = await sendHttpRequest({ url, headers, timeout, retries: 3, signal: controller.signal });
    printTimeUsedLog(log, response, url, startTime);
    const { status, statusText, text } = response;
    // Any status but 200 is a failure, even another one of success, because only a 200 is taken to
    // hold hits.
    if (status !== 200) throw new HttpError('status', `status ${status}`, status, text, statusText);
    return text;
  }

  private async fail({ server }: Run, error: unknown): Promise<void> {
    const isRefusal = error instanceof HttpError && error.reason === 'status';
    // An expired ticket is replaced without a message to the reader. The search isn't repeated
    // here; the next request can use the new ticket.
    if (isRefusal && error.status === 401 && server.hasTickets) {
      log.warn('plakorticket invalid');
      await this.store.dispatch(fetchTicket());
      return;
    }
    log.error('error searching: ', error);
    // A refusal shows the server's own words where it sent some. Other failures reach the reader
    // only when the server works without tickets; otherwise they are just logged.
    if (isRefusal) this.set({ error: error.statusText || error.message });
    else if (!server.hasTickets) this.set({ error: messageOf(error) });
  }

  private async add(run: Run, block: HitBlock): Promise<void> {
    const { server, scope, edition } = run;
    const { result = [], articleList = [], startItem = 0 } = this.progress.state ?? {};
    const hits = this.dropsRepeated(run) ? withoutRepeated(result, block.hits) : block.hits;
    // Hits without an article stay in the result but give no row. An edition in the article goes
    // before that of the run.
    const found = hits.flatMap(({ article }): SearchHit[] => (article ? [{ edition, ...article }] : []));
    const isStored = server.storesArticles || server.storeBlock;
    // On a screen, or when the server stores nothing, the hits stand for themselves, so none is
    // missing further down.
    const stored = scope.of === 'cell' && isStored ? await this.readStored(found) : found;
    if (run !== this.run) return;

    // A hit that isn't on the device keeps its place in the form the server sent, so the order of
    // the list doesn't change.
    const articles = [...articleList, ...stored.map((hit, index) => hit ?? found[index]).filter(isPresent)];
    const missing = found.filter((_, index) => !stored[index]);
    // The start item normally grows by the server's own count: three layers with one advert move
    // it by 3 although only two rows are added.
    const state: SearchState = {
      result: [...result, ...hits],
      articleList: articles,
      startItem: this.dropsRepeated(run) ? articles.length : startItem + block.count,
      ...(scope.of === 'cell' && { busy: missing.length > 0 && server.storeBlock !== undefined }),
      ...(scope.of === 'cell' && block.total !== undefined && { totalCount: block.total }),
    };
    // An unmoved start item means the same request would follow again, so the search ends here.
    run.isAtEnd = state.startItem === startItem;
    this.set({ state, isSearching: false });
    log.info(`${articles.length} hits`);
    // A list that gets no new rows doesn't reach its end again.
    if (found.length === 0) return this.next();
    if (missing.length === 0 || !isStored) return;

    const load = this.store.dispatch(server.storeBlock?.(missing, block) ?? loadArticles(missing));
    // Without a busy list the articles go on loading in the background and the rows stay as they
    // are.
    if (!state.busy) return;
    // A failure is only logged, so that the list below still stops being busy.
    await load.catch((error) => log.error('articles of the hits: ', error));
    const late = await this.readStored(missing);
    if (run !== this.run) return;
    // Keyed by the hit object itself, which works because the rows of missing articles are the
    // very objects from found.
    const arrived = new Map(missing.map((hit, index) => [hit, late[index]]));
    this.set({ state: { ...state, articleList: articles.map((hit) => arrived.get(hit) ?? hit), busy: false } });
  }

  private readStored(hits: SearchHit[]): Promise<(SearchHit | undefined)[]> {
    return Promise.all(hits.map((hit) => this.store.dispatch(readStoredHit(hit))));
  }
}

function withoutRepeated(known: readonly FoundHit[], hits: readonly FoundHit[]): FoundHit[] {
  // The edition is part of the key, so one article printed in two editions stays in the list
  // twice.
  const keyOf = ({ article }: FoundHit) => `${article?.uuid} ${article?.edition}`;
  const keys = new Set(known.map(keyOf));
  return hits.filter((hit) => {
    const key = keyOf(hit);
    if (keys.has(key)) return false;
    // Added at once, so a repetition within the same block is dropped as well.
    keys.add(key);
    return true;
  });
}
