import { amberCredit, getCreditUsageDetails, redCredit } from '@/features/orders/creditUsage';
import { isCreditBlocked } from '@/features/session/stores/credit';
import type { CreditData, Store } from '@/features/session/types';
import { CalculationType, handleCalculation } from '@/utils/decimals';

export type Credit = CreditData | null | undefined;

export const isCreditInfoVisible = ({ afhStore, showCredit }: Partial<Store>): boolean => !afhStore || !!showCredit;

export const isCreditOverdue = ({ afhStore }: Partial<Store>, credit: Credit): boolean =>
  !!afhStore && Number(credit?.overdue) > 0;

/** Back ends send amounts as numbers or as texts. */
export const amountsOf = (credit: Credit) => ({ limit: Number(credit?.limit) || 0, used: Number(credit?.used) || 0 });

export function getCreditDataValues(credit: Credit, currencyFormat: (amount: number) => string, asPercentages = false) {
  const { limit, used } = amountsOf(credit);
  if (!asPercentages) {
    const available = handleCalculation(limit, used, CalculationType.Subtract);
    return { usedCredit: currencyFormat(used), availableCredit: currencyFormat(available) };
  }
  const share = limit > 0 ? handleCalculation(used, limit, CalculationType.Divide) : 0;
  const percent = Math.min(Math.round(handleCalculation(share, 100, CalculationType.Multiply)), 100);
  return { usedCredit: `${percent}%`, availableCredit: `${100 - percent}%` };
}

/** The colours and the share to warn of, once that much of the credit is used. */
export function usageWarningOf(credit: Credit) {
  const { limit, used } = amountsOf(credit);
  const { creditUsed, percentUsage, fillColor } = getCreditUsageDetails(limit, used);
  if (!creditUsed || !percentUsage) return undefined;
  return { percentUsage, look: fillColor === amberCredit.fillColor ? amberCredit : redCredit };
}

/** What the card of a store's credit warns of. A block hides how much is used. */
export function creditCardState(credit: Credit, showCreditUsageThreshold: boolean) {
  if (isCreditBlocked(credit)) return { kind: 'blocked', look: redCredit } as const;
  const warning = showCreditUsageThreshold && usageWarningOf(credit);
  return warning ? ({ kind: 'warning', ...warning } as const) : ({ kind: 'plain', look: undefined } as const);
}
