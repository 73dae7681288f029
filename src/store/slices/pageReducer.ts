export type PageState = {
  /** `page` of the page that the PDF reader shows. */
  curPage: number;
};

const defaults: PageState = { curPage: 0 };

export const setCurrentPage = (value: number) => ({ type: 'SET_CUR_PAGE', value }) as const;

export function pageReducer(state = defaults, action: ReturnType<typeof setCurrentPage>): PageState {
  return action.type !== 'SET_CUR_PAGE' || state.curPage === action.value ? state : { curPage: action.value };
}
