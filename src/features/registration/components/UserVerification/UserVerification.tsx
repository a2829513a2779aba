/*
 * Draws the first registration step for a user who identifies with a personal id and a second
 * number, which is either an invoice number or a SAP number. The form, its rules, the privacy
 * consent and `submit` come from `useUserVerification`, which is given the flow, and `FirstStep`
 * provides the frame and the button. The components further down keep only what concerns the
 * screen, such as focus and open popups. Feature flags choose the second field and the help links
 * around it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CheckBox } from '@/components/atoms/CheckBox';
import { useEnv } from '@/config/build';
import { ModalName } from '@/config/constants/account';
import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { HtmlContentPopup } from '@/content/components/HtmlContentPopup';
import { EntryField } from '@/features/codes/components/EntryField';
import { ChileRegistrationStepTitle } from '@/features/registration/components/ChileRegistrationStepTitle';
import { CustomerIDModal } from '@/features/registration/components/CustomerIDModal';
import { FirstStep } from '@/features/registration/components/FirstStep';
import { HelpLink } from '@/features/registration/components/HelpLink';
import { Warning } from '@/features/registration/components/Warning';
import { hasNewLayout } from '@/features/registration/forms/layout';
import type { HelpName } from '@/features/registration/hooks/useCustomerIDModal';
import type { RegistrationFlow } from '@/features/registration/hooks/useRegistration';
import { useUserVerification } from '@/features/registration/hooks/useUserVerification';
import { useTranslate } from '@/hooks/formats/useTranslate';

/**
 * Derived from the hook, so the props of the parts below follow its return value and a renamed
 * member shows up as a type error here.
 */
type Step = ReturnType<typeof useUserVerification>;

/** The first step where a registration starts with the shop's numbers. */
export function UserVerification({ flow }: { flow: RegistrationFlow }) {
  // `rules.second` belongs to whichever second field is on screen, as both are registered under
  // the name `second`. `privacy` is either `false`, and then no notice is drawn, or the whole
  // state of the consent, which is spread into `PrivacyNotice`.
  const { form, rules, owner, privacy, isComplete, submit } = useUserVerification(flow);
  // Chooses between the two forms of the second field. When it is set, the invoice field appears
  // with a help link before and after it; otherwise the SAP number field stands alone.
  const { isCustomerID } = useLocalFeatureFlag();
  const { Translate: texts } = useTranslate();
  const isNewLayout = hasNewLayout();
  // Used by the new layout's header alone. The other layout passes `undefined` and leaves the
  // header to `FirstStep`.
  const subTitle = texts.RegistrationView_message_not_recognized_customer_taxId_description;

  return (
    <FirstStep
      header={isNewLayout ? <ChileRegistrationStepTitle subTitleText={subTitle} stepNum={1} /> : undefined}
      owner={owner}
      canSubmit={isComplete}
      onSubmit={submit}
      buttonTestID="vw_registration_welcome_step1_btn_inner"
      testID="scv_registration_welcome"
    >
      <View testID="vw_registration_welcome_input_field_id">
        <EntryField
          {...rules.personalId}
          form={form}
          name="personalId"
          title={texts.Authentication_registration_personal_id_label}
          placeholder={texts.Authentication_registration_personal_id_placeholder}
          fsClass="fs-mask"
          testID="txt_input_field_id"
        />
      </View>
      {isCustomerID ? (
        <>
          <Help
            name={ModalName.CustomerIDModal}
            title={texts.Registration_my_customer_id}
            testID="slb_registration_customer_id"
          />
          <InvoiceField form={form} rules={rules} />
          <Help
            name={ModalName.InvoiceIDModal}
            title={texts.Registration_my_Invoice_number}
            testID="registration_invoice_number"
          />
        </>
      ) : (
        <View testID="vw_registration_welcome_input_field_sap_number">
          <EntryField
            {...rules.second}
            form={form}
            name="second"
            title={texts.Authentication_registration_sap_number_label}
            placeholder={texts.Authentication_registration_sap_number_placeholder}
            fsClass="fs-mask"
            testID="txt_login_field_sap_number"
          />
        </View>
      )}
      {isNewLayout && (
        <Help
          name={ModalName.CustomerIDModal}
          title={texts.Registration_my_Invoice_number}
          testID="registration_customer_id_invoice_number"
        />
      )}
      {privacy && <PrivacyNotice {...privacy} />}
    </FirstStep>
  );
}

