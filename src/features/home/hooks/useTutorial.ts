/*
 * Joins the tutorial's state with the actions that move it, and decides which steps this user
 * passes over. The same pair of flags goes with the next and the previous step, so the way back
 * leaves out what the way there did.
 */
import {
  startTutorialAction,
  startTutorialHomeAction,
  stopTutorialAction,
  tutorialNextStepAction,
  tutorialPreviousStepAction,
} from '@/features/home/actions';
import { tutorialScreens } from '@/features/home/tutorialScreens';
import { useMexicoSuggestedOrder } from '@/features/suggestedOrder/hooks/useMexicoSuggestedOrder';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** Reads and moves the walk over the main screens. Only Home has steps that can be passed over. */
export function useTutorial() {
  const dispatch = useAppDispatch();
  const tutorial = useAppSelector(state => state.tutorial);
  const hasOneStore = useAppSelector(state => state.store.allStores.length === 1);
  const { suggestedOrders } = useMexicoSuggestedOrder();
  // The state starts with an empty screen, which counts as Home.
  const isHome = !tutorial.screen || tutorial.screen === tutorialScreens.Home;
  // The order matters, as the actions take them by position: first the express order, then the
  // store selection.
  const skips = [isHome && suggestedOrders.length === 0, isHome && hasOneStore] as const;

  return {
    ...tutorial,
    startTutorial: () => dispatch(startTutorialAction()),
    startHomeTutorial: () => dispatch(startTutorialHomeAction()),
    stopTutorial: () => dispatch(stopTutorialAction()),
    tutorialNextStep: () => dispatch(tutorialNextStepAction(...skips)),
    tutorialPreviousStep: () => dispatch(tutorialPreviousStepAction(...skips)),
  };
}
