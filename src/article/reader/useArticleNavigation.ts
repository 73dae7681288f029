import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useEditionPreviewMode } from '@/account/previewMode';
import { selectConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { storedPageNumber } from '@/foundation/pageNumber';
import type { ArticleRef } from '@/foundation/records/article';
import type { ArticleParams } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { setEditionPageno } from '@/store/slices/editionlist';
import type { AppThunk } from '@/store/types';
import { findPreviewPages, getArticleIndex, getArticleList, removeDuplicateConsecutiveArticles } from './articleList';

const log = applog.extend('useArticleNavigation');

export const DEFAULT_CHANNEL = 'Online';

type Params = Readonly<ArticleParams>;

export type NavigationData = { list: ArticleRef[]; index: number };

/** Without a list of its own the reader goes through the pages of the edition. */
const isPageReading = ({ articleList, pages }: Params) => !articleList?.length && pages !== undefined;

const getIniArticleList = ({ uuid, title, channel = DEFAULT_CHANNEL, articleList }: Params): ArticleRef[] =>
  articleList ?? [{ uuid, title, channel }];

/** An entry without an issue belongs to the one that the reader was opened with. A bookmark's copy lies in none. */
const addIssue = (entry: ArticleRef, { pubday, editionInfo }: Params): ArticleRef =>
  entry.fileUri ? entry : { ...entry, pubday: entry.pubday || pubday, edition: entry.edition ?? editionInfo?.name };

const buildList =
  (params: Params, previewMode: boolean): AppThunk<ArticleRef[]> =>
  (_dispatch, getState) => {
    if (!isPageReading(params)) {
      const readable = getIniArticleList(params).filter(({ allowedPage }) => !previewMode || allowedPage !== false);
      return removeDuplicateConsecutiveArticles(readable.map((entry) => addIssue(entry, params)));
    }
    const { pages = [], channel = DEFAULT_CHANNEL, pubday, editionInfo } = params;
    if (!editionInfo) log.warn('missing editionInfo parameter!');
    const state = getState();
    const options = {
      readingDirection: selectConfig(state, 'pdfView.readingDirection'),
      horizontalToleranz: selectConfig(state, 'pdfView.horizontalToleranz'),
      pageStateList: state.contentData.pagelist,
      channel,
      issue: { name: editionInfo?.name ?? '', publicationDay: pubday ?? '' },
    };
    const readable = previewMode ? findPreviewPages(pages, selectConfig(state, 'previewOptions')) : pages;
    return removeDuplicateConsecutiveArticles(readable.flatMap((page) => getArticleList(page, options)));
  };

/** The list with the article in it. One that the list lacks is shown alone. */
const buildNavigation =
  (params: Params, previewMode: boolean, uuid: string): AppThunk<NavigationData> =>
  (dispatch) => {
    const list = dispatch(buildList(params, previewMode));
    const index = getArticleIndex(list, uuid);
    if (index >= 0) return { list, index };
    const { title, channel = DEFAULT_CHANNEL } = params;
    const entry = { uuid, title: uuid === params.uuid ? title : undefined, channel };
    return { list: [addIssue(entry, params)], index: 0 };
  };

/** Lets the page reader below follow the article that is read. */
function useStoredPage(params: Params, entry: ArticleRef | undefined): void {
  const dispatch = useAppDispatch();
  const { editionInfo, pubday, pages } = params;
  const { name, uuid } = editionInfo ?? {};
  const source = isPageReading(params)
    ? pages?.find(({ page, boxlist }) => page === entry?.page && boxlist?.some((box) => box.uuid === entry?.uuid))
    : undefined;
  const pageno = source && storedPageNumber(source);
  const pageId = source?.id;
  useEffect(() => {
    if (pageno !== undefined && pubday && name && uuid) {
      dispatch(setEditionPageno(pubday, name, uuid, pageno, pageId));
    }
  }, [dispatch, pubday, name, uuid, pageno, pageId]);
}

/** The reader's list and the place in it. Another `generation` means that the place was not reached by turning. */
export function useArticleNavigation(params: Params) {
  const dispatch = useAppDispatch();
  const previewMode = useEditionPreviewMode(params.editionInfo);
  const [known, setKnown] = useState(() => ({
    params,
    previewMode,
    navigationData: dispatch(buildNavigation(params, previewMode, params.uuid)),
    generation: 0,
  }));
  let { navigationData } = known;
  if (known.params !== params || known.previewMode !== previewMode) {
    const { list, index } = navigationData;
    if (known.params !== params) {
      log.info('New navigation params');
      const place = known.previewMode === previewMode ? getArticleIndex(list, params.uuid) : -1;
      navigationData =
        place >= 0 ? { list, index: place } : dispatch(buildNavigation(params, previewMode, params.uuid));
    } else {
      navigationData = dispatch(buildNavigation(params, previewMode, list[index]?.uuid ?? params.uuid));
    }
    setKnown({ params, previewMode, navigationData, generation: known.generation + 1 });
  }

  const { list, index } = navigationData;
  // Ahead of the next render: two quick turns are two articles further.
  const artIndex = useRef(index);
  useLayoutEffect(() => {
    artIndex.current = index;
  }, [index]);

  const setArticleIndex = (next: number) => {
    artIndex.current = next;
    setKnown((state) => ({ ...state, navigationData: { ...state.navigationData, index: next } }));
  };

  // A function: whoever read the changing value itself would be made anew at each turn, and all articles with it.
  const getArtIndex = () => artIndex.current;

  useStoredPage(params, list[index]);
  return { navigationData, getArtIndex, setArticleIndex, generation: known.generation };
}
