/**
 * Holds a single percentage, apart from the progress kept per edition. It can be set or put back
 * to 0, and either action returns the same state when the number would not change.
 */
export type ProgressSimpleState = {
  /** Percent of the static files that are loaded. */
  progress: number;
};

const defaults: ProgressSimpleState = { progress: 0 };

export const setProgressSimple = (value: number) => ({ type: 'SET_PROGRESS_SIMPLE', value }) as const;
export const resetProgressSimple = () => ({ type: 'RESET_PROGRESS_SIMPLE' }) as const;

export type ProgressSimpleAction = ReturnType<typeof setProgressSimple | typeof resetProgressSimple>;

export function progressSimple(state = defaults, action: ProgressSimpleAction): ProgressSimpleState {
  switch (action.type) {
    case 'SET_PROGRESS_SIMPLE':
      return state.progress === action.value ? state : { progress: action.value };
    case 'RESET_PROGRESS_SIMPLE':
      // Handing out the shared `defaults` object is fine as long as nobody writes to a state.
      return state.progress === 0 ? state : defaults;
    default:
      return state;
  }
}
