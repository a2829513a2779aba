/*
 * Joins the bag, the user's choices and the progress of the order into the one object that the
 * reward order screen draws and acts through. The progress is held by useOrderFlow: a press sends
 * it the choices as an event, and the payment page, the back button and the popups report through
 * the same `tell`. While its step is 'editing' the bag figures follow the store and an order can
 * be placed; later steps work with the figures held at that moment.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { RewardsType, VisaRewardType } from '@/config/codes/rewardTypes';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useLastChoices } from '@/features/rewardOrders/hooks/useLastChoices';
import { needsAddress } from '@/features/rewardOrders/order/addressOptions';
import { placeOrderFailure } from '@/features/rewardOrders/order/failure';
import { canPlaceOrder, isDigitalCard, isTermsGateOn, obstacleOf } from '@/features/rewardOrders/order/gates';
import { notePaymentRequest } from '@/features/rewardOrders/order/monitoring';
import type { Reservation } from '@/features/rewardOrders/order/orderFlow';
import type { CardFormat, CardHolder, PlaceRewardOrderParams } from '@/features/rewardOrders/types';
import { selectBalance, selectRewardCartType } from '@/features/rewards/bag/selectors';
import { useBagFigures } from '@/features/rewards/hooks/useBagFigures';
import { useTopUpPaymentConfig } from '@/features/rewards/hooks/useTopUpPaymentConfig';
import { useUser } from '@/features/session/hooks/useUser';
import { GetDefaultStore } from '@/features/session/stores/storeList';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useCloseOnBack } from '@/hooks/navigation/useCloseOnBack';
import { soldToRequestPayloadZorv } from '@/pricing/loyalty/buyer';
import { GetCheckoutRewardPoints } from '@/pricing/loyalty/checkout';
import { isCompleteStepIndicatorEnable, isStepperIndicatorVisible } from '@/pricing/loyalty/orderSteps';
import { createPGOrder } from '@/pricing/loyalty/paymentGatewayOrder';
import { createAddress } from '@/pricing/loyalty/rewardAddress';
import { useAppSelector } from '@/state/hooks';

import { openCatalogue } from './exits';
import { useConfirmationDeliveryMessage } from './useConfirmationDeliveryMessage';
import { useDeliveryAddresses } from './useDeliveryAddresses';
import { useOrderFlow } from './useOrderFlow';
import type { PaymentGatewayProps } from './usePaymentGateway';
import { useRewardOrderTerms } from './useRewardOrderTerms';

/** From the press on, nothing follows the state any more: the order itself lowers the balance and empties the bag. */
function useOrderedBag(isEditing: boolean) {
  // Kept from the first render: useState ignores the selector's later values, even while editing.
  const [kind] = useState(useAppSelector(selectRewardCartType));
  const figures = useBagFigures();
  const topUp = useTopUpPaymentConfig();
  const [bag, setBag] = useState({ figures, topUp });
  // Setting state while rendering makes React render again at once, before the old figures are
  // shown. The comparison is by identity, so both hooks must return the same objects while nothing
  // has changed, or editing would render without end.
  if (isEditing && (bag.figures !== figures || bag.topUp !== topUp)) setBag({ figures, topUp });
  return { kind, topUp: bag.topUp, lines: bag.figures.cartRewards, ...bag.figures.totalCheckoutPoints };
}

export type RewardOrderScreen = ReturnType<typeof useRewardOrder>;

