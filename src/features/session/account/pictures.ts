/*
 * Uploads pictures of the user and of a store, and changes a store's nickname. Each thunk awaits
 * the answer, drops it when the call is no longer wanted, and then looks for the stored value in
 * it; an accepted answer that lacks the value counts as not stored. The picture thunks also report
 * success or refusal to the state, while the nickname is only handed back to the caller.
 */
import { outcome } from '@/api/outcome';
import { AccountAPI } from '@/api/services/AccountAPI';
import { AuthAPI } from '@/api/services/AuthAPI';
import { anyRecord } from '@/api/shapes';
import {
  STORE_IMAGEUPLOAD_ERROR,
  STORE_IMAGEUPLOAD_SUCCESS,
  USER_IMAGEUPLOAD_ERROR,
  USER_IMAGEUPLOAD_SUCCESS,
} from '@/features/session/actionTypes';
import { whileLoading } from '@/features/session/whileLoading';
import { isStillWanted } from '@/state/calls/isStillWanted';

const userImageUploaded = (imageURL: string) => ({ type: USER_IMAGEUPLOAD_SUCCESS, payload: { imageURL } });
const userImageRefused = () => ({ type: USER_IMAGEUPLOAD_ERROR });
const storeImageUploaded = (imageURL: string) => ({ type: STORE_IMAGEUPLOAD_SUCCESS, payload: { imageURL } });
const storeImageRefused = () => ({ type: STORE_IMAGEUPLOAD_ERROR });

/**
 * Derived from the creators, so a changed payload reaches the code that handles these actions
 * without a second edit.
 */
export type PictureAction = ReturnType<
  typeof userImageUploaded | typeof userImageRefused | typeof storeImageUploaded | typeof storeImageRefused
>;

/** One endpoint stores a store's picture and its nickname; what it names was stored. */
interface Stored {
  success?: { imageURL?: string; nickName?: string };
}

export const userImageUploadAction = whileLoading(
  (request: { imagebase64: string }, config) =>
    async (dispatch, getState): Promise<boolean> => {
      const answer = await outcome(AccountAPI.userImageUploadDetails<Stored>(request, config), anyRecord);
      // Checked before the first dispatch, so an answer that is no longer wanted changes nothing
      // in the state.
      if (!isStillWanted(config, getState(), 'signIn')) return false;
      if (!answer.ok) dispatch(userImageRefused());
      // After a refusal this is false, so the error action is followed by the return below. An
      // accepted answer without an address returns false too, but dispatches nothing.
      const imageURL = answer.ok && answer.data.success?.imageURL;
      if (!imageURL) return false;
      dispatch(userImageUploaded(imageURL));
      return true;
    },
);

/** Resolves the picture's address, false when it was not stored. */
export const storeImageUploadAction = whileLoading(
  (request: { storeId: string; imagebase64: string }, config) =>
    async (dispatch, getState): Promise<string | false> => {
      const answer = await outcome(AuthAPI.storeImageUploadDetails<Stored>(request, config), anyRecord);
      if (!isStillWanted(config, getState())) return false;
      if (!answer.ok) dispatch(storeImageRefused());
      const imageURL = answer.ok && answer.data.success?.imageURL;
      if (!imageURL) return false;
      dispatch(storeImageUploaded(imageURL));
      return imageURL;
    },
);

/** Resolves the stored nickname, false when it was not stored. */
export const storeNickNameUpdateAction = whileLoading(
  (request: { storeId: string; nickName: string }, config) =>
    async (_dispatch, getState): Promise<string | false> => {
      const answer = await outcome(AuthAPI.storeImageUploadDetails<Stored>(request, config), anyRecord);
      if (!isStillWanted(config, getState())) return false;
      // A missing or empty nickname becomes false, so the caller has one value to test for.
      return (answer.ok && answer.data.success?.nickName) || false;
    },
);
