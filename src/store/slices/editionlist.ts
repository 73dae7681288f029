import type { InterstitialEntry } from '@/foundation/records/interstitial';
import type { EditionRecord, PageEntry } from '@/foundation/records/page';
import type { SharedAction } from '../sharedActions';

/** What the app knows of one edition on one day. An unset flag reads like false unless it says otherwise. */
export type EditionLoadState = {
  pubday?: string;
  edition?: string;
  /** Where the PDF reader opens; negative for an inlay page. */
  pageno?: number;
  /**
   * The page of that number, as far as it is known which: numbers can come twice. Made anew whenever somebody asks for a
   * page, so that an open reader goes there even when it was the last one asked for.
   */
  askedPage?: { id?: PageEntry['id'] };
  /** To be checked and loaded. */
  hasToLoad?: boolean;
  /** The page list is in place; the page files may be downloaded. */
  loadContent?: boolean;
  /** The page list is being requested; unset until it was checked in this run. */
  isLoading?: boolean;
  /** The files are being downloaded. */
  contentIsLoading?: boolean;
  isLoaded?: boolean;
  /** The ".exists" marker is on the device. */
  infilesystem?: boolean;
  /** The ".read" marker is on the device. */
  isread?: boolean;
  /** The stored edition is being restored; unset until it was tried. */
  loadingFromFilesystem?: boolean;
  abortLoading?: boolean;
  /** Whole megabytes that the device had left when that was too little for the edition; 0 when nothing more fitted. */
  spaceLeft?: number;
  /** The cover is to be fetched (again). */
  checkPreview?: boolean;
  /** When the cover was last fetched or found, in milliseconds; 1 when a check ended without one. */
  newpreviewLoaded?: number;
  previewUuid?: string;
  interstitial?: InterstitialEntry[];
  interstitialIsLoading?: boolean;
  /** Unset until the inlays were looked up. */
  inlayData?: EditionRecord[];
};

export type EditionListState = {
  /** By `uuid` of the edition. */
  data: Record<string, EditionLoadState>;
};

const defaults: EditionListState = { data: {} };

export const setEditionHasToLoad = (pubday: string, name: string, uuid: string, hasToLoad: boolean) =>
  ({ type: 'SET_EDITION_HAS_TO_LOAD', value: { pubday, name, uuid, hasToLoad } }) as const;
export const setEditionLoadContent = (pubday: string, name: string, uuid: string, load: boolean) =>
  ({ type: 'SET_EDITION_LOAD_CONTENT', value: { pubday, name, uuid, load } }) as const;
export const setEditionDataIsLoading = (pubday: string, name: string, uuid: string, isLoading: boolean) =>
  ({ type: 'SET_EDITION_ISLOADING', value: { pubday, name, uuid, isLoading } }) as const;
export const setEditionContentIsLoading = (pubday: string, name: string, uuid: string, isLoading: boolean) =>
  ({ type: 'SET_EDITION_CONTENT_IS_LOADING', value: { pubday, name, uuid, isLoading } }) as const;
export const setEditionIsLoaded = (pubday: string, name: string, uuid: string, loaded: boolean) =>
  ({ type: 'SET_EDITION_IS_LOADED', value: { pubday, name, uuid, loaded } }) as const;
export const setEditionIsInFilesystem = (pubday: string, name: string, uuid: string, infilesystem: boolean) =>
  ({ type: 'SET_EDITION_IS_IN_FILESYSTEM', value: { pubday, name, uuid, infilesystem } }) as const;
export const setEditionIsRead = (pubday: string, name: string, uuid: string, isread: boolean) =>
  ({ type: 'SET_EDITION_IS_READ', value: { pubday, name, uuid, isread } }) as const;
export const setLoadingEditionDataFromFilesystem = (pubday: string, name: string, uuid: string, loading: boolean) =>
  ({ type: 'SET_LOADING_EDITION_DATA_FROM_FILESYSTEM', value: { pubday, name, uuid, loading } }) as const;
