/*
 * Gathers what the cash reward screen needs before an order: the vendors, the numbers a payout can
 * go to, the choice between them and the way on to the order screen. The choices start from those
 * of the last try, and a number just saved on another screen moves the choice to it. Feature flags
 * settle which second number is on offer, and recipientOf turns cards and choice into the phone
 * and beneficiary that are sent on. Continuing goes through the code step, which holds the
 * navigation as its callback.
 */
import { useGrowthBook } from '@growthbook/growthbook-react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { Phone_TYPE } from '@/config/codes/rewardVocabulary';
import { ToastType } from '@/config/codes/toastTypes';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { storedBeneficiary, tellAccountAction } from '@/features/rewardOrders/cash/beneficiary';
import { recipientOf } from '@/features/rewardOrders/cash/recipient';
import { useLastChoices } from '@/features/rewardOrders/hooks/useLastChoices';
import { useRewardCodeStep } from '@/features/rewards/hooks/useRewardCodeStep';
import { getAllVendorOptionsAction } from '@/features/rewards/lookups';
import type { Vendor } from '@/features/rewards/types';
import { useUser } from '@/features/session/hooks/useUser';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useToast } from '@/hooks/toasts/useToast';
import { useReduxApi } from '@/hooks/useReduxApi';
import { getMessageFromTemplate } from '@/utils/texts';

/**
 * One shared array, so that the default for missing data keeps the same reference from render to
 * render.
 */
const noVendors: Vendor[] = [];

function useVendors() {
  const { dispatchApi } = useReduxApi();
  const growthBook = useGrowthBook();
  // Read once on mount, so a flag that changes later neither starts nor drops the load while the
  // screen is open.
  const [hasVendors] = useState(() => growthBook.isOn(growthBookFeatureFlags.Vendor_API_Required));
  const load = useCallback(() => dispatchApi(getAllVendorOptionsAction), [dispatchApi]);
  const { data: arrVendorOptions = noVendors, isLoading, loadState } = useLoad(hasVendors ? load : undefined);
  return { arrVendorOptions, isLoading, loadState };
}

function useStoredBeneficiary() {
  const { dispatchApi } = useReduxApi();
  const { showToast } = useToast();
  const { RewardsViewTranslation: texts } = useTranslate();
  const [stored, setStored] = useState(storedBeneficiary.read);
  // Reads again on each focus, as another screen may have changed the record meanwhile. Without
  // useCallback the effect would run after every render in focus.
  useFocusEffect(useCallback(() => setStored(storedBeneficiary.read()), []));

  // Reads the copy again when pressed. Without one nothing is saved, the screen shows no
  // beneficiary and the account is told of an undefined number.
  async function onUndoBtnPress() {
    const copy = storedBeneficiary.readCopy();
    if (copy) storedBeneficiary.save(copy);
    setStored(copy);
    await dispatchApi(tellAccountAction, { alternateMobile: copy?.beneficiaryPhone });
  }

  async function remove() {
    // Read before the removal, because the toast fills its text from the copy. The screen changes
    // at once, while the toast waits for the account call and is left out when there was no copy.
    const copy = storedBeneficiary.readCopy();
    storedBeneficiary.remove();
    setStored(null);
    await dispatchApi(tellAccountAction, { alternateMobile: null });
    if (!copy) return;
    const beneficiaryMessage = getMessageFromTemplate(texts.Reward_Beneficiary_Toast_Message_Desc, { ...copy });
    showToast({ type: ToastType.BENEFICIARYPHONENUMBERREMOVED, customProps: { beneficiaryMessage, onUndoBtnPress } });
  }

  return { stored, remove };
}

export type CashOrderScreen = ReturnType<typeof useRewardOrderSummary>;

/** Who pays a cash reward out, and to which number. */
export function useRewardOrderSummary(params: RouteParameters['RewardOrderSummary']) {
  const { RedirectToView } = useNavigate();
  const flags = useFeatureFlagHook();
  const user = useUser().getUserDetail();
  const vendors = useVendors();
  const { stored, remove } = useStoredBeneficiary();
  const last = useLastChoices();
  const [chosenVendor, setVendor] = useState<Vendor>();
  // A vendor picked here wins over the last one. Until the list arrives, or when it lacks the last
  // vendorId, this is undefined and handleContinue does nothing.
  const vendor = chosenVendor ?? vendors.arrVendorOptions.find(({ vendorId }) => vendorId === last.vendorId);
  const [kind, changeSelectedPhoneNumber] = useState<number>(
    last.isForOther ? Phone_TYPE.ALTERNATEPHONENUMBER : Phone_TYPE.DEFAULTPHONENUMBER,
  );
  const [deleteBeneficiaryModal, updateDeleteBeneficiaryModal] = useState(false);

  // Each return brings a new record, which counts once.
  useEffect(() => {
    const isJustSaved = params?.selectAlternateNumber || params?.selectAlternateBeneficiaryNumber;
    if (isJustSaved) changeSelectedPhoneNumber(Phone_TYPE.ALTERNATEPHONENUMBER);
  }, [params]);

  const hasBeneficiaries = !!flags.RewardOrderSummaryView_AddNewBeneficiary;
  // Beneficiaries take precedence: with both flags on, the account's alternate number is neither
  // shown nor offered for adding.
  const hasAlternates = !!flags.RewardOrderSummaryView_AlternateNumber && !hasBeneficiaries;
  // A blank second number counts as none: an alternateNumber of two spaces is trimmed to nothing
  // and becomes undefined, which lets canAddNumber turn true.
  const cards = {
    userPhone: user?.userIdMobile ?? '',
    alternateNumber: (hasAlternates && String(user?.alternateNumber ?? '').trim()) || undefined,
    beneficiary: hasBeneficiaries && stored?.beneficiaryPhone?.trim() ? stored : undefined,
  };
  // The screen marks isOther from this answer and not the raw kind, so the marked card and the
  // phone sent on come from one decision.
  const { isOther, phone, namedPhone, beneficiary } = recipientOf({
    ...cards,
    isOtherChosen: kind === Phone_TYPE.ALTERNATEPHONENUMBER,
  });

  const codeStep = useRewardCodeStep(
    () =>
      RedirectToView(views.placeRewardOrder, {
        vendorId: vendor?.vendorId ?? '',
        userSelectedPhoneNumber: phone,
        beneficiary,
      }),
    namedPhone,
  );

  return {
    ...vendors,
    vendor,
    setVendor,
    ...cards,
    isOtherChosen: isOther,
    changeSelectedPhoneNumber,
    canAddNumber: hasAlternates && !cards.alternateNumber,
    canAddBeneficiary: hasBeneficiaries && !cards.beneficiary,
    handleShowAlternateNumber: (isEdit: boolean) => RedirectToView(views.alternateNumber, { isEdit }),
    handleShowAlternateBeneficiary: (isEdit: boolean) => RedirectToView(views.rewardBeneficiaryView, { isEdit }),
    deleteBeneficiaryModal,
    updateDeleteBeneficiaryModal,
    handleRemoveBeneficiaryPhoneNumber() {
      updateDeleteBeneficiaryModal(false);
      remove();
    },
    handleContinue() {
      if (vendor) codeStep.start();
    },
    codeModal: codeStep.modal,
  };
}
