/*
 * Keeps track of which pages, articles and article images of an issue have been loaded. Load
 * actions add or change single entries, while the shared actions decide when the lists are
 * emptied. A new day or main edition empties them, but edition data only relabels them, so the
 * order of these actions decides what survives.
 */
import type { ArticleObject, ArticleTitle } from '@/foundation/records/article';
import { keepEqual } from '../keepEqual';
import type { SharedAction } from '../sharedActions';

/** What of a page is on the device. */
export type PageLoadState = {
  pubday?: string;
  /** The page id. */
  uuid?: string;
  titles?: ArticleTitle[];
  previewLoaded?: boolean;
  /** The view file: PDF page or page image. */
  pdfLoaded?: boolean;
};

export type ContentDataState = {
  /** The issue day and the edition that the lists belong to. */
  pubday: string;
  edition: string;
  /** By page id. */
  pagelist: Record<string, PageLoadState>;
  /** By article `uuid`. */
  articlelist: Record<string, { articleLoaded: boolean; pubday?: string }>;
  articleImageList: Record<string, { previewLoaded: boolean }>;
};

const defaults: ContentDataState = { pubday: '', edition: '', pagelist: {}, articlelist: {}, articleImageList: {} };

type PageId = string | number;

export const setPagePreviewLoaded = (pubday: string, uuid: PageId, loaded: boolean) =>
  ({ type: 'SET_PAGE_PREVIEW_LOADED', value: { pubday, uuid, loaded } }) as const;
export const setPagePDFLoaded = (pubday: string, uuid: PageId, loaded: boolean) =>
  ({ type: 'SET_PAGE_PDF_LOADED', value: { pubday, uuid, loaded } }) as const;
export const setPageData = (pubday: string, uuid: PageId, titles: ArticleTitle[]) =>
  ({ type: 'SET_PAGE_DATA', value: { pubday, uuid, titles } }) as const;
export const deletePageData = (pubday: string, uuid: PageId) =>
  ({ type: 'DELETE_PAGE_DATA', value: { pubday, uuid } }) as const;
export const setArticleData = (
  pubday: string | undefined,
  channel: string | undefined,
  uuid: string,
  data: Pick<ArticleObject, 'pubday'>,
) => ({ type: 'SET_ARTICLE_DATA', value: { pubday, channel, uuid, data } }) as const;
export const setArticleImagePreviewLoaded = (pubday: string | undefined, uuid: string, loaded: boolean) =>
  ({ type: 'SET_ARTICLE_IMAGE_PREVIEW_LOADED', value: { pubday, uuid, loaded } }) as const;

export type ContentDataAction =
  | ReturnType<
      | typeof setPagePreviewLoaded
      | typeof setPagePDFLoaded
      | typeof setPageData
      | typeof deletePageData
      | typeof setArticleData
      | typeof setArticleImagePreviewLoaded
    >
  | SharedAction;

export function contentData(state = defaults, action: ContentDataAction): ContentDataState {
  switch (action.type) {
    case 'SET_PAGE_PREVIEW_LOADED': {
      const { uuid, pubday, loaded } = action.value;
      return setPage(state, uuid, { previewLoaded: loaded, pubday });
    }
    case 'SET_PAGE_PDF_LOADED': {
      const { uuid, pubday, loaded } = action.value;
      // An entry that exists keeps its day; a new one takes it from the action. Preview and titles
      // set the day every time.
      return setPage(state, uuid, state.pagelist[uuid] ? { pdfLoaded: loaded } : { pdfLoaded: loaded, pubday });
    }
    case 'SET_PAGE_DATA': {
      const { uuid, pubday, titles } = action.value;
      return setPage(state, uuid, { titles, pubday, uuid: String(uuid) });
    }
    case 'DELETE_PAGE_DATA': {
      // Takes the entry out of a copy; an id that is not in the list changes nothing.
      const { [action.value.uuid]: removed, ...pagelist } = state.pagelist;
      return removed ? { ...state, pagelist } : state;
    }
    case 'SET_ARTICLE_DATA': {
      const { uuid, data } = action.value;
      const previous = state.articlelist[uuid];
      // The day compared and stored is the one in `data`, not the one beside it in the action. An
      // article that comes with another day replaces its entry.
      return previous?.articleLoaded && previous.pubday === data.pubday
        ? state
        : { ...state, articlelist: { ...state.articlelist, [uuid]: { articleLoaded: true, pubday: data.pubday } } };
    }
    case 'SET_ARTICLE_IMAGE_PREVIEW_LOADED': {
      const { uuid, loaded } = action.value;
      return state.articleImageList[uuid]?.previewLoaded === loaded
        ? state
        : { ...state, articleImageList: { ...state.articleImageList, [uuid]: { previewLoaded: loaded } } };
    }
    case 'SET_PUBLICATION_DAY':
      // A new day drops the edition together with the lists, so edition data has to be set after
      // the day, not before.
      return state.pubday === action.value ? state : { ...defaults, pubday: action.value ?? '' };
    case 'SET_EDITION_DATA': {
      const { name = '', publicationDay = '' } = action.value;
      // Only the labels change here; the lists stay.
      return state.edition === name && state.pubday === publicationDay
        ? state
        : { ...state, edition: name, pubday: publicationDay };
    }
    case 'SET_MAIN_EDITION':
      // The counterpart of a new day: the edition is set, and the day is emptied along with the
      // lists.
      return state.edition === action.value?.name ? state : { ...defaults, edition: action.value?.name ?? '' };
    case 'RESET_PUBDAY_EDITION_DATA': {
      const { pubday, edition } = state;
      // Ids without an entry fall out: with `otherPages` 7 and 8 and only 7 in `pagelist`, `kept`
      // holds page 7 alone.
      const kept = action.value.otherPages.flatMap((id) => {
        const page = state.pagelist[id];
        return page ? [[id, page] as const] : [];
      });
      // With pages kept, day and edition stay too; without any, they are emptied as well. Articles
      // and images go in either case.
      return kept.length > 0
        ? { ...defaults, pubday, edition, pagelist: Object.fromEntries(kept) }
        : keepEqual(state, defaults);
    }
    case 'RESET_PUBDAY_DATA':
    case 'CLEAR_PAPER_DATA':
      return keepEqual(state, defaults);
    default:
      return state;
  }
}

function setPage(state: ContentDataState, id: PageId, change: PageLoadState): ContentDataState {
  const previous = state.pagelist[id];
  // The next line relies on getting `previous` itself back when the change brings nothing new.
  // Fields that the change does not name survive: `pdfLoaded` stays when `previewLoaded` is set.
  const page = previous ? keepEqual(previous, { ...previous, ...change }) : change;
  return page === previous ? state : { ...state, pagelist: { ...state.pagelist, [id]: page } };
}
