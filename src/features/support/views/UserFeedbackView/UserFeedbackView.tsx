/*
 * The form on which a user writes feedback, and the two popups that report how sending went.
 * useFeedback owns the text, the flags and the navigation; the view shows them and calls its
 * handlers. A failure leads to a popup with the helpline, a success to one that offers the account
 * page or the home page.
 */
import { View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { FormScroll } from '@/components/atoms/FormScroll';
import { Icon } from '@/components/atoms/Icon';
import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { HelplineCard } from '@/components/molecules/HelplineCard';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { FailureModal } from '@/components/organisms/ClearAllConfirmation';
import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { Header } from '@/components/organisms/Header';
import { CommentField } from '@/features/support/components/CommentField';
import { useFeedback } from '@/features/support/hooks/faq/useFeedback';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';
import { images } from '@/resources/images';

import { styles } from './styles';

export function UserFeedbackView() {
  const { Translate, FaqTranslation: texts } = useTranslate();
  // Dials from the failure popup, with the helpline number taken from the translations.
  const { onPressMobileNumberClick } = useGlobal();
  // The popups are driven by two separate flags, errorStatus and feedbackSentStatus. This view
  // does nothing to keep them apart, so the hook must not leave both set.
  const form = useFeedback();

  // The field's warning and the button follow different flags, maxLengthError and canSend, so a
  // text that is too long disables the button only if the hook lowers canSend too. The press
  // handler is wrapped so that sendUserFeedback gets no press event as an argument. In the failure
  // popup the try again button has the same handler as closing it, and the view itself sends
  // nothing again. In the success popup the main button goes to the account page and the footer
  // link to the home page, while closing has a handler of its own.
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={texts.contactUs} />
      <FormScroll testID="vw_wavy_scroll_container">
        <Text style={styles.heading}>{texts.Faq_feedback_header_text}</Text>
        <View testID="vw_wavy_border_container" style={styles.border}>
          <WavyBorder style={styles.wave} />
        </View>
        <View testID="vw_input_field_feedback" style={styles.field}>
          <CommentField
            title={texts.Faq_send_feedback_label}
            placeholder={texts.Faq_send_feedback_placeholder}
            limitText={texts.Faq_feedback_max_character_text}
            value={form.feedback}
            onChangeText={form.onTextUpdate}
            typesOn
            isTooLong={form.maxLengthError}
            testID="txtInput_user_feedback"
          />
        </View>
        <View testID="vw_send_feedback_buttonOverallContainer" style={styles.send}>
          <View testID="vw_send_feedback_buttonContainer">
            <ButtonRightArrow
              title={texts.Faq_send_feedback_btn_label}
              disabled={!form.canSend}
              onPress={() => form.sendUserFeedback()}
              testID="send_feedback_right_arrow"
              viewTestID="send_feedback_right_arrow"
            />
          </View>
        </View>
        <HelplineCard />
        <PrivacyPolicyFooter />
      </FormScroll>
      <FailureModal
        testID="user_feedback_error"
        show={form.errorStatus}
        iconType={Icon.Types.Ionicons}
        iconName="close-circle-outline"
        title={texts.Faq_feedback_submit_error_text}
        description={Translate.Authontication_please_try_again_or_contact_our_call}
        secondaryButtonText={Translate.Authentication_registration_try_again_label}
        secondaryButtonPress={form.closePopup}
        isCallHelpLine
        primaryButtonText={Translate.Helpline_call_help_center}
        primaryButtonPress={() => onPressMobileNumberClick(Translate.Helpline_number)}
        onClose={form.closePopup}
        showHelpLineBanner
      />
      <ConfirmationModalPopup
        isNews
        testID="vw_feedBackSendConfirmationModal_Popup"
        visible={form.feedbackSentStatus}
        headerText={texts.Faq_feedback_submit_success_text}
        titleLines={3}
        source={images.ballCopy}
        messageText={texts.Faq_feedback_confirmation_message}
        confirmationText={Translate.Go_to_account_btn_label}
        onConfirm={form.goToAccountsPage}
        footerText={Translate.Onboarding_get_started_label}
        onFooterLinkBtnPress={form.goToHomePage}
        onCloseModal={form.handleConfirmationModalClose}
      />
    </SafeView>
  );
}
