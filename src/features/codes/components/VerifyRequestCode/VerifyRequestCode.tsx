import { CodeCard } from '@/features/codes/components/CodeCard';
import { InlineLink } from '@/features/codes/components/InlineLink';
import { type CodeRequest, useVerifyRequestCode } from '@/features/codes/hooks/useVerifyRequestCode';

interface VerifyRequestCodeProps extends CodeRequest {
  headerLabel: string;
  /** Markup, so values in it must be escaped; what stands between asterisks is drawn bold. */
  description: string;
  subTitle?: string;
  submitBtnTitle: string;
  /** The screen's last attempt to have a code sent has failed. */
  isLost: boolean;
}

/** Takes a code for another phone number of the signed-in user. The screen alone opens and closes it. */
export function VerifyRequestCode({ visible, onCloseModal, onVerified, onResend, ...card }: VerifyRequestCodeProps) {
  const { texts, form, ...code } = useVerifyRequestCode({ visible, onCloseModal, onVerified, onResend });
  return (
    <CodeCard
      {...card}
      visible={visible}
      onCloseModal={code.close}
      form={form}
      onSubmit={code.submit}
      submitTestID="pop_verify_default_number_btn_verify"
      isJustSent={code.isJustSent}
    >
      <InlineLink
        title={texts.Authentication_didnt_get_it_label}
        link={texts.Authentication_resend_code_label}
        onPress={code.resend}
        testID="pop_verify_default_number_btn_resend_code"
      />
    </CodeCard>
  );
}
