/*
 * Gathers what the basket's summary shows: total rows, saving, discount percentages, credit
 * warnings and whether checkout is open. The figures come from the store, while the site, the
 * language and the feature flags decide which of them appear and how. Credit is judged once from
 * the same store, credit and site for both the cards and the checkout.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';

import { useEnv } from '@/config/build';
import { showPricesWithOutTaxDetails } from '@/config/byMarket/marketRules';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { canCheckOut, creditCards } from '@/features/basket/totals/credit';
import { totalRows } from '@/features/basket/totals/totalRows';
import { welcomePercentOf } from '@/features/basket/totals/welcomePercent';
import { getCreditUsageDetails } from '@/features/orders/creditUsage';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { useCreditExcess } from './useCreditExcess';

export function useBasketProductSummary(showDeposits: boolean) {
  const { API_SITE_ID: siteId } = useEnv();
  const { Translate: translate } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  const showsUsage = useFeatureIsOn(growthBookFeatureFlags.BFF_CREDIT_MANAGEMENT);
  const excessOf = useCreditExcess();
  // The amount is taken inside the selector because the excess object can be a new one on each
  // run, which would draw the summary again after every store change.
  const excess = useAppSelector(state => excessOf(state).amount);
  const summary = useAppSelector(state => state.productCart.summaryDataValues.basketSummary);
  const welcomePercent = useAppSelector(welcomePercentOf);
  const store = useAppSelector(state => state.store.currentStore);
  const credit = useAppSelector(state => state.order.orderCredit);

  // Without the flag usage stays undefined, and the cards get no usage level either.
  const usage = showsUsage ? getCreditUsageDetails(credit?.limit, credit?.used, true) : undefined;
  const standing = { store, credit, siteId };
  const cards = creditCards({ ...standing, usageLevel: usage?.creditUsed, isExceeded: excess !== undefined });
  // A missing, zero or negative saving is left out, as it is wherever the market shows prices
  // without tax details.
  const showsSaving = !showPricesWithOutTaxDetails(siteId) && (summary.totalSave ?? 0) > 0;

  return {
    translate,
    rows: totalRows(summary, { siteId, showDeposits, translate, currencyFormat }),
    saving: showsSaving ? currencyFormat(summary.totalSave) : undefined,
    onlinePercent: summary.isOnlineDiscountApplied ? summary.onlineDiscountInPercent : 0,
    welcomePercent,
    warnings: { cards, usage, excess: currencyFormat(excess), isAfhStore: store.afhStore },
    canCheckOut: canCheckOut(standing),
    total: currencyFormat(summary.finalAmount),
  };
}
