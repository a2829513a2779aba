import { useForm } from 'react-hook-form';

import { responseStatus } from '@/config/responseStatus';
import { passwordFault } from '@/features/passwords/passwordFault';
import { useFeatureFlagHook } from '@/hooks/useFeatureFlagHook';
import { useTranslate } from '@/hooks/useTranslate';
import { useValidation } from '@/hooks/useValidation';

export interface NewPassword {
  password: string;
  confirmPassword: string;
}

/** Business codes of passwords that the back end does not take, with what the user is told. */
const refusals: Readonly<Partial<Record<string, 'Error_title_128' | 'Error_title_129' | 'Error_title_132'>>> = {
  [responseStatus.COMMONLY_USED_PASSWORD]: 'Error_title_128',
  [responseStatus.PASSWORD_USED_BEFORE]: 'Error_title_129',
  [responseStatus.PASSWORD_CANNOT_BE_CURRENT_PASSWORD]: 'Error_title_129',
  [responseStatus.RECENTLY_USED_PASSWORD]: 'Error_title_132',
};

/** A new password of the user, typed twice. */
export function useNewPassword(userId: string) {
  const { Registration_RequirePasswordSpecialCharacter: needsSpecialCharacter } = useFeatureFlagHook();
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  const form = useForm<NewPassword>({ mode: 'onTouched', defaultValues: { password: '', confirmPassword: '' } });
  const { password, confirmPassword } = form.watch();
  const hasBoth = password !== '' && confirmPassword !== '';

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
    withoutSpaces: (typed: string) => typed.replace(/\s/g, ''),
    refuse,
    /** False for a code that says nothing about the password. */
    refuseFor(code: string): boolean {
      const message = refusals[code];
      if (message) refuse(texts[message]);
      return message !== undefined;
    },
  };
}
