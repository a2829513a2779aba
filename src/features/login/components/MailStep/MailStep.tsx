/*
 * Connects the mail dialog to the log-in flow. What the user does there goes back as events: an
 * address entered, a code accepted, the dialog closed or a lock over. The flow's state in turn
 * decides whether the code entry is visible and whether the lock is shown.
 */
import { EmailVerify } from '@/features/codes/components/EmailVerify';
import { sentTo } from '@/features/codes/sentTo';
import type { LoginFlow } from '@/features/login/hooks/useLoginAuth';
import { checkUpdateCode, mailUpdateCode } from '@/features/login/updateCodes';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useReduxApi } from '@/hooks/useReduxApi';

/** Has the code sent by mail, for who gets none on the phone. */
export function MailStep({ flow }: { flow: LoginFlow }) {
  const { phoneNumber: phone, userEmail: email, send } = flow;
  const { dispatchApi } = useReduxApi();
  const { Translate: texts } = useTranslate();
  return (
    <EmailVerify
      onEmailVerification={values => send({ type: 'mailEntered', ...values })}
      verifyRequestCodeVisible={flow.codeSentTo === 'mail'}
      userEmail={email}
      description={sentTo(texts.Authentication_default_email_confirmation_code_info, email)}
      phoneNumber={phone}
      actions={{
        send: () => dispatchApi(mailUpdateCode, { phone, email }),
        // Checks the code against the phone number, not the mail address, though sending needs
        // both.
        verify: code => dispatchApi(checkUpdateCode, { phone, code }),
      }}
      showLockedErrorModalView={flow.isCodeLocked}
      onVerified={() => send({ type: 'mailCodeAccepted' })}
      closeVerifyRequestCode={() => send({ type: 'codeDialogClosed' })}
      setRedirectedScreen={() => send({ type: 'codeLockOver' })}
    />
  );
}
