/*
 * Remembers which articles were opened and when. Old entries go when `reorgArticleReadList` is
 * dispatched; nothing here expires by itself.
 */
import { dayjs } from '@/foundation/dayjs';

export type ArticleReadListState = {
  /** Articles that were opened, by `uuid`; `time` in milliseconds. */
  data: Record<string, { uuid: string; time: number }>;
};

const defaults: ArticleReadListState = { data: {} };

const DAYS_KEPT = 7;

export const setArticleAlreadyRead = (uuid: string) =>
  ({ type: 'SET_ARTICLE_ALREADY_READ', value: { uuid, time: Date.now() } }) as const;
export const reorgArticleReadList = () => ({ type: 'REORG_ARTICLE_READ_LIST' }) as const;

export type ArticleReadListAction = ReturnType<typeof setArticleAlreadyRead | typeof reorgArticleReadList>;

export function articleReadList(state = defaults, action: ArticleReadListAction): ArticleReadListState {
  switch (action.type) {
    case 'SET_ARTICLE_ALREADY_READ':
      // Opening an article again replaces its time, so its days start anew.
      return { ...state, data: { ...state.data, [action.value.uuid]: action.value } };
    case 'REORG_ARTICLE_READ_LIST': {
      // Whole days count: on 10 May at 15:00 the limit is 3 May 00:00, so an entry from that
      // minute stays and one from 2 May 23:59 goes.
      const oldest = dayjs().startOf('day').subtract(DAYS_KEPT, 'day').valueOf();
      const entries = Object.entries(state.data);
      const kept = entries.filter(([, { time }]) => time >= oldest);
      return kept.length === entries.length ? state : { ...state, data: Object.fromEntries(kept) };
    }
    default:
      return state;
  }
}
