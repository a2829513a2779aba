/*
 * Runs the form that names another person to receive a cash reward. Details saved earlier prefill
 * it on mount; submitting keeps the new ones in memory and opens the code dialog. Only when the
 * code is verified are they stored, the account told and the user sent back to the summary. The
 * dialog therefore depends on the submit handler having run first.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useForm } from 'react-hook-form';

import { useEnv } from '@/config/build';
import { ContentTag } from '@/config/content/contentTags';
import { PhoneNumberLengths } from '@/config/fields/fieldRules';
import { views } from '@/config/routes/views';
import { useContent } from '@/content/useContent';
import { useLanguage } from '@/content/useLanguage';
import { sendPhoneCode } from '@/features/codes/phoneCodes';
import { sentTo } from '@/features/codes/sentTo';
import { beneficiaryChecks, storedBeneficiary, tellAccountAction } from '@/features/rewardOrders/cash/beneficiary';
import { useUser } from '@/features/session/hooks/useUser';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useValidation } from '@/hooks/forms/useValidation';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { Beneficiary } from '@/state/storage/StorageService';
import { textIn } from '@/utils/texts';

interface BeneficiaryFormValues {
  mobile: string;
  name: string;
  /**
   * Holds the whole option, not just its value, so null means that none is chosen.
   */
  IDtype: { label: string; value: string } | null;
  taxID: string;
  termConditions: boolean;
}

const emptyForm: BeneficiaryFormValues = { mobile: '', name: '', IDtype: null, taxID: '', termConditions: false };

/**
 * Reads each content entry in the current language: the content becomes the label the user sees,
 * the title the value sent on. Missing content gives an empty list. The result is memoized, so the
 * options are rebuilt only when the content handler or the language changes.
 */
function useIdTypes() {
  const { handleContentData } = useContent();
  const { currentLanguageCode: language } = useLanguage();
  return useMemo(
    () =>
      (handleContentData(ContentTag.REWARD_BENEFICIARY_ID_TYPES) ?? [])
        .map(({ title, content }) => ({ label: textIn(content, language), value: textIn(title, language) }))
        // An order without one could not be paid out.
        .filter(({ value }) => value),
    [handleContentData, language],
  );
}

export function useRewardBeneficiary() {
  const { dispatchApi } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const { Translate: texts } = useTranslate();
  const { ValidationMessage } = useValidation();
  const { getUserDetail } = useUser();
  const phoneLength = PhoneNumberLengths[Number(useEnv().API_SITE_ID)];
  const beneficiaryIDTypes = useIdTypes();
  const form = useForm({ mode: 'onTouched', defaultValues: emptyForm });
  // Kept nowhere else until the code has proved it.
  const [entered, setEntered] = useState<Beneficiary>();
  const [startVerificationFlow, setVerifying] = useState(false);

  // Missing parts become empty strings. A stored ID type is looked up among the options offered
  // now; if it is gone, for example after a change of language, IDtype is null and has to be
  // chosen again. The spread of emptyForm leaves termConditions false, so the terms are accepted
  // anew each time.
  const prefill = useEffectEvent(() => {
    const stored = storedBeneficiary.read();
    if (!stored) return;
    const { beneficiaryPhone: mobile = '', beneficiaryName: name = '', beneficiaryTaxID: taxID = '' } = stored;
    const IDtype = beneficiaryIDTypes.find(({ value }) => value === stored.beneficiaryIDType) ?? null;
    form.reset({ ...emptyForm, mobile, name, IDtype, taxID }, { keepDefaultValues: true });
  });
  // Runs once on mount, so later changes to the ID types do not overwrite what the user has typed.
  useEffect(() => prefill(), []);

  const user = getUserDetail();
  const mobile = user?.defaultMobile ?? '';
  // Comes from the submitted details, not from the live form, so the code goes to the same number
  // that is stored afterwards. It is empty until the first submit.
  const alternateMobile = entered?.beneficiaryPhone ?? '';

  // Does nothing without submitted details. They are stored before the redirect, so the summary
  // can find them when it opens with the beneficiary selected.
  async function onSaveBeneficiaryNumber() {
    if (!entered) return;
    storedBeneficiary.save(entered, user?.id);
    await dispatchApi(tellAccountAction, { alternateMobile });
    RedirectToView(views.rewardOrderSummary, { selectAlternateBeneficiaryNumber: true });
  }

  return {
    form,
    checks: beneficiaryChecks(ValidationMessage, phoneLength),
    phoneLength,
    beneficiaryIDTypes,
    handleTermAndConditionNavigation: () =>
      RedirectToView(views.termsConditionHtmlContent, {
        contentTag: ContentTag.TERMS_AND_CONDITION,
        index: 0,
        enableAcceptButton: false,
      }),
    handleSaveDetails: useSubmit(form, values => {
      // The name is trimmed, so " Ana " is kept as "Ana". The details are set together with the
      // flag below, so the dialog opens with the new number already in its texts and its send
      // action.
      setEntered({
        beneficiaryPhone: values.mobile,
        beneficiaryName: values.name.trim(),
        beneficiaryIDType: values.IDtype?.value ?? '',
        beneficiaryTaxID: values.taxID,
      });
      setVerifying(true);
    }),
    codeDialog: {
      startVerificationFlow,
      isCallGenerateCode: true,
      phoneNumber: mobile,
      actions: { send: () => dispatchApi(sendPhoneCode, { mobile, alternateMobile }) },
      headerLabel: texts.Authentication_Verify_phone_number_heading,
      description: sentTo(texts.Authentication_new_beneficiary_number_confirmation_code_info, alternateMobile),
      subTitle: texts.Authentication_previous_number_confirmation_code_info_beneficiary,
      submitBtnTitle: texts.Authentication_verify_button_label,
      // Only hides the dialog: the submitted details stay until the next submit replaces them.
      onCloseModal: () => setVerifying(false),
      onVerified: onSaveBeneficiaryNumber,
    },
  };
}
