import type { TimePeriod } from '@/config/formats/cells/filterCalendar';
import type { FoundHit, SearchHit } from '@/foundation/records/search';
import type { AppThunk, RootState } from '@/store/types';

/** What is searched: the issue on show, or what the filters of a search cell leave over. */
export type SearchScope =
  | { of: 'screen' }
  | {
      of: 'cell';
      period: TimePeriod | undefined;
      /** Names of the editions. */
      editions: readonly string[];
      /** The cell stands beside the pages of an issue, and searches only that. */
      isOneIssue: boolean;
    };

/** The address of the block from `startItem` on. The access ticket may be another one by now. */
type BlockAddress = (now: RootState, startItem: number) => string;

export type Search = {
  /** Nothing when the app doesn't know whom to ask. */
  addressOf: BlockAddress | undefined;
  /** Name for the hits of servers that don't tell their edition. */
  edition: string | undefined;
};

/** One answer of a server. */
export type HitBlock = {
  hits: readonly FoundHit[];
  /** By how much the next block begins later. */
  count: number;
  /** Of all hits. */
  total?: number;
};

/** How one kind of e-paper server searches. */
export type SearchServer = {
  /** Later blocks belong to the day and the edition of the first one, whatever is on show by then. */
  prepare: (state: RootState, word: string, scope: SearchScope, blocksize: number) => Search;
  headers?: (state: RootState) => Record<string, string>;
  /** Fails when the answer isn't whole. */
  read: (answer: string) => HitBlock | Promise<HitBlock>;
  /** Cells drop the hits that come again. The next block then begins after the hits that were kept. */
  repeatsHits?: boolean;
  /** Cells put the articles of their hits on the device, so that these open at once. */
  storesArticles?: boolean;
  /** The same for all of a block together. Its hits can be opened only when they are there. */
  storeBlock?: (articles: SearchHit[], block: HitBlock) => AppThunk<Promise<void>>;
  /** A refusal means that the access ticket is too old. */
  hasTickets?: boolean;
};
