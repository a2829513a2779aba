/*
 * Lets the user add or change the alternate phone number for an order. The route says which of the
 * two it is, and useAlternatePhoneNumber brings the stored number, the form's handlers and the
 * state of the lock popup. That popup offers a call to the helpline.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { ConfirmationModalPopup, UserAlternatePhoneNumber } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { ProfileScreen } from '@/features/account/components/ProfileScreen';
import { useAlternatePhoneNumber } from '@/features/rewardOrders/hooks/cash/useAlternatePhoneNumber';
import { useGlobal, useTranslate } from '@/hooks';
import { images } from '@/resources/images';

export function AlternatePhoneNumberView() {
  const { isEdit } = useRoute<RouteProp<RouteParameters, 'AlternateNumber'>>().params;
  const { form, showLockedErrorModal, closeLockModal } = useAlternatePhoneNumber();
  const { Translate: texts } = useTranslate();
  const { onPressMobileNumberClick } = useGlobal();

  // The input appears only when the stored number fits the mode: editing waits until there is a
  // number, adding requires that there is none. Until then the frame stands empty, so the input
  // never starts out with the wrong state. The strict comparison needs a real boolean from the
  // route.
  return (
    <ProfileScreen
      title={texts.RewardOrderSummary_header_title}
      popups={
        <ConfirmationModalPopup
          visible={showLockedErrorModal}
          headerText={texts.Helpline_text_header}
          source={images.brokenHeartImage}
          confirmationText={texts.Helpline_number_call_center}
          onConfirm={() => onPressMobileNumberClick(texts.Helpline_number)}
          onCloseModal={closeLockModal}
          showHelpLineBanner
        />
      }
      testID="vw_alternate_phone_number_container"
    >
      {isEdit === !!form.userAlternatePhone && (
        <UserAlternatePhoneNumber
          {...form}
          headerTitle={
            isEdit ? texts.RewardOrderSummary_EditPhoneNumber_Header : texts.RewardOrderSummary_AddNewPhoneNumber_Header
          }
          phoneNumberInputLabel={
            isEdit ? texts.RewardOrderSummary_EditPhoneNumber_Label : texts.RewardOrderSummary_NewPhoneNumber_Label
          }
          phoneNumberInputPlaceholder={texts.Authentication_mobile_placeholder}
          btnText={texts.Profile_save_changes}
        />
      )}
    </ProfileScreen>
  );
}
