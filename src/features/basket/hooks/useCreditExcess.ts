import { useFeatureIsOn } from '@growthbook/growthbook-react';

import { useEnv } from '@/config/build';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { type CreditExcess, creditExcess } from '@/features/basket/totals/credit';
import type { RootState } from '@/state/types';

/** Gives the selector of the basket's credit excess: there is none where the market manages no credit. */
export function useCreditExcess() {
  const { API_SITE_ID: siteId } = useEnv();
  const byOrderService = useFeatureIsOn(growthBookFeatureFlags.CREDIT_MANAGEMENT);
  const byCreditService = useFeatureIsOn(growthBookFeatureFlags.BFF_CREDIT_MANAGEMENT);
  return ({ order, productCart }: RootState): CreditExcess =>
    byOrderService || byCreditService
      ? creditExcess(order.orderCredit, productCart.summaryDataValues.basketSummary, siteId)
      : { warning: false };
}
