/*
 * Runs the form for changing a password: it holds the three values, supplies their checks, sends
 * them and sorts the answer. A success empties the form and raises isChanged, an error code
 * becomes messages at the fields, and a failure without a code goes to tellOfFailure. Messages set
 * from an error code do not come from the form's own checks, so a ref remembers that they are
 * showing until handleClearMessages lets the checks replace them.
 */
import { useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { views } from '@/config/routes/views';
import { type PasswordChange, passwordRefusal } from '@/features/account/credentials/passwordRefusal';
import { passwordFault } from '@/features/passwords/passwordFault';
import { useUser } from '@/features/session/hooks/useUser';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useValidation } from '@/hooks/forms/useValidation';
import { useTellOfFailure } from '@/hooks/loading/useTellOfFailure';
import { navigateHome } from '@/hooks/navigation/navigationRef';
import { useNavigate } from '@/hooks/navigation/useNavigate';

const empty: PasswordChange = { currentPassword: '', newPassword: '', confirmPassword: '' };

export function useChangePassword() {
  const tellOfFailure = useTellOfFailure({ isNews: true });
  const { RedirectToView } = useNavigate();
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  const { Registration_RequirePasswordSpecialCharacter: needsSpecialCharacter } = useFeatureFlagHook();
  const { getUserDetail, handleChangePassword } = useUser();
  const userId = getUserDetail()?.userId ?? '';

  const form = useForm({ mode: 'onTouched', defaultValues: empty });
  const isBothPasswordMatch = useWatch({
    control: form.control,
    // Two empty fields are equal as well, so the confirmation has to hold something before it
    // counts as a match.
    compute: ({ newPassword, confirmPassword }) => confirmPassword !== '' && confirmPassword === newPassword,
  });
  const [isChanged, setChanged] = useState(false);
  const showsRefusal = useRef(false);

  /** What the back end said holds until the next edit. */
  function handleClearMessages() {
    // Without a name, trigger checks all registered fields again, so what setError has put there
    // gives way to the form's own findings. It is skipped while no refusal shows, as it would
    // bring up errors in fields that the user has not reached yet.
    if (showsRefusal.current) form.trigger();
    showsRefusal.current = false;
  }

  const onChangePassword = useSubmit(form, async ({ currentPassword, newPassword }) => {
    const { success, errorCode } = await handleChangePassword({
      user_id: { value: userId },
      oldPassword: { value: currentPassword },
      newPassword: { value: newPassword },
    });
    if (success) {
      form.reset();
      setChanged(true);
    } else if (errorCode) {
      for (const { field, text } of passwordRefusal(errorCode)) {
        // An entry without a text still marks its field as wrong, but with an empty message, which
        // onBlurPassword does not count as an error.
        form.setError(field, { message: text ? texts[text] : '' }, { shouldFocus: true });
      }
      showsRefusal.current = true;
    } else tellOfFailure();
  });

  return {
    texts,
    form,
    userId,
    needsSpecialCharacter,
    isBothPasswordMatch,
    canSubmit: form.formState.isValid,
    checkCurrent: (typed: string) => typed !== '' || messages.currentPasswordRequired,
    checkNew: (typed: string) =>
      passwordFault(typed, { userId, needsSpecialCharacter, missing: messages.newPasswordRequired }),
    // The new password is read when the check runs, since the rule gets only its own field's text.
    // With "Abc1" as the new password, "Abc2" gives passwordMismatch and an empty text
    // passwordRequired.
    checkConfirmation: (typed: string) =>
      typed ? typed === form.getValues('newPassword') || messages.passwordMismatch : messages.passwordRequired,
    handleClearMessages,

    /** Who has to type the new password again has to confirm it again too. */
    onBlurPassword() {
      const hasPassword = form.getValues('newPassword') !== '';
      // Once there is a new password its own error decides; while there is none, the
      // confirmation's does.
      if (form.getFieldState(hasPassword ? 'newPassword' : 'confirmPassword').error?.message) {
        form.resetField('confirmPassword');
        handleClearMessages();
      } else if (hasPassword) form.clearErrors('confirmPassword');
    },
    onChangePassword,

    isChanged,
    // isChanged is lowered before leaving, because a screen that stays mounted would still hold it
    // when the user comes back.
    goHome() {
      setChanged(false);
      navigateHome();
    },
    returnToProfile() {
      setChanged(false);
      RedirectToView(views.editProfile);
    },
  };
}
