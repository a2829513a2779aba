import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from 'react-hook-form';

import { useLanguage } from '@/content/useLanguage';
import { rememberedUser } from '@/features/login/rememberedUser';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useValidation } from '@/hooks/forms/useValidation';
import { useAppSelector } from '@/state/hooks';

import type { LoginFlow } from './useLoginAuth';

export interface LoginFields {
  mobile: string;
  email: string;
  password: string;
}

const noFields: LoginFields = { mobile: '', email: '', password: '' };

interface LoginFormOptions {
  /** The field for the user's name that is drawn beside the password. */
  name?: 'mobile' | 'email';
  /** Fills the form with who was remembered. */
  restore: (user: LoginFields) => void;
}

export type LoginForm = ReturnType<typeof useLoginForm>;

/** What is typed to sign in, and how it is drawn after a refusal. */
export function useLoginForm(flow: LoginFlow, { name = 'mobile', restore }: LoginFormOptions) {
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  const { currentLanguageCode } = useLanguage();
  const form = useForm<LoginFields>({ mode: 'onTouched', defaultValues: noFields });
  const [rememberMe, setRememberMe] = useState(false);

  // A shop's phone has many hands: a password that was restored, or has signed someone in, is not for the next one's eyes.
  const [isPasswordSealed, setPasswordSealed] = useState(false);
  if (isPasswordSealed && !form.watch('password')) setPasswordSealed(false);
  const isSignedIn = useAppSelector(({ user }) => user.loginstatus);
  useEffect(() => {
    if (isSignedIn) setPasswordSealed(true);
  }, [isSignedIn]);

  function empty() {
    form.reset(noFields);
    setRememberMe(false);
  }

  const begin = useEffectEvent(async () => {
    flow.send({ type: 'fieldsTouched' });
    form.reset(noFields);
    const user = await rememberedUser();
    // The phone may take its time to decrypt the password. Who types meanwhile may be somebody else.
    if (Object.values(form.getValues()).every(text => text === '')) restore(user);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the form begins anew with each language.
  useEffect(() => {
    begin();
  }, [currentLanguageCode]);

  const markFields = useEffectEvent(() => {
    // Only phone numbers have to move.
    if (name === 'mobile' && !flow.asksForPassword) {
      form.setError('mobile', { message: texts.Authentication_number_wrong_error });
      return;
    }
    form.setError(name, { message: '' });
    form.setError('password', {
      message:
        name === 'email'
          ? texts.Authentication_email_password_wrong_error
          : texts.Authentication_number_password_wrong_error,
    });
  });
  useEffect(() => {
    if (flow.loginFailed) markFields();
  }, [flow.loginFailed]);

  return {
    form,
    rememberMe,
    setRememberMe,
    isPasswordSealed,
    empty,

    restorePassword(password: string) {
      form.setValue('password', password);
      setPasswordSealed(true);
    },

    checkPassword(password: string): string | true {
      if (!password) return messages.passwordRequired;
      return password.length >= 8 || messages.passwordInvalidLength;
    },

    /** The user has seen that something was wrong. */
    clearMarks() {
      if (!flow.loginFailed) return;
      flow.send({ type: 'fieldsTouched' });
      form.clearErrors();
    },

    submit: useSubmit(form, ({ mobile, email, password }) => {
      const credentials = name === 'email' ? { email, password } : { mobile, password };
      flow.send({ type: 'submitted', credentials, remember: rememberMe });
    }),

    /** For the popup about a locked user, whose credentials are of no use any more. */
    leaveLocked() {
      flow.closePopup();
      empty();
    },
  };
}
