/*
 * Keeps the form state and the rules for a password that is typed twice, ready for a screen to
 * hand to its fields. The two texts are watched, so the mismatch and the right to submit are
 * worked out anew on each render, beside the form's own validation of the single fields. Refusals
 * of the back end come in afterwards as errors set by hand.
 */
import { useForm } from 'react-hook-form';

import { passwordFault, passwordRefusals } from '@/features/passwords/passwordFault';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useValidation } from '@/hooks/forms/useValidation';
import { withoutSpaces } from '@/utils/texts';

export interface NewPassword {
  password: string;
  confirmPassword: string;
}

/** A new password of the user, typed twice. */
export function useNewPassword(userId: string) {
  const { Registration_RequirePasswordSpecialCharacter: needsSpecialCharacter } = useFeatureFlagHook();
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  const form = useForm<NewPassword>({ mode: 'onTouched', defaultValues: { password: '', confirmPassword: '' } });
  const { password, confirmPassword } = form.watch();
  // A half-filled form is no mismatch: with an empty second text, `isMismatch` stays false.
  const hasBoth = password !== '' && confirmPassword !== '';

  // The password comes last and takes the focus. With one argument both fields carry the same
  // text, while `refuse('', text)` leaves the words to the second field.
  const refuse = (ofPassword: string, ofConfirmation = ofPassword) => {
    form.setError('confirmPassword', { message: ofConfirmation });
    form.setError('password', { message: ofPassword }, { shouldFocus: true });
  };

  return {
    texts,
    messages,
    form,
    password,
    confirmPassword,
    hasBoth,
    // Not a rule of either field: what is typed into one would have to check the other again.
    isMismatch: hasBoth && password !== confirmPassword,
    canSubmit: form.formState.isValid && password === confirmPassword,
    needsSpecialCharacter,
    checkPassword: (typed: string) =>
      passwordFault(typed, { userId, needsSpecialCharacter, missing: messages.passwordRequired }),
    checkConfirmation: (typed: string) => typed !== '' || messages.confirmPasswordRequired,
    withoutSpaces,
    refuse,
    /** False for a code that says nothing about the password. */
    refuseFor(code: string): boolean {
      const message = passwordRefusals[code];
      if (message) refuse(texts[message]);
      return message !== undefined;
    },
  };
}
