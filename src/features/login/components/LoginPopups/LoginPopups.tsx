/*
 * Tells the user why signing in did not work, in one of two popups driven by the login flow. An
 * expired session, an unknown user and a general failure share the first and differ only in
 * wording; a locked user gets the second, which offers a call to the helpline. The component keeps
 * no state: closing goes through the callbacks.
 */
import { Icon } from '@/components/atoms/Icon';
import { ClearAllConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { FailureModalPopup } from '@/components/organisms/FailureModalPopup';
import type { LoginFlow } from '@/features/login/hooks/useLoginAuth';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';

import { styles } from './styles';

interface LoginPopupsProps {
  flow: LoginFlow;
  onCloseFailure: () => void;
  onCloseLocked: () => void;
  /** Shows how to reach the helpline below a failure. */
  isHelplineInFailure?: boolean;
  /** The same below the news that the user is locked. */
  isHelplineInLocked?: boolean;
  /**
   * Passed only to the popup for a locked user.
   */
  lockedPicture?: string;
}

/** Why the user isn't signed in. */
export function LoginPopups({
  flow: { popup, hasExpired },
  onCloseFailure,
  onCloseLocked,
  isHelplineInFailure = false,
  isHelplineInLocked = false,
  lockedPicture,
}: LoginPopupsProps) {
  const { Translate: texts } = useTranslate();
  const { onPressMobileNumberClick } = useGlobal();

  // The order matters: an expired session wins over the popup's kind, so with both set the 401
  // texts appear. The last texts also result when there is no failure, but show then keeps them
  // hidden.
  const message = (() => {
    if (hasExpired) return { title: texts.Error_title_401, description: texts.Error_description_401 };
    if (popup?.kind === 'unknownUser') {
      return { title: texts.Error_title_113, description: texts.Error_description_113 };
    }
    return {
      title: texts.Authentication_registration_check_verification_label,
      description: texts.Authentication_registration_try_again,
    };
  })();

  // In the first popup, trying again and closing both run onCloseFailure, so what a retry means is
  // up to the caller. In the second, the button named for trying again passes the helpline number
  // on instead and does not call onCloseLocked.
  return (
    <>
      <ClearAllConfirmation
        {...message}
        show={hasExpired || popup?.kind === 'failed' || popup?.kind === 'unknownUser'}
        iconType={Icon.Types.Ionicons}
        iconName="close-circle-outline"
        iconContainerStyle={styles.disc}
        iconStyle={styles.icon}
        secondaryBtnTitle={texts.No_Internet_Try_Again}
        onContinue={onCloseFailure}
        closeIconType={Icon.Types.AntDesign}
        closeIconName="close"
        onClose={onCloseFailure}
        showHelpLineBanner={isHelplineInFailure}
        testID="vw_login_failure"
      />
      <FailureModalPopup
        visible={popup?.kind === 'locked'}
        imageSourceUrl={lockedPicture}
        headerText={texts.Authentication_registration_check_verification_label}
        messageText={texts.Authentication_user_locked_description_message}
        tryAgainText={texts.Helpline_call_help_center}
        onTryAgain={() => onPressMobileNumberClick(texts.Helpline_number)}
        onCloseModal={onCloseLocked}
        showHelpLineBanner={isHelplineInLocked}
        testID="login_failure_modal_popup"
      />
    </>
  );
}
