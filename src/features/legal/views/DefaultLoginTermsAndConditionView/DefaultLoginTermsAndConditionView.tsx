/*
 * Renders the page on which a user accepts changed legal documents again. One hook holds the
 * consents, the popup's state and the submission, and a second turns the documents asked for into
 * blocks. The blocks and the popup work on the same consents, so an acceptance in the popup also
 * ticks the box on the page.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { ButtonRightArrow, Divider, SafeView, ScrollView } from '@/components/atoms';
import { HelplineCard, PrivacyPolicyFooter } from '@/components/molecules';
import { Header } from '@/components/organisms';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { HtmlContentPopup } from '@/content/components/HtmlContentPopup';
import { TermsAndConditionUpdate } from '@/content/components/TermsAndConditionUpdate';
import { useConsentBlocks } from '@/features/legal/hooks/useConsentBlocks';
import { useLoginTermsAndCondition } from '@/features/legal/hooks/useLoginTermsAndCondition';
import { InlineHelp } from '@/features/support/components/InlineHelp';
import { useEnv, useTranslate } from '@/hooks';

import { styles } from './styles';

/** One block for each document, and a popup to read it and, in some markets, to accept it there. */
export function DefaultLoginTermsAndConditionView() {
  const { API_SITE_ID } = useEnv();
  const { isSingleHyperLinkCheckBox } = useLocalFeatureFlag();
  // Decides several things together: whether the terms and the privacy policy may share a block,
  // the label of the button, and whether the inline help stands above the button or the helpline
  // and footer below it.
  const isNewLayout = addFeatureForCountry(keysForFeatureAddition.useNewTermsAndConditionsLayout, API_SITE_ID);
  const hasWayBack = addFeatureForCountry(keysForFeatureAddition.backButtonTermsAndconditions, API_SITE_ID);
  const { Translate } = useTranslate();
  const screen = useLoginTermsAndCondition();
  const { asked, consents, contentType, onTextPress, setShowContentPopUp } = screen;

  /** The document that the popup lets the user accept. */
  const [selected, setSelected] = useState('');
  // Shows the popup even when `onTextPress` has opened an address, since a disabled box can only
  // be ticked from there. Afterwards `contentType` and `selected` hold the same tag, which is the
  // condition for accepting in the popup.
  const openToAccept = (tag: string) => {
    onTextPress(tag);
    setSelected(tag);
    setShowContentPopUp(true);
  };
  // `openDocument` is the bare `onTextPress`, which leaves `selected` alone. Example: the user
  // opens the terms to accept them, closes the popup and follows the GDPR link. `contentType` is
  // now GDPR while `selected` is still the terms, so the popup doesn't offer the single-link
  // acceptance.
  const blocks = useConsentBlocks({ asked, consents, openDocument: onTextPress, openToAccept, isNewLayout });
  // The popup gets the gdpr consent in each case, but those for the terms and the privacy notice
  // only if they are asked for.
  const { terms, privacyNotice, gdpr } = consents;

  // `name` and `testID` are taken off each block before the rest goes to the component as props.
  // Dividers stand between blocks, so the first has none above it. If both the terms and the
  // privacy notice are asked for, the popup's warning speaks of the terms.
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer={hasWayBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {blocks.map(({ name, testID, ...block }, place) => (
          <Fragment key={name}>
            {place > 0 && <Divider dividerStyle={styles.divider} />}
            <View testID={testID}>
              <TermsAndConditionUpdate {...block} />
            </View>
          </Fragment>
        ))}
        {isNewLayout && (
          <View style={styles.help}>
            <InlineHelp testID="help_bottom_sheet" />
          </View>
        )}
        <View testID="vw_next_step_btn" style={styles.next}>
          <ButtonRightArrow
            title={
              isNewLayout
                ? Translate.Authentication_confirm_button_label
                : Translate.Authentication_next_step_button_label
            }
            onPress={screen.handleNextStepSubmit}
            touchableOpacityTestID="next_step_btn_terms_and_conditions_update"
          />
        </View>
        {!isNewLayout && (
          <View testID="vw_helpline">
            <HelplineCard containerStyle={styles.helpline} />
            <PrivacyPolicyFooter footerContainerStyle={styles.footer} />
          </View>
        )}
      </ScrollView>
      {screen.showContentPopUp && (
        <HtmlContentPopup
          visible
          onCloseModal={() => setShowContentPopUp(false)}
          contentType={contentType}
          isShowDownloadIcon={false}
          siteId={API_SITE_ID}
          dataProtectionPermission={gdpr.value}
          setDataProtectionPermission={gdpr.accept}
          setGDPRPermissionError={gdpr.setIsMissing}
          // Only the document that is open: its acceptance would tick another one's box.
          isSingleHyperLinkCheckBox={isSingleHyperLinkCheckBox && contentType === selected}
          selected={selected}
          {...(asked.has('privacyNotice') && {
            privacyNoticePermission: privacyNotice.value,
            setPrivacyNoticePermission: privacyNotice.accept,
            privacyNoticeError: privacyNotice.isMissing,
            setPrivacyNoticeError: privacyNotice.setIsMissing,
          })}
          {...(asked.has('terms') && {
            termsConditionPermission: terms.value,
            setTermsConditionPermission: terms.accept,
            isShowTermErrorView: terms.isMissing,
            setIsShowTermErrorView: terms.setIsMissing,
          })}
          warningMessageTitle={
            asked.has('terms')
              ? Translate.Error_data_terms_conditions_warning_message
              : Translate.Error_data_privacy_notice_warning_message
          }
        />
      )}
    </SafeView>
  );
}
