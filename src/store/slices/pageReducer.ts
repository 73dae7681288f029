import type { PageEntry } from '@/foundation/records/page';

export type PageState = {
  /** `page` of the page that the PDF reader shows. */
  curPage: number;
  /** The page itself: numbers can come twice. */
  curPageId?: PageEntry['id'];
};

const defaults: PageState = { curPage: 0 };

export const setCurrentPage = (value: number, id?: PageEntry['id']) => ({ type: 'SET_CUR_PAGE', value, id }) as const;

export function pageReducer(state = defaults, action: ReturnType<typeof setCurrentPage>): PageState {
  if (action.type !== 'SET_CUR_PAGE') return state;
  const { value: curPage, id: curPageId } = action;
  return state.curPage === curPage && state.curPageId === curPageId ? state : { curPage, curPageId };
}
