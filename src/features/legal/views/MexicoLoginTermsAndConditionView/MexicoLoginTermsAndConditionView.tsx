/*
 * Lets the user accept the changed documents with one button or refuse them, which leads to
 * closing the account. useLoginTermsAndCondition says which documents are asked for and supplies
 * the handlers; the view shows a block for each, with a link to the text. Refusing only opens the
 * dialog at the bottom, whose state lives in the hook; the account is deleted from there and
 * nowhere else.
 */
import { View } from 'react-native';

import { Button, ButtonRightArrow, Divider, Icon, SafeView, ScrollView } from '@/components/atoms';
import { HelpBottomSheet } from '@/components/molecules';
import { ClearAllConfirmation, Header } from '@/components/organisms';
import { ContentTag } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { TermsAndConditionUpdate } from '@/content/components/TermsAndConditionUpdate';
import { useLoginTermsAndCondition } from '@/features/legal/hooks/useLoginTermsAndCondition';
import { useNavigate, useTranslate } from '@/hooks';

import { styles } from './styles';

/** The user accepts all documents at once, or closes the account. */
export function MexicoLoginTermsAndConditionView() {
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  // asked is a set of document names that decides the blocks and the warning; everything else from
  // the hook is kept together as screen.
  const { asked, ...screen } = useLoginTermsAndCondition();
  const asksTerms = asked.has('terms');
  const asksPolicy = asked.has('privacyPolicy');
  // Called while rendering, this only builds the press handler; the navigation happens when that
  // handler runs. Both documents open on the same route and differ by their tag.
  const open = (contentTag: string) => () =>
    RedirectToView(views.htmlContent, { contentTag, redirectedFromPrivacyFooter: true });

  // Used only if the policy is asked for. With policy and terms the warning speaks of both, with
  // the policy alone just of that; with the terms alone the dialog below takes the terms message
  // instead and ignores this value.
  const policyWarning = asksTerms
    ? texts.MexicoLoginTermsAndConditionView_both_data_and_terms_reject_warning_message
    : texts.MexicoLoginTermsAndConditionView_data_privacy_policy_reject_warning_message;

  // The policy comes before the terms, and the divider appears only between the two. The blocks
  // get no tick state or warning, since the accept button answers for all of them. In the dialog,
  // going back is the primary button and shares its action with closing, while deleting is the
  // secondary one, so dismissing the dialog never costs the account.
  return (
    <SafeView style={styles.screen}>
      <Header />
      <ScrollView contentContainerStyle={styles.content}>
        {asksPolicy && (
          <TermsAndConditionUpdate
            title={texts.MexicoLoginTermsAndConditionView_updated_data_privacy_policy_title}
            titleTestID="heading_title"
            description={texts.MexicoLoginTermsAndConditionView_updated_data_privacy_policy_message}
            checkboxTitle={texts.MexicoLoginTermsAndConditionView_terms_conditions_read_text}
            checkboxSubTitle={texts.MexicoLoginTermsAndConditionView_data_privacy_policy}
            onTextPress={open(ContentTag.GDPR)}
          />
        )}
        {asksPolicy && asksTerms && <Divider dividerStyle={styles.divider} />}
        {asksTerms && (
          <TermsAndConditionUpdate
            title={texts.MexicoLoginTermsAndConditionView_updated_terms_and_condition_title}
            titleTestID="heading_title"
            description={texts.MexicoLoginTermsAndConditionView_updated_terms_and_condition_message}
            checkboxTitle={texts.MexicoLoginTermsAndConditionView_terms_conditions_read_text}
            checkboxSubTitle={texts.MexicoLoginTermsAndConditionView_terms_and_conditions}
            onTextPress={open(ContentTag.TERMS_AND_CONDITION)}
          />
        )}
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          title={texts.MexicoLoginTermsAndConditionView_terms_conditions_reject}
          onPress={() => screen.setShowAccountDeleteModal(true)}
          mainContainer={styles.reject}
          style={styles.refusal}
          textStyle={styles.refusalText}
          testID="vw_clear_all_yes"
        />
        <View style={styles.accept}>
          <ButtonRightArrow
            title={texts.MexicoLoginTermsAndConditionView_terms_conditions_accept}
            iconName="check"
            onPress={screen.handleNextStepSubmit}
            style={styles.acceptBody}
            touchableOpacityTestID="next_step_btn_terms_and_conditions_update"
          />
        </View>
      </View>
      <View testID="vw_helpline">
        <HelpBottomSheet testID="help_bottom_sheet" style={styles.help} />
      </View>
      <ClearAllConfirmation
        testID="account_close_modal"
        show={screen.showAccountDeleteModal}
        iconType={Icon.Types.Ionicons}
        iconName="close-circle"
        iconStyle={styles.warningIcon}
        closeIconType={Icon.Types.AntDesign}
        closeIconName="close"
        title={texts.MexicoLoginTermsAndConditionView_account_closure}
        description={
          asksPolicy ? policyWarning : texts.MexicoLoginTermsAndConditionView_terms_and_condition_reject_warning_message
        }
        primaryBtnTitle={texts.MexicoLoginTermsAndConditionView_go_back}
        onClose={() => screen.setShowAccountDeleteModal(false)}
        firstBtnStyle={styles.goBack}
        firstBtnTextStyle={styles.goBackText}
        secondaryBtnTitle={texts.MexicoLoginTermsAndConditionView_delete_account}
        onContinue={screen.handleDeleteAccount}
        secondBtnStyle={styles.closeAccount}
        secondaryBtnTextStyle={styles.refusalText}
        bottomButtonRow={styles.stackedButtons}
      />
    </SafeView>
  );
}
