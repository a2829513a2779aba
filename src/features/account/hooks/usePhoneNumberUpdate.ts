/*
 * Takes a signed-in user through a change of phone number: the new number is entered, proven by a
 * code sent to it or to a mail address, given a password, and then used to sign in anew. The step
 * and the open popup live in the phoneUpdateFlow reducer, and the handlers report to it by events.
 * The password stays outside the reducer, in a ref, from the accepted change until an action of
 * the closing popup takes it for the new sign-in.
 */
import { useReducer, useRef } from 'react';

import { OtpTypes } from '@/config/codes/loginVocabulary';
import { OTPFlowType } from '@/config/constants/account';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { windowAfter } from '@/features/account/credentials/codeRequest';
import { phoneUpdateFlow, phoneUpdateStart } from '@/features/account/credentials/phoneUpdateFlow';
import { signInAnewAction } from '@/features/account/credentials/signInAnew';
import { maskedPhone, sentTo } from '@/features/codes/sentTo';
import type { HostedCodeDialogProps } from '@/features/codes/types';
import { passwordRefusals } from '@/features/passwords/passwordFault';
import { useUser } from '@/features/session/hooks/useUser';
import { mobileSuffix } from '@/features/session/signIn/provider';
import { isSignedIn } from '@/features/session/signIn/signOut';
import { verifyRegisterCodeAction } from '@/features/session/verification/registration';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useTellOfFailure } from '@/hooks/loading/useTellOfFailure';
import { navigateHome } from '@/hooks/navigation/navigationRef';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector, useAppStore } from '@/state/hooks';

export function usePhoneNumberUpdate() {
  const { getState } = useAppStore();
  const { dispatchApi } = useReduxApi();
  const tellOfFailure = useTellOfFailure({ isNews: true });
  const { RedirectToView } = useNavigate();
  const { Translate: texts } = useTranslate();
  const flags = useFeatureFlagHook();
  const { addStoreForPhoneUpdate } = useLocalFeatureFlag();
  const { getUserDetail, handleNewPhoneNumberVerify, handleResendEmailOtp, handlePhoneNumberUpdate } = useUser();
  const suffix = useAppSelector(mobileSuffix);
  const storeId = useAppSelector(currentStoreId);
  const [{ step, open, phoneNumber, userEmail }, tell] = useReducer(phoneUpdateFlow, phoneUpdateStart);
  // A ref and not state: emptying it has to hold at once for the next press, while a state would
  // keep its old value until the next render. Nothing on the screen depends on it.
  const keptPassword = useRef('');

  // Codes belong to the user id that holds until the change, wherever they are sent.
  const { userId = '', userIdMobile = '' } = getUserDetail() ?? {};
  // onValidateNewUserProfile joins number and suffix itself, because follow reports the typed
  // number to the flow only after its request has been answered.
  const newUserId = phoneNumber + suffix;
  const sendCode = (otpType: string, otpId: string) => handleResendEmailOtp({ otpType, otpId, userId });

  // Waits for a code request and reports where the code went. The event goes out after a failure
  // too, so the reducer has to cope with a window that is missing.
  async function follow(to: string, request: ReturnType<typeof sendCode>) {
    const window = await windowAfter(request);
    if (!window) tellOfFailure();
    tell({ type: 'codeRequested', to, window });
  }

  // Builds the dialog for either way of sending. In both, phoneNumber is the user's present
  // userIdMobile; the new number or the mail address goes into the description and into send.
  const codeDialog = (
    template: string,
    phone: string,
    send: () => ReturnType<typeof sendCode>,
  ): HostedCodeDialogProps => ({
    description: sentTo(template, phone),
    phoneNumber: userIdMobile,
    actions: {
      send,
      // Checked against the same userId that sendCode uses, and under the same flow type whether
      // the code went to the phone or by mail.
      verify: code => dispatchApi(verifyRegisterCodeAction, { userId, otpFlowType: OTPFlowType.PasswordReset, code }),
    },
    showLockedErrorModalView: open === 'locked',
    closeVerifyRequestCode: () => tell({ type: 'codeDialogClosed' }),
    onVerified: () => tell({ type: 'codeAccepted' }),
  });

  /** The first of the popup's actions takes the password, so the others start no second sign-in. */
  const signInAnd = (land: () => void) => async () => {
    const password = keptPassword.current;
    // The store is asked at the press, as the session may have ended since the last render. An
    // early return neither signs in nor calls land.
    if (!password || !isSignedIn(getState())) return;
    keptPassword.current = '';
    // Its loader shows before the popup goes, so that the form is not seen in between.
    const hasSignedIn = dispatchApi(signInAnewAction, { mobile: phoneNumber, password });
    tell({ type: 'popupClosed' });
    // The popup is closed by now whatever comes of the sign-in, but land runs only after one that
    // has worked.
    if (await hasSignedIn) land();
  };
  // Serves both the confirm button and the closing of the popup; whichever comes first empties the
  // ref, so the other does nothing.
  const toProfile = signInAnd(() => RedirectToView(views.editProfile));

  return {
    texts,
    step,
    open,
    userEmail,
    newUserId,

    smsDialog: {
      ...codeDialog(texts.Authentication_default_number_confirmation_code_info, maskedPhone(phoneNumber), () =>
        sendCode(OtpTypes.PHONE, phoneNumber),
      ),
      isEmailFlowVisible: flags.Registration_EmailVerificationStep,
      onPressEmailVerify: () => tell({ type: 'mailChosen' }),
    },
    mailDialog: codeDialog(texts.Authentication_default_email_confirmation_code_info, userEmail, () =>
      sendCode(OtpTypes.EMAIL, userEmail),
    ),

    onValidateNewUserProfile: ({ phone }: { phone: string }) =>
      follow(phone, handleNewPhoneNumberVerify({ userIdType: OtpTypes.PHONE, newUserId: phone + suffix })),
    onEmailResendOTP: ({ email }: { email: string }) => follow(email, sendCode(OtpTypes.EMAIL, email)),
    // Resolves to true once the number is changed, else to the error code, from which the form
    // takes its message. A code that passwordRefusals does not know is told by tellOfFailure as
    // well.
    async handleCreatePassword({ password }: { password: string }) {
      const { success, errorCode } = await handlePhoneNumberUpdate({
        profile: addStoreForPhoneUpdate ? { newUserId, storeId } : { newUserId },
        credentials: { password: { value: password } },
      });
      if (!success) {
        // The form tells only of what is wrong with the password.
        if (!passwordRefusals[errorCode]) tellOfFailure();
        return errorCode;
      }
      // Kept before the flow hears of the change, so that the popup's actions find the password as
      // soon as they can be pressed.
      keptPassword.current = password;
      tell({ type: 'numberChanged' });
      return true;
    },
    closeCodeFailureModal: () => tell({ type: 'popupClosed' }),

    /** For who goes on without an answer: the session of the old number has ended. */
    signInAgain: signInAnd(() => {}),
    successActions: flags.Profile_PhoneNumberUpdateOffline
      ? {
          onConfirm: signInAnd(() => RedirectToView(views.account)),
          footerText: texts.ConfirmOrderModal_go_to_homepage_text,
          onFooterLinkBtnPress: signInAnd(navigateHome),
        }
      : { buttonWithRightArrow: true, onConfirm: toProfile, onCloseModal: toProfile },
  };
}