export function useRewardOrder(params: PlaceRewardOrderParams = {}) {
  const { PlaceRewardOrderViewTranslation: texts } = useTranslate();
  const flags = useFeatureFlagHook();
  const { isTurkey } = useLocalFeatureFlag();
  const user = useUser().getUserDetail();
  const store = useAppSelector(state => state.store.currentStore);
  const storePhone = useAppSelector(state => GetDefaultStore(state.store.allStores)?.mobile);
  const balance = useAppSelector(selectBalance);
  const isCatalogueLoaded = useAppSelector(state => state.reward.isCatalogueLoaded);

  const { state, tell, isBusy } = useOrderFlow(params.reserved);
  const isEditing = state.step === 'editing';
  const { kind, topUp, lines, points, totalTopUpAmount } = useOrderedBag(isEditing);

  const last = useLastChoices();
  const [chosenFormat, onPressRewardFormat] = useState<CardFormat | undefined>(last.format);
  const hasFormats = kind === RewardsType.VisaCards && !!flags.YourRewards_EnableVisaCardDigitalFlow;
  // Undefined only where formats are offered and none is chosen, and canPlaceOrder then refuses.
  // With the flag off a Visa card order counts as physical, so needsAddress asks for an address.
  const format = hasFormats ? chosenFormat : VisaRewardType.physical;
  const form = useForm<CardHolder>({
    mode: 'onTouched',
    defaultValues: { IDNumber: '', DOB: '' },
    shouldUnregister: true,
  });

  const delivery = useDeliveryAddresses(needsAddress(kind, format, isTurkey), params, last.address);
  const { addresses } = delivery;
  const chosen = addresses.find(({ isSelected }) => isSelected);
  const terms = useRewardOrderTerms(isDigitalCard(kind, format), last.terms);
  // With a top-up of 12 due the gate is off even if the flag wants it; with 0 due, or no top-up,
  // the flag decides.
  const isGateOn = isTermsGateOn(!!flags.YourRewards_TermsConditionEnable, topUp.enabled, totalTopUpAmount);
  // The step is part of the condition so that the button goes off with the press, while the
  // entries still hold.
  const canPlace =
    canPlaceOrder({
      kind,
      format,
      isGateOn,
      hasCardTerms: terms.hasCardTerms,
      terms: terms.termsCondition,
      isFormValid: form.formState.isValid,
    }) && isEditing;

  function soldToOf(data: CardHolder) {
    if (isTurkey) return soldToRequestPayloadZorv(addresses, user, store);
    const card = { data, rewardCartType: kind ?? undefined, visaRewardType: format };
    return createAddress({ addresses, ...card, phoneNumber: user?.userIdMobile, isMobile: true });
  }

  // Runs only once the form has passed its checks. The flow ignores the event unless it is still
  // editing, so a second press sends no second order.
  function handlePlaceRewardOrder(holder: CardHolder) {
    const { vendorId, beneficiary, userSelectedPhoneNumber: phone } = params;
    // The flow looks at the obstacle before it places anything. The inner `choices` uses the keys
    // that `last` is read by, and `chosenFormat` rather than `format`, so that a physical format
    // which was only the fallback is not taken for a choice. Without a beneficiary, `isForOther`
    // depends on the phone: a missing one or the user's own gives false.
    tell({
      type: 'pressed',
      withTopUp: topUp.enabled,
      obstacle: obstacleOf(topUp, { lines, balance, isCatalogueLoaded }),
      choices: {
        vendorId,
        soldTo: soldToOf(holder),
        termsAccepted: terms.getTermAndConditionData(),
        beneficiary: {
          beneficiaryPhoneNumber: beneficiary?.beneficiaryPhone,
          beneficiaryName: beneficiary?.beneficiaryName,
          beneficiaryIdType: beneficiary?.beneficiaryIDType,
          beneficiaryIdNumber: beneficiary?.beneficiaryTaxID,
        },
        phone,
        address: chosen?.data,
        choices: {
          vendorId,
          isForOther: !!beneficiary || (!!phone && phone !== user?.userIdMobile),
          address: chosen?.id,
          format: chosenFormat,
          terms: terms.ticked,
        },
      },
    });
  }

  const paymentOf = ({ orderNumber, detail, points: taken }: Reservation, url: string): PaymentGatewayProps => ({
    url,
    handleNavigation: terms.handleNavigation,
    onCompleteCheckout: outcome => tell({ type: 'paymentEnded', outcome }),
    onPageLost: () => tell({ type: 'pageLost' }),
    getOrderPayload() {
      tell({ type: 'pageWaitEnded' });
      notePaymentRequest(orderNumber);
      // An order from before goes where it was to go, whatever is chosen on this screen.
      const address = params.reserved ? (params.reserved.address ?? detail.customerAddress) : chosen?.data;
      // The store's address is sent only for a new order that goes to the default option. If the
      // points that the order took are known, be it 250 or 0, the lines are worked out again from
      // them; only undefined leaves them as in the bag.
      return createPGOrder({
        userDetail: user,
        selectedStore: store,
        IDNumber: address?.socialId,
        pointsPerCurrencyUnit: topUp.pointsPerCurrencyUnit,
        customAddress: !params.reserved && chosen?.isDefault ? store.addresses : address,
        orderDetail: { ...detail, orderDate: detail.orderDateTime },
        cartRewards: taken === undefined ? lines : GetCheckoutRewardPoints(lines, topUp, taken).lines,
      });
    },
  });

  // Once the order has left, going back cancels its payment or does nothing. Who was led elsewhere from its popup finds
  // the screen again, with nothing left to do on it.
  const cancel = () => tell({ type: 'cancelled' });
  // The flow answers 'cancelled' only while paying, so going back while the order is being placed
  // or a popup shows changes no state.
  const onBack = isEditing ? undefined : state.step === 'left' ? openCatalogue : cancel;
  useCloseOnBack(onBack);

  const closePopup = () => tell({ type: 'popupClosed' });
  const response = 'response' in state ? state.response : {};
  // Present while paying and after a payment that succeeded on the page, but not after one that
  // was read back as paid.
  const reservation = 'reservation' in state ? state.reservation : undefined;

  // One field calls useConfirmationDeliveryMessage, a hook, so nothing above may return early.
  // `stepIndex` drops back to 0 at the press, because `canPlace` turns false.
  return {
    texts,
    onBack,
    placingOrder: isBusy,
    isStepperVisible: topUp.enabled || (!params.hideStepper && isStepperIndicatorVisible(kind, format)),
    stepIndex: canPlace && isCompleteStepIndicatorEnable(kind) ? 1 : 0,

    lines,
    points,
    moneyDue: topUp.enabled ? totalTopUpAmount : 0,
    phoneNumber: params.hideStepper ? undefined : params.userSelectedPhoneNumber || storePhone,
    vendorName: kind === RewardsType.Cash ? String(params.vendorId ?? '') : '',
    formatChoice: hasFormats
      ? { visaRewardType: format, onPressRewardFormat, form, enableFooterSeparator: isGateOn }
      : undefined,
    delivery,
    terms: isGateOn || terms.hasCardTerms ? terms : undefined,
    canPlace,
    // handleSubmit checks the form first and calls the handler only if it is valid; otherwise the
    // flow hears nothing.
    placeOrder: () => form.handleSubmit(handlePlaceRewardOrder)(),

    paymentGateway: reservation && topUp.enabled ? paymentOf(reservation, topUp.URL) : undefined,
    hasSucceeded: state.step === 'succeeded',
    confirmationDelivery: useConfirmationDeliveryMessage({ kind, format, response, close: closePopup }),
    failure: { show: state.step === 'failed', ...placeOrderFailure(response, texts), onClose: closePopup },
  };
}
