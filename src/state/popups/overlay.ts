import { isSessionOver, type Outcome } from '@/api/outcome';
import { getAPIErrorMessage } from '@/config/codes/errorMessages';
import { responseStatus } from '@/config/codes/responseStatus';
import type { AppThunk } from '@/state/types';

const OVERLAY_SHOW = 'OVERLAY_SHOW' as const;
const OVERLAY_HIDE = 'OVERLAY_HIDE' as const;

const shownAfter = 500;
const hiddenAfter = 5000;

const overlayShown = (message: string) => ({ type: OVERLAY_SHOW, payload: message });

export const hideOverlayAction = () => ({ type: OVERLAY_HIDE });

/** What a back end answered to a refused call; `msg` is a business code. */
type Refusal = { msg?: string } | '' | null | undefined;

function messageOf(error: string | Refusal, mapCode: boolean): string {
  if (mapCode) return getAPIErrorMessage(typeof error === 'object' ? error?.msg : undefined);
  return typeof error === 'string' && error ? error : getAPIErrorMessage(responseStatus.BAD_REQUEST);
}

/** Shows an error for a moment: the text of the given translation key, else that something went wrong. */
export function showOverlayAction(message?: string | null): AppThunk;
/** With `mapCode` the text is that of the answer's business code. */
export function showOverlayAction(refusal: Refusal, mapCode: true): AppThunk;
export function showOverlayAction(error?: string | Refusal, mapCode = false): AppThunk {
  const message = messageOf(error, mapCode);
  return dispatch => {
    // Each call keeps both of its timers, so an earlier one may hide what a later one shows.
    setTimeout(() => dispatch(overlayShown(message)), shownAfter);
    setTimeout(() => dispatch(hideOverlayAction()), hiddenAfter);
  };
}

/** Shows that a load has failed. When only the session had run out, its renewal sees to what is missing. */
export const showFailureAction =
  (answer: Outcome<unknown>): AppThunk =>
  dispatch => {
    if (!isSessionOver(answer)) dispatch(showOverlayAction());
  };

interface OverlayState {
  showOverlay: boolean;
  basketOverlay: boolean;
  /** A translation key. */
  errorMsg: string;
}

const hidden: OverlayState = { showOverlay: false, basketOverlay: false, errorMsg: '' };

type OverlayAction = ReturnType<typeof overlayShown | typeof hideOverlayAction>;

export function overlayReducer(state = hidden, action: OverlayAction): OverlayState {
  switch (action.type) {
    case OVERLAY_SHOW:
      return { ...state, showOverlay: true, errorMsg: action.payload };
    case OVERLAY_HIDE:
      return hidden;
    default:
      return state;
  }
}
