import type { SharedAction } from '@/state/sharedActionTypes';

import type { VistrelState } from './types';

// Loading from the start, so that no screen says "no tasks" before the first answer.
const initialState: VistrelState = { isLoadingVistrelTarget: true, targets: {}, photos: null };

export const vistrelReducer = (state = initialState, _action: SharedAction): VistrelState => state;
