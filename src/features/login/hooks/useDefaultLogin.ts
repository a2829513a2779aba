/*
 * Joins the log-in flow, the shared form and the phone entry for one layout. The phone field's own
 * handler runs first, then a common one that lifts the marks of a refusal and may set the tick.
 * Both fields are watched, so whether the form is complete is worked out again at each drawing.
 */
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { usePhoneEntry } from '@/features/codes/hooks/usePhoneEntry';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useValidation } from '@/hooks/forms/useValidation';

import { useLoginAuth } from './useLoginAuth';
import { useLoginForm } from './useLoginForm';

/** A phone number and a password, in the layout that most markets have. */
export function useDefaultLogin() {
  const flow = useLoginAuth();
  const { Login_DefaultRememberMe: ticksByItself } = useFeatureFlagHook();
  const { isPhoneNumberStartWith9AndLength10Digit: waitsForValues } = useLocalFeatureFlag();
  const { ValidationMessage: messages } = useValidation();

  // `restore` uses names that are assigned further down. That works because useLoginForm calls it
  // from an effect, after this render has run to its end.
  const login = useLoginForm(flow, {
    restore({ mobile, password }) {
      if (mobile) form.setValue('mobile', mobile, { shouldValidate: true });
      if (password) login.restorePassword(password);
      if (mobile || (ticksByItself && form.getValues('mobile'))) setRememberMe(true);
    },
  });
  const { form, setRememberMe, checkPassword, clearMarks } = login;
  const [mobile, password] = form.watch(['mobile', 'password']);
  const phone = usePhoneEntry({
    phone: mobile,
    error: form.formState.errors.mobile?.message,
    asksForNine: true,
    tooShort: messages.phoneInvalid,
  });

  // Reads the form itself: inside a handler, the watched values are still those of the last
  // drawing.
  const hasText = () => form.getValues(['mobile', 'password']).some(text => text !== '');
  function change() {
    clearMarks();
    if (ticksByItself) setRememberMe(hasText());
  }
  // Clearing one field keeps the tick while the other still has text.
  function clear() {
    if (!hasText()) setRememberMe(false);
  }

  // A user who still has to move needs only a valid number, so an empty password holds nothing up.
  const isComplete = phone.check(mobile) === true && (!flow.asksForPassword || checkPassword(password) === true);
  return {
    ...login,
    flow,
    phone: {
      ...phone,
      field: {
        ...phone.field,
        onChangeText(text: string) {
          phone.field.onChangeText(text);
          change();
        },
        onClear() {
          phone.field.onClear();
          clear();
        },
      },
    },
    password: { onChangeText: change, onClear: clear },
    // Elsewhere a press shows what is missing.
    canSubmit: isComplete || !waitsForValues,
  };
}

export type DefaultLogin = ReturnType<typeof useDefaultLogin>;
