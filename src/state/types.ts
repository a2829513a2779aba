/*
 * Derives the state and action types from the root reducer, so that a slice or an action added
 * there reaches thunks and dispatch without a second declaration.
 */
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';

import type { rootReducer } from './rootReducer';

export type RootState = ReturnType<typeof rootReducer>;
/** Every plain action that a slice answers. */
export type AppAction = Parameters<typeof rootReducer>[1];
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, AppAction>;
export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>;
