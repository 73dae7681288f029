import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import type { ApplicationData } from '@/foundation/records/account';
import type { ArticleObject, ArticleRef, ArticleTitle } from '@/foundation/records/article';
import type { EditionDefinition, PubdayEntry } from '@/foundation/records/edition';
import type { EditionRecord, InlayRef } from '@/foundation/records/page';
import type { SearchState } from '@/foundation/records/search';
import type { SupplementItem, SupplementsAnswer } from '@/foundation/records/supplement';
import type { AppThunk, RootState } from '@/store/types';
import type { PageListRequest } from './pageList/runPageListStep';
import type { SearchServer } from './search/searchServer';
import type { ServerTraits } from './serverTraits';

export type ArticleRequest = {
  /** From the reference or the configuration; the Hugo server has its own. */
  url: string | undefined;
  reference: Partial<ArticleRef> & { uuid: string };
  pubday: string | undefined;
  edition: string | undefined;
  /** Where the article's file goes. */
  file: string;
  imageFolder: string | undefined;
};

export type ArticleAnswer = {
  article: ArticleObject | undefined;
  /** The backend has written the article's file itself. */
  isStored?: boolean;
};

export type UnpackedPage = { countArticles: number; countImages: number; titles: ArticleTitle[] };

export type EditionWithAds = {
  pubday: string;
  /** The edition's id. */
  edition: string;
  paper: string | undefined;
  /** The edition's `uuid`. */
  editionId: string;
};

/** Issue days as far as the server answers. */
export type LoadedIssueDays = {
  publicationList: PubdayEntry[];
  /** It has answered for everything that it was asked for. */
  isComplete: boolean;
};

/** What the app wants of an e-paper server, whatever its kind. */
export type Backend = {
  traits: ServerTraits;
  /** Requests carry a token that the app makes itself. */
  token?: {
    /** Puts a new one into the store. */
    make: () => AppThunk<Promise<void>>;
    /** Empty until it is made. */
    select: (state: RootState) => string;
  };
  /** Tells a server that sends push messages itself where this device gets them. */
  registerDevice?: () => AppThunk<Promise<void>>;
  /** Loads the papers and their editions into the store. */
  loadPaperConfig: () => AppThunk<Promise<void>>;
  /**
   * Adds the latest issue days to those in the store, as `mergeIssueDays` does. False when the server doesn't answer.
   * `session.isEditionsLoading` is set meanwhile, and then `session.loadEditions` no longer.
   */
  loadEditionData: (online: boolean | null | undefined) => AppThunk<Promise<boolean>>;
  /**
   * The issues of some editions between two days, given as days back from today; a coming day lies a negative number
   * back.
   */
  loadIssueDays: (editions: EditionDefinition[], newest: number, oldest: number) => AppThunk<Promise<LoadedIssueDays>>;
  /** The same for all papers in one answer, where the server has such a list. */
  loadAllIssueDays?: (newest: number, oldest: number) => AppThunk<Promise<LoadedIssueDays>>;
  /** `pagesUrl` is the address of the list with the reader's ticket. */
  fetchPageList: (request: PageListRequest, pagesUrl: string) => AppThunk<Promise<unknown>>;
  needsPagesUrl?: boolean;
  /** For servers whose editions have others inside. The pages of one of these; nothing when they can't be had. */
  loadInlay?: (
    inlay: InlayRef,
    online: boolean | null | undefined,
    signal?: AbortSignal,
  ) => AppThunk<Promise<EditionRecord | undefined>>;
  /** Loads the full-page ads that come between an edition's pages into the store. */
  readInterstitials?: (
    edition: EditionWithAds,
    deviceType: ApplicationData['detectDeviceType'] | undefined,
  ) => AppThunk<Promise<void>>;
  /** Puts the articles of a page on the device, from the archive that the page list names. */
  unpackPage?: (archive: string, articleFolder: string, imageFolder: string) => Promise<UnpackedPage>;
  /** The supplements of the main edition on the chosen day, where they have come with the lists. */
  selectSupplements?: (state: RootState, cell: SupplementsCellConfig) => SupplementItem[] | undefined;
  /** The same where they are told apart. */
  supplements?: {
    /** Where that is; nothing while there is no use in asking. With another value they are loaded anew. */
    selectSource: (state: RootState) => unknown;
    load: () => AppThunk<Promise<SupplementsAnswer>>;
  };
  /** Its code comes with the first search. */
  loadSearch?: () => Promise<SearchServer>;
  /** What others read most, by a list at this address. */
  loadMostViewed?: (url: string) => AppThunk<Promise<SearchState>>;
  /** Gives nothing without an address. Rejects when the article can't be had, with an `HttpError` if the server says so. */
  fetchArticle: (request: ArticleRequest) => AppThunk<Promise<ArticleAnswer | undefined>>;
};
