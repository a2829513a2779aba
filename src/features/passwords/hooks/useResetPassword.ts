import { useState } from 'react';

import { AppImagesId } from '@/config/constants/images';
import { views } from '@/config/routes/views';
import { endStandingSession } from '@/features/session/signIn/signOut';
import { validateResetPaswordAction } from '@/features/session/verification/recovery';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppImage } from '@/hooks/useAppImage';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

import { useNewPassword } from './useNewPassword';

/** Gives a user whose code was right the new password. */
export function useResetPassword() {
  const { dispatch, dispatchApi } = useReduxApi();
  const { ResetToInitial } = useNavigate();
  const userId = useAppSelector(state => state.user.forgetEmail);
  const stateToken = useAppSelector(state => state.user.stateToken);
  const { getAppImagesById } = useAppImage();
  const entry = useNewPassword(userId);
  const [isDone, setDone] = useState(false);

  const submit = useSubmit(entry.form, async ({ password }) => {
    const { success, errorCode } = await dispatchApi(validateResetPaswordAction, { stateToken, newPassword: password });
    if (success) {
      // One over which the log-in was opened. Its user would seem to be signed out, since no way leads back there.
      dispatch(endStandingSession());
      setDone(true);
      return;
    }
    // Without a code nobody answered, which says nothing about the password.
    if (!errorCode) dispatch(showOverlayAction());
    else if (!entry.refuseFor(errorCode)) entry.refuse('', entry.texts.Error_reset_new_password_text);
  });

  return {
    ...entry,
    userId,
    submit,
    /** The second text is the first again, which is therefore as it should be. */
    compare(typed: string) {
      if (typed === entry.password) entry.form.clearErrors('password');
    },
    /** The second text is gone, and the first waits for another. */
    doubt() {
      if (entry.password) entry.form.setError('password', { message: '' });
    },
    isDone,
    picture: getAppImagesById(AppImagesId.ChangePasswordImage),
    redirectToLogin() {
      setDone(false);
      // The log-in from which the user came still holds the old password, and says that it is wrong.
      ResetToInitial(views.login);
    },
  };
}
