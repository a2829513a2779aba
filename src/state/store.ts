import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { rootReducer } from './rootReducer';
import { keepSlices, readKeptSlices } from './storage/persistence';
import type { AppAction, AppDispatch, RootState } from './types';

// The type of combined reducers has no place for a state to start with.
const reducer = (state: RootState | undefined, action: AppAction): RootState => rootReducer(state, action);

/** A state store that keeps nothing on the device. Without a state it starts from the initial records. */
export const createAppStore = (state?: RootState) =>
  createStore(reducer, state, applyMiddleware<AppDispatch, RootState>(thunk));

export type AppStore = ReturnType<typeof createAppStore>;

/** The app's state store as the last run left it. Made once; nothing is drawn before it is there. */
export async function configureStore(): Promise<AppStore> {
  const store = createAppStore(await readKeptSlices(createAppStore().getState()));
  keepSlices(store);
  return store;
}
