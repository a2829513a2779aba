import type { ValueOf } from '@/utils/values';

import type { tutorialScreens } from './tutorialScreens';

export type TutorialScreen = ValueOf<typeof tutorialScreens>;

export interface TutorialState {
  showTutorial: boolean;
  /** Step within the current screen's walk-through. */
  tutorialStep: number;
  /** Counts the steps that lead to another screen. */
  aboutToNavigateToStep: number;
  /** The screen whose walk-through runs, '' without one. */
  screen: TutorialScreen | '';
  /** In the order finished; a screen may stand here more than once. */
  finishedScreens: (TutorialScreen | '')[];
}
