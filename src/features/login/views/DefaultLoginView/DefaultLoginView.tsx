/*
 * Shows the step that the flow has reached inside RecoveryScreen, with the help sheet and the
 * popups around it whatever the step. useDefaultLogin supplies the flow and the handlers; back
 * presses return to the flow as events, and a changed loginStep brings another body on the next
 * render.
 */
import { HelpBottomSheet } from '@/components/molecules';
import { LoginSteps } from '@/config/codes/loginVocabulary';
import { AppImagesId } from '@/config/constants/images';
import { LoginPopups } from '@/features/login/components/LoginPopups';
import { LoginVerifyStep } from '@/features/login/components/LoginVerifyStep';
import { MailStep } from '@/features/login/components/MailStep';
import { NewPasswordStep } from '@/features/login/components/NewPasswordStep';
import { TermsStep } from '@/features/login/components/TermsStep';
import { UnverifiedPopup } from '@/features/login/components/UnverifiedPopup';
import { useDefaultLogin } from '@/features/login/hooks/useDefaultLogin';
import { RecoveryScreen } from '@/features/passwords/components/RecoveryScreen';
import { useAppImage } from '@/hooks';

/** Phone number and password at once, and below them whom to ask. */
export function DefaultLoginView() {
  const login = useDefaultLogin();
  const { flow } = login;
  const { getAppImagesById } = useAppImage();

  // A step without a case of its own falls to the phone and password form, so a new step shows
  // that form until it gets a case here. That form needs the whole login, the others just the
  // flow.
  const step = () => {
    switch (flow.loginStep) {
      case LoginSteps.EmailVerificationStep:
        return <MailStep flow={flow} />;
      case LoginSteps.TermsConditionsVerificationStep:
        return <TermsStep flow={flow} />;
      case LoginSteps.CreatePasswordStep:
        return <NewPasswordStep flow={flow} />;
      default:
        return <LoginVerifyStep login={login} />;
    }
  };

  // A null picture becomes undefined, which for LoginPopups is the same as giving none.
  return (
    <RecoveryScreen
      onBackClick={() => flow.send({ type: 'wentBack' })}
      popups={
        <>
          <HelpBottomSheet />
          <LoginPopups
            flow={flow}
            onCloseFailure={flow.closePopup}
            onCloseLocked={login.leaveLocked}
            isHelplineInFailure
            isHelplineInLocked
            lockedPicture={getAppImagesById(AppImagesId.HelpCenterImage) ?? undefined}
          />
          <UnverifiedPopup flow={flow} />
        </>
      }
      fsClass="fs-unmask"
      testID="vw_login"
    >
      {step()}
    </RecoveryScreen>
  );
}
