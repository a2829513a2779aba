import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';

import { useEnv } from '@/config/build';
import { salesRouteTypeBrazil } from '@/config/byMarket/delivery';
import { PaymentMode } from '@/config/constants/orders';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLanguage } from '@/content/useLanguage';
import { useCreditExcess } from '@/features/basket/hooks/useCreditExcess';
import {
  defaultMode,
  isCashCustomer,
  type PaymentMethodOption,
  paymentOption,
  paymentTypesOf,
  typeAmong,
} from '@/features/checkout/payment';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector, useAppStore } from '@/state/hooks';
import type { RootState } from '@/state/types';

const knownCredit = ({ order: { orderCredit } }: RootState) =>
  Object.keys(orderCredit ?? {}).length > 0 ? orderCredit : undefined;

/**
 * Gives the selector of the payment types: of cash alone when the order is more than the store's credit covers. A sign-in
 * and each reload empty the record: until it is there again, the last one holds, or what the basket has found.
 */
function usePaymentTypes(isCreditOrderWarning: boolean) {
  const excessOf = useCreditExcess();
  const credit = useAppSelector(knownCredit);
  const [lastCredit, setLastCredit] = useState(credit);
  if (credit && credit !== lastCredit) setLastCredit(credit);

  return (state: RootState) => {
    const orderCredit = knownCredit(state) ?? lastCredit;
    if (!orderCredit) return paymentTypesOf(state, isCreditOrderWarning);
    const known = { ...state, order: { ...state.order, orderCredit } };
    return paymentTypesOf(known, excessOf(known).warning);
  };
}

/** The two choices of how to pay: the type of payment, and whether by card or on delivery. */
export function usePaymentChoice(isCreditOrderWarning: boolean) {
  const { getState } = useAppStore();
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const store = useAppSelector(state => state.store.currentStore);
  const typesOf = usePaymentTypes(isCreditOrderWarning);
  const types = useAppSelector(typesOf, shallowEqual);
  const routeType = useAppSelector(state => state.order.estimatedDeliveryDate?.internal?.routeType);
  const { isRouteTypeVanSalesOrNull: isSetByRoute } = salesRouteTypeBrazil(routeType, useEnv().API_SITE_ID);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [chosen, choose] = useState(types[0]);
  if (typeAmong(types, chosen) !== chosen) choose(types[0]);

  const optionOf = (type: string) => paymentOption(type, store, Translate, currentLanguageCode);
  const data = types.map((type, sequence) => ({ sequence, ...optionOf(type) }));
  const isFixed = isSetByRoute || types.length < 2;

  const hasDigitalPayments = useFeatureIsOn(growthBookFeatureFlags.ENABLE_DIGITAL_PAYMENTS);
  const { Checkout_DigitalPaymentEnableForCreditCustomer: isOpenToCreditCustomers } = useFeatureFlagHook();
  const offersCard = isCashCustomer(store) ? hasDigitalPayments : isOpenToCreditCustomers;
  const [mode, setMode] = useState(() => defaultMode(store));

  return {
    paymentMethodSelector: {
      data,
      value: data.find(({ sortType }) => sortType === chosen),
      visible: isSheetOpen,
      isFixed,
      isSetByRoute,
      onPresent: () => setSheetOpen(!isFixed),
      onDismiss: () => setSheetOpen(false),
      onConfirm({ sortType }: PaymentMethodOption) {
        choose(sortType);
        setSheetOpen(false);
      },
    },
    paymentMethod: { offersCard, hasDigitalPayments, mode, setMode },
    paysByCard: offersCard && mode === PaymentMode.ONLINE,
    optionOf,
    /** As the state stands at the call, which a credit block may have reached since this was drawn. */
    currentType: () => typeAmong(typesOf(getState()), chosen),
  };
}

export type PaymentChoice = ReturnType<typeof usePaymentChoice>;
