/*
 * Derives the state and action types from the `reducers` map, so a slice added there is known here
 * without an edit. Typing `dispatch` as `AppDispatch` lets the store accept thunks too.
 */
import type {
  ActionFromReducersMapObject,
  StateFromReducersMapObject,
  Store,
  ThunkAction,
  ThunkDispatch,
  UnknownAction,
} from '@reduxjs/toolkit';
import type { reducers } from './reducers';

export type RootState = StateFromReducersMapObject<typeof reducers>;
export type AppAction = ActionFromReducersMapObject<typeof reducers>;
export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, AppAction>;

export type AppStore = Store<RootState, UnknownAction> & { dispatch: AppDispatch };
