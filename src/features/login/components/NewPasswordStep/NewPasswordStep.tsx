/*
 * Saves a new password for a user whose number is already proved. The form calls the handler with
 * the password, the handler sends it to the server, and a success is passed to the flow together
 * with the password. A failure is shown either by the form or by the overlay, depending on its
 * error code.
 */
import { RegistrationTypes } from '@/config/codes/loginVocabulary';
import { migrationStatus } from '@/config/constants/account';
import type { LoginFlow } from '@/features/login/hooks/useLoginAuth';
import { CreatePassword } from '@/features/passwords/components/CreatePassword';
import { passwordRefusals } from '@/features/passwords/passwordFault';
import { useConsentRecords } from '@/features/session/hooks/useConsentRecords';
import { userIdOf } from '@/features/session/signIn/provider';
import { identityRefused, registerUserDetails } from '@/features/session/verification/registration';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

/** Gives who has proved the number a password, and signs in with it. */
export function NewPasswordStep({ flow }: { flow: LoginFlow }) {
  const { dispatch, dispatchApi } = useReduxApi();
  const { Translate: texts } = useTranslate();
  const { consentRecords } = useConsentRecords();
  const userId = useAppSelector(state => userIdOf(state, flow.phoneNumber));
  // A moving user sends just the user id as profile; others add the registration type for an
  // update. The info text above the form follows the same flag.
  const isMoving = flow.userMigrationStatus === migrationStatus.Ready;

  // Resolves to true on success and otherwise to the error code, which can be undefined.
  async function handleCreatePassword({ password }: { password: string }) {
    const { success, errorCode } = await dispatchApi(registerUserDetails, {
      profile: isMoving ? { userId } : { userId, registrationType: RegistrationTypes.UPDATE },
      credentials: { password: { value: password } },
      ...(flow.hasTermsStep && { termsAccepted: consentRecords }),
    });
    // The flow gets the password itself, since it is needed for the sign-in that follows.
    if (success) {
      flow.send({ type: 'passwordSaved', password });
      return true;
    }
    // Every refusal is recorded in the store, whichever place shows it. A code missing from
    // passwordRefusals, or no code at all, opens the overlay: 112 does so, while 128 is left to
    // the form.
    dispatch(identityRefused());
    // The form tells only of what is wrong with the password.
    if (!passwordRefusals[errorCode]) dispatch(showOverlayAction());
    return errorCode;
  }

  return (
    <CreatePassword
      userId={userId}
      createPasswordInfoText={
        isMoving
          ? texts.migration_update_create_password_info
          : texts.MyProfileView_phone_number_update_create_password_info
      }
      onCreatePassword={handleCreatePassword}
    />
  );
}
