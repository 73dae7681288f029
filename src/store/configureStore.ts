/*
 * Puts the store together from the slice reducers, two middlewares of its own and the batching of
 * notifications, and connects it with the persistence. Restored slices come in as an action like
 * any other. What the app fills in by itself is reported to ownState, which the persistence reads
 * beside the state. The store is usable at once, while restoring goes on.
 */
import { combineReducers, configureStore as createStore, isAction, type Middleware } from '@reduxjs/toolkit';
import { setI18nConfig } from '@/foundation/texts/locale';
import type { AppStateEvents } from '@/platform/appState/types';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import type { SecureStorage } from '@/platform/secureStorage/types';
import { batch, batchEnhancer } from './batch';
import { isFillingIn } from './fillIn';
import { createOwnState } from './persistence/ownState';
import type { Members } from './persistence/recordText';
import { type Persistence, startPersistence } from './persistence/startPersistence';
import { reducers } from './reducers';
import type { AppAction, AppStore, RootState } from './types';

const restoreSlices = (slices: Record<string, Members>) => ({ type: 'RESTORE_SLICES', slices }) as const;
type RestoreAction = ReturnType<typeof restoreSlices>;

const reduceSlices = combineReducers(reducers);
const rootReducer = (state: RootState | undefined, action: AppAction | RestoreAction): RootState => {
  // Restored slices replace the present ones as a whole, past their reducers; slices that the
  // action doesn't name stay as they are.
  if (action.type !== 'RESTORE_SLICES') return reduceSlices(state, action);
  return { ...(state as RootState), ...action.slices };
};

/** Screens that hear of a new language file must find its texts. */
const installTexts: Middleware<object, RootState> = (store) => (next) => (action) => {
  const { translations } = store.getState().language;
  let result: unknown;
  // The batch holds the subscribers back until setI18nConfig has run. Without it they would render
  // with the old texts right after next(action).
  batch(() => {
    result = next(action);
    const updated = store.getState().language.translations;
    if (updated !== translations) setI18nConfig(updated);
  });
  return result;
};

type Platform = { keyValueStore: KeyValueStore; secureStorage: SecureStorage; appState?: AppStateEvents };

/** Creates the app's store and starts to restore what it held before. */
export function configureStore({ keyValueStore, secureStorage, appState }: Platform): {
  store: AppStore;
  persistence: Persistence;
} {
  // Refers to ownState, which is created further down from the store's first state. No action may
  // be dispatched before that line.
  const noteFilledIn: Middleware<object, RootState> = (api) => (next) => (action) => {
    const before = api.getState();
    const result = next(action);
    // For SET_CONFIG the second state takes just settingsReducer from the new one, so changes to
    // other slices by this action aren't noted as filled in.
    if (isFillingIn()) ownState.fill(before, api.getState());
    else if (isAction(action) && action.type === 'SET_CONFIG') {
      // A new configuration fills settings that the reader has not touched.
      ownState.fill(before, { ...before, settingsReducer: api.getState().settingsReducer });
    }
    return result;
  };
  const store = createStore({
    reducer: rootReducer,
    middleware: (defaults) =>
      defaults({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false }).concat(
        installTexts,
        noteFilledIn,
      ),
    enhancers: (defaults) => defaults({ autoBatch: false }).concat(batchEnhancer),
    devTools: false,
  });
  const ownState = createOwnState(store.getState());
  // Restoring goes through store.dispatch and thus through installTexts, so restored translations
  // are installed too.
  const persistence = startPersistence(
    { ...store, getOwnState: ownState.read, apply: (slices) => store.dispatch(restoreSlices(slices)) },
    keyValueStore,
    secureStorage,
  );
  // Leaving the foreground may be the last chance to write, so what is pending is written at every
  // state but 'active'.
  appState?.onChange((state) => {
    if (state !== 'active') void persistence.flush();
  });
  return { store, persistence };
}
