/*
 * Reads two experiment flags and gives the screen one of them, along with a credit load that ends
 * without a request when both are off.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useOrderCredit } from '@/features/orders/hooks/useOrderCredit';

/** Loads the store's credit anew, where the market manages it. */
export function useCheckoutCredit() {
  const { getOrderCredit } = useOrderCredit();
  const isManaged = useFeatureIsOn(growthBookFeatureFlags.CREDIT_MANAGEMENT);
  const warnsOfLimit = useFeatureIsOn(growthBookFeatureFlags.CREDIT_MANAGEMENT_WARNING_MESSAGE);
  return {
    warnsOfLimit,
    async handleCreditBlock(): Promise<void> {
      // Either flag is enough: usePlacing awaits this before it compares the credit with the
      // order's amount.
      if (isManaged || warnsOfLimit) await getOrderCredit();
    },
  };
}
