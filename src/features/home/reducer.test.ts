/*
 * Runs the reducer through whole walks instead of single actions: Home forwards and back under
 * each combination of skips, then the ways in which a screen becomes finished.
 */
import {
  setTutorialScreen,
  startTutorialHomeAction,
  stopTutorialAction,
  tutorialAboutToNavigateToNextStepAction,
  tutorialNextStepAction,
  tutorialPreviousStepAction,
} from './actions';
import { tutorialReducer } from './reducer';

const started = tutorialReducer(undefined, startTutorialHomeAction());

test.each([
  { skipExpressOrder: true, skipStoreSelection: true, steps: [0, 1, 2, 5] },
  { skipExpressOrder: true, skipStoreSelection: false, steps: [0, 1, 2, 4, 5] },
  { skipExpressOrder: false, skipStoreSelection: true, steps: [0, 1, 2, 3, 5] },
  { skipExpressOrder: false, skipStoreSelection: false, steps: [0, 1, 2, 3, 4, 5] },
])('home goes by $steps and back again', ({ skipExpressOrder, skipStoreSelection, steps }) => {
  let state = started;
  for (const step of steps) {
    // The check comes before the move, so it also shows that standing on step 5 doesn't finish the
    // screen; leaving it does.
    expect(state).toMatchObject({ tutorialStep: step, finishedScreens: [] });
    state = tutorialReducer(state, tutorialNextStepAction(skipExpressOrder, skipStoreSelection));
  }
  expect(state).toMatchObject({ tutorialStep: 6, finishedScreens: ['home'] });

  // The walk back starts from 6, one past the last step, and must meet the same steps in reverse.
  for (const step of steps.toReversed()) {
    state = tutorialReducer(state, tutorialPreviousStepAction(skipExpressOrder, skipStoreSelection));
    expect(state.tutorialStep).toBe(step);
  }
});

test('a screen is finished at its last step or when the user stops', () => {
  const atTheEnd = { ...started, screen: 'rewards', tutorialStep: 2 } as const;
  const leaving = tutorialReducer(atTheEnd, tutorialAboutToNavigateToNextStepAction(true));
  // Step 2 is the last of the rewards, so leaving for another screen finishes them although
  // `tutorialStep` itself stays.
  expect(leaving).toMatchObject({ tutorialStep: 2, aboutToNavigateToStep: 1, finishedScreens: ['rewards'] });

  // Stopping finishes the current screen whatever its step, and keeps its name while the counters
  // return to 0.
  const stopped = tutorialReducer(tutorialReducer(leaving, setTutorialScreen('activities')), stopTutorialAction());
  expect(stopped).toEqual({
    showTutorial: false,
    tutorialStep: 0,
    aboutToNavigateToStep: 0,
    screen: 'activities',
    finishedScreens: ['rewards', 'activities'],
  });
});
