/*
 * Lets the user edit personal details and photo, save them, or begin deleting the account. One
 * useEditProfile call supplies the texts, the fields, the save and a single popup value, and the
 * child components receive that same object, so they act on shared state. Opening a popup means
 * naming it, as the delete link does with 'confirmDeletion', and closePopup takes it away again.
 * Because popup holds one name at a time, the save confirmation and the helpline dialog can't be
 * visible together.
 */
import { View } from 'react-native';

import { ButtonRightArrow, H6, LinkButton, WavyBorder } from '@/components/atoms';
import { PrivacyPolicyFooter } from '@/components/molecules';
import { FailureModalPopup } from '@/components/organisms';
import { SuccessModal } from '@/components/organisms/ClearAllConfirmation';
import { AppImagesId } from '@/config/constants/images';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { AccountDeletion } from '@/features/account/components/AccountDeletion';
import { ProfileFields } from '@/features/account/components/ProfileFields';
import { ProfilePhoto } from '@/features/account/components/ProfilePhoto';
import { ProfileScreen } from '@/features/account/components/ProfileScreen';
import { type EditProfile, useEditProfile } from '@/features/account/hooks/useEditProfile';
import { useAppImage, useGlobal } from '@/hooks';

import { styles } from './styles';

/** The user's own data, the ways to new credentials, and the way out for good. */
export function EditProfileView() {
  // Call the hook once here and pass its result down. A second call in a child would have its own
  // local state, and a popup opened through one would be unknown to the other.
  const profile = useEditProfile();
  const { texts } = profile;

  // The popups stay mounted and are shown or hidden by comparing profile.popup with their name.
  // The delete link merely opens the confirmation; the deletion itself is left to AccountDeletion,
  // which gets the whole profile for it.
  return (
    <ProfileScreen
      title={texts.AccountView_manage_profile}
      popups={
        <>
          <SuccessModal
            show={profile.popup === 'saved'}
            title={texts.Profile_save_successful_message}
            primaryBtnTitle={texts.Profile_close}
            onClose={profile.closePopup}
            testID="edit_profile_view_save_confirmation"
          />
          <NumberByHelpline {...profile} />
          <AccountDeletion profile={profile} />
        </>
      }
      scrollTestID="scv_edit_profile"
    >
      <View style={styles.form}>
        <H6 testID="vw_your_order_heading" style={styles.heading}>
          {texts.Profile_personal_detail_label}
        </H6>
        <WavyBorder style={styles.border} />
        {profile.hasPhoto && (
          <View style={styles.photo}>
            <ProfilePhoto />
          </View>
        )}
        <ProfileFields profile={profile} />
        <View testID="vw_save_btn" style={styles.save}>
          <ButtonRightArrow
            title={texts.Profile_save_changes}
            onPress={profile.handleSaveDetails}
            touchableOpacityTestID="btn_save_handle"
          />
        </View>
        <LinkButton
          title={texts.Profile_forgotten_msg}
          btnLinkTitle={texts.Profile_delete_btn}
          onPress={() => profile.openPopup('confirmDeletion')}
          btnText={styles.centred}
          testID="btn_delete_account"
        />
      </View>
      <PrivacyPolicyFooter />
    </ProfileScreen>
  );
}

/** Where only the helpline changes a phone number. */
function NumberByHelpline({ texts, popup, closePopup }: EditProfile) {
  const { getAppImagesById } = useAppImage();
  const { onPressMobileNumberClick } = useGlobal();
  // With hideHelpLineBanner set, both button texts become undefined and the dialog is left through
  // onCloseModal. Otherwise the first button calls the number found in the texts, so that number
  // comes with the translation, not from a constant.
  const hasButtons = !useLocalFeatureFlag().hideHelpLineBanner;
  return (
    <FailureModalPopup
      visible={popup === 'helpline'}
      imageSourceUrl={getAppImagesById(AppImagesId.HelpCenterImage) ?? undefined}
      headerText={texts.Helpline_Please_contact_to_the_helpline}
      messageText={texts.Helpline_Call_our_helpline_for_further_assistance}
      tryAgainText={hasButtons ? texts.Helpline_call_help_center : undefined}
      onTryAgain={() => onPressMobileNumberClick(texts.Helpline_number)}
      cancelButtonText={hasButtons ? texts.Profile_cancel : undefined}
      onCancel={closePopup}
      onCloseModal={closePopup}
      showHelpLineBanner
    />
  );
}
