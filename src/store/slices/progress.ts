/**
 * Records how far the download of each edition has come. Each report overwrites the edition's
 * entry and leaves the others alone.
 */
export type ProgressState = {
  /** Download progress in percent by edition `uuid`; 0 is none. */
  data: Record<string, { pubday: string; loadingProgress: number }>;
};

const defaults: ProgressState = { data: {} };

export const setProgress = (value: { pubday: string; uuid: string; progress: number }) =>
  ({ type: 'SET_PROGRESS', value }) as const;

export function progress(state = defaults, action: ReturnType<typeof setProgress>): ProgressState {
  if (action.type !== 'SET_PROGRESS') return state;
  const { pubday, uuid, progress: loadingProgress } = action.value;
  const previous = state.data[uuid];
  // A repeated report keeps the state object. The first one for a `uuid` finds no entry and passes
  // on.
  if (previous?.pubday === pubday && previous.loadingProgress === loadingProgress) return state;
  return { ...state, data: { ...state.data, [uuid]: { pubday, loadingProgress } } };
}