export const setEditionPageno = (
  pubday: string,
  name: string,
  uuid: string,
  pageno?: number,
  pageId?: PageEntry['id'],
) => ({ type: 'SET_EDITION_PAGE_NO', value: { pubday, name, uuid, pageno, pageId } }) as const;
export const setEditionInterstitial = (
  pubday: string,
  name: string,
  uuid: string,
  interstitial?: InterstitialEntry[],
) => ({ type: 'SET_EDITION_INTERSTITIAL', value: { pubday, name, uuid, interstitial } }) as const;
export const setEditionInterstitialIsLoading = (pubday: string, name: string, uuid: string, isLoading: boolean) =>
  ({ type: 'SET_EDITION_INTERSTITIAL_IS_LOADING', value: { pubday, name, uuid, isLoading } }) as const;
export const setEditionInlayData = (pubday: string, name: string, uuid: string, inlayData?: EditionRecord[]) =>
  ({ type: 'SET_EDITION_INLAY_DATA', value: { pubday, name, uuid, inlayData } }) as const;
export const setEditionSpaceLeft = (pubday: string, name: string, uuid: string, spaceLeft?: number) =>
  ({ type: 'SET_EDITION_SPACE_LEFT', value: { pubday, name, uuid, spaceLeft } }) as const;
export const setEditionAbortLoading = (pubday: string, uuid: string, abortLoading: boolean) =>
  ({ type: 'SET_EDITION_ABORT_LOADING', value: { pubday, uuid, abortLoading } }) as const;
export const incrEditionPreviewLoaded = (pubday: string, name: string, uuid: string, previewUuid?: string) =>
  ({ type: 'INCR_EDITION_PREVIEW_LOADED', value: { pubday, name, uuid, previewUuid } }) as const;
export const setCheckEditionPreview = (pubday: string, name: string, uuid: string, checkFlag: boolean) =>
  ({ type: 'CHECK_EDITION_PREVIEW', value: { pubday, name, uuid, checkFlag } }) as const;
export const resetPreviewLoaded = () => ({ type: 'RESET_PREVIEW_LOADED' }) as const;

export type EditionListAction =
  | ReturnType<
      | typeof setEditionHasToLoad
      | typeof setEditionLoadContent
      | typeof setEditionDataIsLoading
      | typeof setEditionContentIsLoading
      | typeof setEditionIsLoaded
      | typeof setEditionIsInFilesystem
      | typeof setEditionIsRead
      | typeof setLoadingEditionDataFromFilesystem
      | typeof setEditionPageno
      | typeof setEditionInterstitial
      | typeof setEditionInterstitialIsLoading
      | typeof setEditionInlayData
      | typeof setEditionSpaceLeft
      | typeof setEditionAbortLoading
      | typeof incrEditionPreviewLoaded
      | typeof setCheckEditionPreview
      | typeof resetPreviewLoaded
    >
  | SharedAction;

