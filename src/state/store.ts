import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { rootReducer } from './rootReducer';
import { ownStateOf } from './storage/ownState';
import { keepSlices, noteFailedStarts, readLastRun } from './storage/persistence';
import type { AppAction, AppDispatch, RootState } from './types';

// The type of combined reducers has no place for a state to start with.
const reducer = (state: RootState | undefined, action: AppAction): RootState => rootReducer(state, action);

/** A state store that keeps nothing on the device. Without a state it starts from the initial records. */
export const createAppStore = (state?: RootState) =>
  createStore(reducer, state, applyMiddleware<AppDispatch, RootState>(thunk));

export type AppStore = ReturnType<typeof createAppStore>;

/**
 * The app's state store as the last run left it. Made once; nothing is drawn before it is there. What a back end gave
 * can end every start on which it comes back, so after two that failed the app begins without.
 */
export async function configureStore(): Promise<AppStore> {
  const initial = createAppStore().getState();
  const { state, failedStarts } = await readLastRun(initial);
  const isNoted = noteFailedStarts(failedStarts + 1);
  const store = createAppStore(failedStarts < 2 ? state : ownStateOf(state, initial));
  keepSlices(store, state);
  await isNoted;
  return store;
}
