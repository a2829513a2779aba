import {
  SET_TUTORIAL_HOME_SCREEN,
  SET_TUTORIAL_SCREEN,
  START_TUTORIAL,
  STOP_TUTORIAL,
  TUTORIAL_ABOUT_TO_NAVIGATE_TO_NEXT_STEP,
  TUTORIAL_ABOUT_TO_NAVIGATE_TO_PREVIOUS_STEP,
  TUTORIAL_NEXT_STEP,
  TUTORIAL_PREVIOUS_STEP,
} from './actionTypes';
import type { TutorialScreen } from './types';

/** Again from the first step of the current screen. */
export const startTutorialAction = () => ({ type: START_TUTORIAL });
/** Anew on the home screen, whatever was finished before. */
export const startTutorialHomeAction = () => ({ type: SET_TUTORIAL_HOME_SCREEN });
export const stopTutorialAction = () => ({ type: STOP_TUTORIAL });
export const setTutorialScreen = (screen: TutorialScreen) => ({ type: SET_TUTORIAL_SCREEN, payload: screen });

// A store without a suggested order has no express-order step, a user with one store nothing to select.

export const tutorialNextStepAction = (skipExpressOrder: boolean, skipStoreSelection: boolean) => ({
  type: TUTORIAL_NEXT_STEP,
  payload: { skipExpressOrder, skipStoreSelection },
});
export const tutorialPreviousStepAction = (skipExpressOrder: boolean, skipStoreSelection: boolean) => ({
  type: TUTORIAL_PREVIOUS_STEP,
  payload: { skipExpressOrder, skipStoreSelection },
});
export const tutorialAboutToNavigateToNextStepAction = (skipExpressOrder: boolean) => ({
  type: TUTORIAL_ABOUT_TO_NAVIGATE_TO_NEXT_STEP,
  payload: { skipExpressOrder },
});
export const tutorialAboutToNavigateToPreviousStepAction = (skipExpressOrder: boolean) => ({
  type: TUTORIAL_ABOUT_TO_NAVIGATE_TO_PREVIOUS_STEP,
  payload: { skipExpressOrder },
});

export type TutorialAction = ReturnType<
  | typeof startTutorialAction
  | typeof startTutorialHomeAction
  | typeof stopTutorialAction
  | typeof setTutorialScreen
  | typeof tutorialNextStepAction
  | typeof tutorialPreviousStepAction
  | typeof tutorialAboutToNavigateToNextStepAction
  | typeof tutorialAboutToNavigateToPreviousStepAction
>;
