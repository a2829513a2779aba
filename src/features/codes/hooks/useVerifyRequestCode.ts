/*
 * Runs one code dialog: the form holds the code, submitting has it checked, and resending raises a
 * short notice. A wrong code comes back through the state that `useVerifyRequest` shares, not
 * through the result of the check, so an effect draws it on the field.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from 'react-hook-form';

import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';

import { useVerifyRequest } from './useVerifyRequest';

const noticeLasts = 10_000;

export interface CodeRequest {
  visible: boolean;
  onCloseModal: () => void;
  onVerified: () => void;
  /** Resolves whether another code is on its way. */
  onResend: () => Promise<boolean>;
}

export function useVerifyRequestCode({ visible, onCloseModal, onVerified, onResend }: CodeRequest) {
  const { wrongCode, resetVerificationCodeError, onCodeVerification } = useVerifyRequest();
  const { Translate: texts } = useTranslate();
  const form = useForm({ mode: 'onTouched', defaultValues: { code: '' } });
  const [isJustSent, setJustSent] = useState(false);

  // Another code sent while the notice shows does not restart the timer; a failed one takes the
  // notice away at once.
  useEffect(() => {
    if (!isJustSent) return;
    const timer = setTimeout(() => setJustSent(false), noticeLasts);
    return () => clearTimeout(timer);
  }, [isJustSent]);

  const refuse = useEffectEvent(() =>
    form.setError('code', { message: texts.Authentication_wrong_code }, { shouldFocus: true }),
  );
  useEffect(() => {
    // The code was typed into the one dialog that is open.
    if (wrongCode && visible) refuse();
  }, [wrongCode, visible]);

  // The shared error goes too, or the next dialog to become visible would refuse a code before one
  // is typed.
  function close() {
    resetVerificationCodeError();
    form.reset();
    onCloseModal();
  }

  return {
    texts,
    form,
    close,
    submit: useSubmit(form, async values => {
      // Without a truthy result the dialog stays open with the code still in it.
      if (!(await onCodeVerification(values))) return;
      close();
      onVerified();
    }),
    resend: async () => setJustSent(await onResend()),
    isJustSent,
  };
}
