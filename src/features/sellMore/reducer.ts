import type { SharedAction } from '@/state/sharedActionTypes';

/** The challenges themselves are in the activity slice. */
type SellMoreState = Record<string, never>;

const initialState: SellMoreState = {};

export const sellMoreReducer = (state = initialState, _action: SharedAction): SellMoreState => state;
