/*
 * Keeps the place in the tutorial: the screen, the step within it, a separate count of moves
 * between screens, and the screens already finished. Changing the screen leaves the step alone, so
 * a walk on a new screen begins at 0 only after a start action. Whether a screen is finished is
 * judged by the state before the move.
 */
import type { TutorialAction } from './actions';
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
import { tutorialScreens } from './tutorialScreens';
import type { TutorialScreen, TutorialState } from './types';

const initialState: TutorialState = {
  showTutorial: false,
  tutorialStep: 0,
  aboutToNavigateToStep: 0,
  screen: '',
  finishedScreens: [],
};

/**
 * The skips are applied without a look at the screen, so whoever sends a step must pass false for
 * both outside Home.
 */
interface Skipped {
  skipExpressOrder: boolean;
  skipStoreSelection: boolean;
}

/** On the home screen step 3 is about express orders and step 4 about the store selection; not every user has both. */
function stepSize(step: number, direction: 'next' | 'previous', { skipExpressOrder, skipStoreSelection }: Skipped) {
  // These are the steps on either side of the gap. With both skipped they are 2 and 5, so next
  // adds 3 at step 2 and previous takes 3 off at step 5. With neither they are 3 and 4, an
  // ordinary step of 1.
  const before = skipExpressOrder ? 2 : 3;
  const after = skipStoreSelection ? 5 : 4;
  return step === (direction === 'next' ? before : after) ? after - before : 1;
}

/** The last step of each walk-through; that of the activities ends only when the user stops it. */
const lastSteps: Partial<Record<TutorialScreen | '', number>> = {
  [tutorialScreens.Rewards]: 2,
  [tutorialScreens.Account]: 4,
  [tutorialScreens.Home]: 5,
  [tutorialScreens.Order]: 3,
};

/**
 * Compares the step being left: going from 5 to 6 on Home adds 'home'. A screen without an entry
 * gives undefined, which equals no step.
 */
const finishedAfter = ({ screen, tutorialStep, finishedScreens }: TutorialState) =>
  lastSteps[screen] === tutorialStep ? [...finishedScreens, screen] : finishedScreens;

/** The walk over the main screens. */
export function tutorialReducer(state = initialState, action: TutorialAction): TutorialState {
  switch (action.type) {
    case SET_TUTORIAL_HOME_SCREEN:
      // Starting at Home forgets the finished screens; the plain start below keeps them along with
      // the current screen.
      return { ...initialState, showTutorial: true, screen: tutorialScreens.Home };
    case START_TUTORIAL:
      return { ...state, showTutorial: true, tutorialStep: 0, aboutToNavigateToStep: 0 };
    case SET_TUTORIAL_SCREEN:
      return { ...state, screen: action.payload };
    case STOP_TUTORIAL:
      return { ...initialState, screen: state.screen, finishedScreens: [...state.finishedScreens, state.screen] };
    case TUTORIAL_NEXT_STEP:
      return {
        ...state,
        tutorialStep: state.tutorialStep + stepSize(state.tutorialStep, 'next', action.payload),
        finishedScreens: finishedAfter(state),
      };
    case TUTORIAL_PREVIOUS_STEP:
      // Going back doesn't take a screen off the finished list, so passing its last step again
      // adds it a second time.
      return { ...state, tutorialStep: state.tutorialStep - stepSize(state.tutorialStep, 'previous', action.payload) };
    case TUTORIAL_ABOUT_TO_NAVIGATE_TO_NEXT_STEP:
      return {
        ...state,
        aboutToNavigateToStep: state.aboutToNavigateToStep + 1,
        finishedScreens: finishedAfter(state),
      };
    case TUTORIAL_ABOUT_TO_NAVIGATE_TO_PREVIOUS_STEP:
      return { ...state, aboutToNavigateToStep: state.aboutToNavigateToStep - 1 };
    default:
      return state;
  }
}
