/*
 * Has one-time codes sent and checks them, leaving in the reward state what went wrong. Both
 * thunks resolve true for an accepted code or request, false for a refusal, and undefined when the
 * call failed or its answer is no longer wanted. Callers must therefore tell false from undefined
 * and not just test for a falsy value.
 */
import { AuthAPI } from '@/api/services/AuthAPI';
import { baseMessages } from '@/config/codes/errorMessages';
import { authAnswer } from '@/features/session/signIn/authAnswer';
import { whileLoading } from '@/features/session/whileLoading';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';

import {
  CODE_RESET_ERROR,
  CODE_SENT_ERROR,
  CODE_VERIFY_ERROR,
  CODE_VERIFY_LOCKED,
  CODE_VERIFY_WRONG_CODE,
} from './actionTypes';

const codeNotSent = (message: string) => ({ type: CODE_SENT_ERROR, payload: message });
const codeWrong = () => ({ type: CODE_VERIFY_WRONG_CODE });
const codesLocked = () => ({ type: CODE_VERIFY_LOCKED });
const codeNotChecked = (message: string) => ({ type: CODE_VERIFY_ERROR, payload: message });

/** What the last check said is forgotten. */
export const resetVerificationCodeErrors = () => ({ type: CODE_RESET_ERROR });

export type VerificationCodeAction = ReturnType<
  | typeof codeNotSent
  | typeof codeWrong
  | typeof codesLocked
  | typeof codeNotChecked
  | typeof resetVerificationCodeErrors
>;

export interface CodeSendRequest {
  userId: string;
  /** "Phone" or "Email". */
  userIdType: string;
  /** The code goes here instead of to the user's own number. */
  alternativePhone?: string;
  email?: string;
}

/** Has a one-time code sent. Resolves nothing when no one answered. */
export const sendVerificationCode = whileLoading(
  (request: CodeSendRequest, config) =>
    async (dispatch, getState): Promise<boolean | undefined> => {
      const { hasFailed, isAccepted, body } = await authAnswer(AuthAPI.generateCode(request, config));
      if (!isStillWanted(config, getState(), 'signIn')) return undefined;
      if (isAccepted) return true;
      // The server's own message is used only when it did answer; a failed call, or a refusal
      // without a message, gets the network text.
      dispatch(codeNotSent((!hasFailed && body.msg) || baseMessages.networkError));
      return hasFailed ? undefined : false;
    },
);

/** Checks one for a reward order, whose screens read from the state what was wrong with it. */
export const verifyVerificationCode = whileLoading(
  (request: { userId: string; code: string }, config) =>
    async (dispatch, getState): Promise<boolean | undefined> => {
      // Cleared before the request, so a wrong or locked mark from the last try is not on show
      // while this code is checked.
      dispatch(resetVerificationCodeErrors());
      const { hasFailed, isAccepted, body } = await authAnswer<{ locked: boolean }>(
        AuthAPI.verifyRegisterCode(request, config),
      );
      if (!isStillWanted(config, getState(), 'signIn')) return undefined;
      if (isAccepted) return true;
      // The lock is looked at first, because a locked answer is also not accepted and would
      // otherwise be marked as a wrong code. Only a failed call without a lock opens the overlay.
      if (body.locked) dispatch(codesLocked());
      else if (!hasFailed) dispatch(codeWrong());
      else {
        dispatch(codeNotChecked(baseMessages.networkError));
        dispatch(showOverlayAction());
      }
      return hasFailed ? undefined : false;
    },
);
