/*
 * Puts two ways of proving a redemption side by side: the code dialog for the phone, and a window
 * that takes an e-mail address and checks a code for it. The caller drives both from outside,
 * through the dialog's own props and through `isEmailVerification`, and no state here ties the two
 * together. All that this component keeps is a draft, which it shares with the e-mail form. The
 * loader and the toasts are placed inside the window so that they show along with the form.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Loader } from '@/components/atoms/Loader';
import { useAppInBackground } from '@/components/atoms/useAppInBackground';
import { Header } from '@/components/organisms/Header';
import { WindowToasts } from '@/components/WindowToasts';
import { OTPFlowType } from '@/config/constants/account';
import { EmailVerify } from '@/features/codes/components/EmailVerify';
import { OTPVerifyModal } from '@/features/codes/components/OTPVerifyModal';
import type { CodeActions, CodeDialogProps } from '@/features/codes/types';
import { useGlobal } from '@/hooks/useGlobal';
import { Window } from '@/platform/window';

import { styles } from './styles';

/**
 * Left out of the dialog's props because their values are set below; `actions` comes back in the
 * next type with another destination.
 */
type FixedHere = 'isCallGenerateCode' | 'isUseFeatureFlag' | 'OTPFlowType' | 'actions';

interface MobileEmailOTPVerifyModalProps extends Omit<CodeDialogProps, FixedHere> {
  headerLabel: string;
  description: string;
  submitBtnTitle: string;

  /** Shows the layer that takes an e-mail address. The code dialog must be closed by then. */
  isEmailVerification: boolean;
  /**
   * Shared by the header, the system's request to close and, where that is enabled, the move to
   * the background.
   */
  onBackClick?: () => void;
  /** Leaves the layer when the app goes to the background. */
  enableAppStatesBackgroundHandling?: boolean;
  userEmail: string;
  emailDescription: string;
  triggerEmailFrom?: string;
  /**
   * Goes to the e-mail form alone. The phone dialog is given none, nor is it given
   * `showLockedErrorModalView`.
   */
  actions?: CodeActions;
  onEmailVerification: (values: { email: string }) => void;
  verifyRequestCodeVisible: boolean;
  closeVerifyRequestCode: () => void;
  onEmailVerificationComplete?: () => void;
  setRedirectedScreenEmail?: () => void;
}

/** Guards the redemption of a reward with a code to the phone, or by mail for who gets none there. */
export function MobileEmailOTPVerifyModal({
  isEmailVerification,
  onBackClick,
  enableAppStatesBackgroundHandling = false,
  userEmail,
  emailDescription,
  triggerEmailFrom,
  actions,
  onEmailVerification,
  verifyRequestCodeVisible,
  closeVerifyRequestCode,
  onEmailVerificationComplete,
  setRedirectedScreenEmail,
  showLockedErrorModalView,
  ...dialog
}: MobileEmailOTPVerifyModalProps) {
  const { loading } = useGlobal();
  // A ref, so that writing to it draws nothing anew.
  const draft = useRef('');
  // Runs on mount and whenever the flag changes: closing the layer empties the draft, while a new
  // render with the layer open leaves it alone.
  useEffect(() => {
    if (!isEmailVerification) draft.current = '';
  }, [isEmailVerification]);
  // Needs both the open layer and the caller's consent, so that a closed layer passes false
  // whatever the caller has enabled.
  useAppInBackground(isEmailVerification && enableAppStatesBackgroundHandling, onBackClick);

  return (
    <>
      <OTPVerifyModal {...dialog} OTPFlowType={OTPFlowType.Redemption} isUseFeatureFlag isCallGenerateCode />
      <Window
        visible={isEmailVerification}
        transparent
        statusBarTranslucent
        animationType="fade"
        onRequestClose={onBackClick}
        onLeave={null}
        testID="overlay_rn_modal"
      >
        <View {...identified('vw_reward_proof_view_container')} style={styles.layer}>
          <Header isLeftContainer onBackClick={onBackClick} />
          <ScrollView keyboardShouldPersistTaps="handled">
            <EmailVerify
              phoneNumber={dialog.phoneNumber}
              OTPFlowType={OTPFlowType.Redemption}
              triggerFrom={triggerEmailFrom}
              actions={actions}
              userEmail={userEmail}
              draft={draft}
              description={emailDescription}
              onEmailVerification={onEmailVerification}
              verifyRequestCodeVisible={verifyRequestCodeVisible}
              closeVerifyRequestCode={closeVerifyRequestCode}
              showLockedErrorModalView={showLockedErrorModalView}
              setRedirectedScreen={setRedirectedScreenEmail}
              onVerified={onEmailVerificationComplete}
              testID="vw_code_verification"
            />
          </ScrollView>
          <Loader loading={loading} withModal={false} />
        </View>
        <WindowToasts />
      </Window>
    </>
  );
}