/**
 * Writes to the form field `second`, just as the SAP number field does, so the value has one name
 * whichever of the two is shown. The two must not be rendered together, or they would overwrite
 * each other.
 */
function InvoiceField({ form, rules }: Pick<Step, 'form' | 'rules'>) {
  const { Translate: texts } = useTranslate();
  // Kept in this component, so gaining or losing focus re-renders this field and not the whole
  // step.
  const [hasFocus, setFocused] = useState(false);
  return (
    <View testID="vw_registration_welcome_input_field_invoice_number">
      <EntryField
        {...rules.second}
        form={form}
        name="second"
        title={texts.Authentication_registration_invoice_number_label}
        placeholder={texts.Authentication_registration_invoice_number_placeholder}
        highlightInputField={hasFocus}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        fsClass="fs-mask"
        testID="txt_registration_field_invoice_number"
      />
    </View>
  );
}

/**
 * Pairs a link with the modal it opens. `name` selects the modal, and the remaining props go to
 * the link unchanged. Each use has its own open state, so several can stand on one screen without
 * opening each other's modal.
 */
function Help({ name, ...link }: { name: HelpName; title: string; testID: string }) {
  // The setter itself is handed over as `toggleModal`, so the modal passes the wanted state, for
  // example `false` to close.
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <HelpLink {...link} onPress={() => setOpen(true)} />
      <CustomerIDModal isOpen={isOpen} modalName={name} toggleModal={setOpen} />
    </View>
  );
}

/**
 * `Exclude` removes the `false` case, so a caller has to test `privacy` before spreading it. The
 * consent and its error stay in the hook, and the box and the popup read and set the same values:
 * a change made in one shows in the other.
 */
function PrivacyNotice(consent: Exclude<Step['privacy'], false>) {
  const { API_SITE_ID } = useEnv();
  // Goes both to the box, where it sets `iconDisabled`, and to the popup, which also receives the
  // setter of the consent.
  const { isSingleHyperLinkCheckBox } = useLocalFeatureFlag();
  const { Translate: texts } = useTranslate();
  // The popup is mounted only while this is true, so any state inside it is dropped on closing.
  // The consent outlives that because it is held by the hook.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <View testID="vw_registration_first_step_checkbox_text_privacy_policy">
        <CheckBox
          value={consent.isCheckedPrivacyPolicy}
          onPress={() => consent.setIsCheckedPrivacyPolicy(!consent.isCheckedPrivacyPolicy)}
          iconDisabled={isSingleHyperLinkCheckBox}
          subTitle={texts.registrationView_registration_read_accept_privacy_note}
          onSubtitlePress={() => setOpen(true)}
          testID="registration_first_step_checkbox_text_privacy_policy"
        />
      </View>
      {consent.privacyNoticeError && <Warning text={texts.registrationView_registration_must_accept_privacy_note} />}
      {isOpen && (
        <HtmlContentPopup
          visible
          onCloseModal={() => setOpen(false)}
          contentType={ContentTag.PRIVACY_NOTICE}
          selected={ContentTag.PRIVACY_NOTICE}
          siteId={API_SITE_ID}
          isShowDownloadIcon={false}
          isSingleHyperLinkCheckBox={isSingleHyperLinkCheckBox}
          warningMessageTitle={texts.Error_data_privacy_notice_warning_message}
          privacyNoticePermission={consent.isCheckedPrivacyPolicy}
          setPrivacyNoticePermission={consent.setIsCheckedPrivacyPolicy}
          privacyNoticeError={consent.privacyNoticeError}
          setPrivacyNoticeError={consent.setPrivacyNoticeError}
        />
      )}
    </>
  );
}
