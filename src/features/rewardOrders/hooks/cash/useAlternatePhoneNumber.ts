/*
 * Drives the change of the alternate number through two code checks. Saving the form keeps the
 * number and requests the first code; verifying that one requests a second code for both numbers
 * and switches the dialog; verifying the second saves the number. One popup state decides which
 * dialog is open, so the two never overlap.
 */
import { useState } from 'react';

import { views } from '@/config/routes/views';
import { useVerifyRequest } from '@/features/codes/hooks/useVerifyRequest';
import { useUser } from '@/features/session/hooks/useUser';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppDispatch } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

/** Another number for cash rewards, proved by a code to the current one and a code to the new one. */
export function useAlternatePhoneNumber() {
  const dispatch = useAppDispatch();
  const { RedirectToView } = useNavigate();
  const { getUserDetail, handleSetAlternateNumber } = useUser();
  const { showLockedErrorModal, closeLockModal, onSendVerification, isCodeLost } = useVerifyRequest();
  // As it was at first: the saved number would take the form away under the user's eyes.
  const [user] = useState(getUserDetail);
  // Must be filled by handleSaveChanges before the second code is sent, since that request and the
  // final save read the number from here.
  const [formData, setFormData] = useState({ alternateNumber: '' });
  const [popup, setPopup] = useState<'current' | 'new'>();
  // Closes the dialog during render when the lock modal appears; the popup check stops this from
  // repeating.
  if (showLockedErrorModal && popup) setPopup(undefined);

  const mobile = user?.defaultMobile ?? '';
  const closePopup = () => setPopup(undefined);
  const handleVerificationCode = () => onSendVerification({ mobile });
  const sendVerificationCodeOnAlternate = () =>
    onSendVerification({ mobile, alternateMobile: formData.alternateNumber });

  return {
    showLockedErrorModal,
    closeLockModal,
    form: {
      userPhone: mobile,
      userAlternatePhone: user?.alternateNumber || undefined,
      formData,
      isCodeLost,
      handleSaveChanges(values: typeof formData) {
        setFormData(values);
        handleVerificationCode();
      },

      showNumberVerification: popup === 'current',
      // Opened separately from the sending of the code: handleSaveChanges does not show the
      // dialog.
      showNumberVerificationPopup: () => setPopup('current'),
      closeNumberVerificationPopup: closePopup,
      handleVerificationCode,
      onVerifyCode() {
        sendVerificationCodeOnAlternate();
        setPopup('new');
      },

      showNextVerification: popup === 'new',
      closeNextVerificationPopup: closePopup,
      sendVerificationCodeOnAlternate,
      // Success returns to the summary with the alternate number selected, while failure shows the
      // overlay and stays here.
      async onSaveAlternateNumber() {
        const isSaved = await handleSetAlternateNumber(formData);
        if (isSaved) RedirectToView(views.rewardOrderSummary, { selectAlternateNumber: true });
        else dispatch(showOverlayAction());
      },
    },
  };
}