export function editionlist(state = defaults, action: EditionListAction): EditionListState {
  switch (action.type) {
    case 'SET_EDITION_HAS_TO_LOAD':
      return setEntry(state, action.value, { hasToLoad: action.value.hasToLoad });
    case 'SET_EDITION_LOAD_CONTENT':
      return setEntry(state, action.value, { loadContent: action.value.load });
    case 'SET_EDITION_ISLOADING':
      return setEntry(state, action.value, { isLoading: action.value.isLoading });
    case 'SET_EDITION_CONTENT_IS_LOADING':
      return setEntry(state, action.value, { contentIsLoading: action.value.isLoading });
    case 'SET_EDITION_IS_LOADED':
      return setEntry(state, action.value, { isLoaded: action.value.loaded });
    case 'SET_EDITION_IS_IN_FILESYSTEM':
      return setEntry(state, action.value, { infilesystem: action.value.infilesystem });
    case 'SET_EDITION_IS_READ':
      return setEntry(state, action.value, { isread: action.value.isread });
    case 'SET_LOADING_EDITION_DATA_FROM_FILESYSTEM':
      return setEntry(state, action.value, { loadingFromFilesystem: action.value.loading });
    case 'SET_EDITION_PAGE_NO': {
      const { pageno, pageId: id } = action.value;
      return setEntry(state, action.value, { pageno, askedPage: pageno === undefined ? undefined : { id } }, {});
    }
    case 'SET_EDITION_INTERSTITIAL':
      return setEntry(state, action.value, { interstitial: action.value.interstitial }, {});
    case 'SET_EDITION_INTERSTITIAL_IS_LOADING':
      return setEntry(state, action.value, { interstitialIsLoading: action.value.isLoading }, {});
    case 'SET_EDITION_INLAY_DATA':
      return setEntry(state, action.value, { inlayData: action.value.inlayData }, {});
    case 'SET_EDITION_SPACE_LEFT':
      return setEntry(state, action.value, { spaceLeft: action.value.spaceLeft });
    case 'SET_EDITION_ABORT_LOADING': {
      const { uuid, abortLoading } = action.value;
      return state.data[uuid] ? setEntry(state, { ...action.value, name: '' }, { abortLoading }) : state;
    }
    case 'INCR_EDITION_PREVIEW_LOADED':
      return setEntry(state, action.value, {
        newpreviewLoaded: Date.now(),
        previewUuid: action.value.previewUuid ?? '',
      });
    case 'CHECK_EDITION_PREVIEW': {
      const { uuid, pubday, checkFlag } = action.value;
      // Loading waits for a cover stamp: a check that ended without a cover must not hold it up.
      const stamp = state.data[uuid]?.newpreviewLoaded || (checkFlag === false ? 1 : undefined);
      return setEntry(state, action.value, {
        checkPreview: checkFlag,
        pubday,
        ...(stamp === undefined ? {} : { newpreviewLoaded: stamp }),
      });
    }
    case 'RESET_PREVIEW_LOADED':
      return removeFields(state, ['previewUuid']);
    case 'SET_PUBLICATION_DAY':
    case 'SET_MAIN_EDITION':
      return removeFields(state, ['isLoaded', 'hasToLoad', 'loadContent']);
    case 'RESET_PUBDAY_EDITION_DATA': {
      const { pubday, edition } = action.value;
      const entries = Object.entries(state.data);
      const kept = entries.filter(([, entry]) => entry.pubday !== pubday || entry.edition !== edition);
      return kept.length === entries.length ? state : { ...state, data: Object.fromEntries(kept) };
    }
    case 'RESET_PUBDAY_DATA':
    case 'CLEAR_PAPER_DATA':
    case 'RESET_SESSION_DATA':
      return Object.keys(state.data).length === 0 ? state : defaults;
    default:
      return state;
  }
}

/** Writes fields of an edition's entry; an entry made for it also gets the fields of `created`. */
function setEntry(
  state: EditionListState,
  { pubday, name, uuid }: { pubday: string; name: string; uuid: string },
  change: EditionLoadState,
  created: EditionLoadState = { pageno: 1 },
): EditionListState {
  const previous = state.data[uuid];
  if (previous && hasFields(previous, change)) return state;
  const entry = previous ? { ...previous, ...change } : { pubday, edition: name, ...created, ...change };
  return { ...state, data: { ...state.data, [uuid]: entry } };
}

function hasFields(entry: EditionLoadState, change: EditionLoadState): boolean {
  const current: Record<string, unknown> = entry;
  return Object.entries(change).every(([field, value]) => Object.is(current[field], value));
}

function removeFields(state: EditionListState, fields: (keyof EditionLoadState)[]): EditionListState {
  let changed = false;
  const data: Record<string, EditionLoadState> = {};
  for (const [uuid, entry] of Object.entries(state.data)) {
    if (fields.some((field) => field in entry)) {
      changed = true;
      const rest = { ...entry };
      for (const field of fields) delete rest[field];
      data[uuid] = rest;
    } else data[uuid] = entry;
  }
  return changed ? { ...state, data } : state;
}
