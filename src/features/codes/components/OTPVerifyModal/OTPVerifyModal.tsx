/*
 * Draws the one-time code dialog as one of four faces: the card for the code, the notice of an
 * expired code, the lock, and the offer of help after repeated resends. `useOTPVerifyModal` holds
 * the state and picks the face through `shown`; the buttons only call its actions, which may in
 * turn change `shown`. From an expired code the user can ask for another or return to the card,
 * whereas both ways out of the lock call `leave`.
 */
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { ClearAllConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { FailureModalPopup } from '@/components/organisms/FailureModalPopup';
import { AppImagesId } from '@/config/constants/images';
import { CodeCard } from '@/features/codes/components/CodeCard';
import { CodeTrouble } from '@/features/codes/components/CodeTrouble';
import { useOTPVerifyModal } from '@/features/codes/hooks/useOTPVerifyModal';
import type { CodeDialogProps } from '@/features/codes/types';
import { useAppImage } from '@/hooks/useAppImage';

import { Resend } from './Resend';
import { styles } from './styles';

/**
 * Adds only wording to the flow; how codes are sent and checked is decided by the inherited props.
 */
interface OTPVerifyModalProps extends CodeDialogProps {
  headerLabel: string;
  /** What stands between asterisks is drawn bold; values in it must be escaped, because it is markup. */
  description: string;
  subTitle?: string;
  submitBtnTitle: string;
}

/**
 * Proves by a one-time code that a number or an address is the user's. A screen keeps it among its parts all the time
 * and raises `startVerificationFlow` when a code is needed.
 */
export function OTPVerifyModal({ headerLabel, description, subTitle, submitBtnTitle, ...flow }: OTPVerifyModalProps) {
  // The four texts stay here and all other props go to the hook as `flow`, so a new flow option
  // reaches it without a change in this component. The hook runs before the early return below,
  // and so also while nothing is drawn.
  const { shown, texts, form, ...code } = useOTPVerifyModal(flow);
  // The lock takes its picture from here; a null result is handed on as undefined.
  const { getAppImagesById } = useAppImage();
  // Nothing is mounted while no face is chosen. Once one is, all four are mounted and each
  // compares `shown` with its own value, so at most one is visible, and the card stays mounted
  // behind a notice.
  if (!shown) return null;

  return (
    <>
      <CodeCard
        visible={shown === 'entry'}
        onCloseModal={code.close}
        headerLabel={headerLabel}
        description={description}
        subTitle={subTitle}
        submitBtnTitle={submitBtnTitle}
        form={form}
        onSubmit={code.submit}
        isJustSent={code.isJustSent}
        isLost={code.isLost}
        isLockNear={code.isLockNear}
      >
        <Resend
          countdown={code.countdown}
          onResend={code.resend}
          onPressEmailVerify={flow.isEmailFlowVisible ? code.verifyByEmail : undefined}
        />
      </CodeCard>
      <ClearAllConfirmation
        show={shown === 'expired'}
        iconType={Icon.Types.Ionicons}
        iconName="close-circle-outline"
        title={texts.Error_title_109}
        description={texts.Error_description_109}
        secondaryBtnTitle={texts.Authentication_request_code}
        onContinue={code.resend}
        closeIconType={Icon.Types.AntDesign}
        closeIconName="close"
        onClose={code.returnToCode}
        showHelpLineBanner
        testID="otp_error_modal"
      />
      <FailureModalPopup
        visible={shown === 'locked'}
        imageSourceUrl={getAppImagesById(AppImagesId.HelpCenterImage) ?? undefined}
        headerText={texts.RewardOrderSummary_trouble_receiving_code}
        messageText={
          <Text>
            {texts.Authentication_maximum_code_confirmation_attempt_msg}{' '}
            <Text style={styles.bold}>
              {code.isLockReported ? texts.Authentication_lock_otp_a_few_min : texts.Authentication_lock_otp_min}
            </Text>{' '}
            {texts.Authentication_call_helpline_msg}
          </Text>
        }
        tryAgainText={texts.Authentication_user_locked_i_ll_try_it_later}
        onTryAgain={code.leave}
        onCloseModal={code.leave}
        showHelpLineBanner
        testID="login_failure_modal_popup"
      />
      <CodeTrouble
        show={shown === 'trouble'}
        description={texts.Authontication_please_try_again_or_contact_our_call}
        closeTitle={texts.Authentication_resend_code_label}
        onClose={code.dismissTrouble}
        testID="otp_error_modal_timer"
      />
    </>
  );
}
