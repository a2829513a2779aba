import type { SharedAction } from '@/state/sharedActionTypes';

import type { TutorialState } from './types';

const initialState: TutorialState = {
  showTutorial: false,
  tutorialStep: 0,
  aboutToNavigateToStep: 0,
  screen: '',
  finishedScreens: [],
};

export const tutorialReducer = (state = initialState, _action: SharedAction): TutorialState => state;
