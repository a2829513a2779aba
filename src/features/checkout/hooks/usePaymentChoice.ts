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

/** Gives the selector of the payment types: of cash alone when the order is more than the store's credit covers. */
function usePaymentTypes(isCreditOrderWarning: boolean) {
  const excessOf = useCreditExcess();
  return (state: RootState) => {
    const isCreditKnown = Object.keys(state.order.orderCredit ?? {}).length > 0;
    // A sign-in empties the record. What the basket has found holds until the credit is there again.
    return paymentTypesOf(state, excessOf(state).warning || (isCreditOrderWarning && !isCreditKnown));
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
    /** As the state stands at the call, which a credit block may have reached since this was drawn. */
    currentOption() {
      const type = typeAmong(typesOf(getState()), chosen);
      return type === undefined ? undefined : optionOf(type);
    },
  };
}

export type PaymentChoice = ReturnType<typeof usePaymentChoice>;
