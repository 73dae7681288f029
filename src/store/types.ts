import type {
  ActionFromReducersMapObject,
  StateFromReducersMapObject,
  ThunkAction,
  ThunkDispatch,
} from '@reduxjs/toolkit';
import type { reducers } from './reducers';

export type RootState = StateFromReducersMapObject<typeof reducers>;
export type AppAction = ActionFromReducersMapObject<typeof reducers>;
export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, AppAction>;

export type AppStore = {
  dispatch: AppDispatch;
  getState(): RootState;
  subscribe(listener: () => void): () => void;
};
