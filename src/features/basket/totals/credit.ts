/*
 * Decides what a store's credit means for an order: by how much the order exceeds it, whether
 * ordering is allowed, and which warnings are shown. The three exported functions keep no state
 * and read the market's rules from feature flags by site. `creditExcess` compares amounts, while
 * `canCheckOut` and `creditCards` share one test for a credit block.
 */
import { CREDIT_THRESHOLD } from '@/config/constants/orders';
import { permissions } from '@/config/constants/stores';
import { addFeatureForCountry, useFeatureFlags } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { SiteId } from '@/config/markets';
import type { SummaryValues } from '@/features/basket/types';
import { isCreditBlocked } from '@/features/session/stores/credit';
import type { CreditData, Store } from '@/features/session/types';
import { CalculationType, handleCalculation } from '@/utils/decimals';

type Credit = CreditData | null | undefined;

export interface CreditExcess {
  /** By how much the order is more than the available credit. */
  amount?: number;
  /** The checkout must not offer credit. */
  warning: boolean;
}

export function creditExcess(
  credit: Credit,
  { finalAmount, taxAmount = 0 }: Pick<SummaryValues, 'finalAmount' | 'taxAmount'>,
  siteId: SiteId,
): CreditExcess {
  const { addTaxToAmountForCredit, isPoland } = useFeatureFlags(siteId);
  // Missing credit, or credit with neither an available nor a used amount, cannot be compared; the
  // market alone then decides on the warning.
  if ((isCreditBlocked(credit) && !addTaxToAmountForCredit) || (!credit?.available && !credit?.used))
    return { warning: isPoland };
  // Credit is in use but the available amount is unknown, so no excess can be worked out.
  if (credit.available === undefined) return { warning: false };
  const ordered = addTaxToAmountForCredit
    ? handleCalculation(finalAmount, taxAmount, CalculationType.Add)
    : finalAmount;
  // An order of 100 with 23 tax against 110 available is 13 over where tax counts, and within the
  // credit where it does not. An order that uses up the credit exactly gives 0 and no warning.
  const amount = handleCalculation(ordered, credit.available, CalculationType.Subtract);
  return amount > 0 ? { amount, warning: true } : { warning: false };
}

export type CreditCard = 'exceeded' | 'exhausted' | 'salesBlock' | 'creditBlock' | 'overdue';

interface CreditStanding {
  store: Pick<Store, 'permissions' | 'salesBlockStatus' | 'showCredit' | 'afhStore' | 'creditBlock'>;
  credit: Credit;
  /** Missing where the market shows no usage. */
  usageLevel?: string | null;
  /**
   * Decided by the caller; nothing here compares amounts for it.
   */
  isExceeded: boolean;
  siteId: SiteId;
}

type Blocks = Pick<CreditStanding, 'store' | 'credit' | 'siteId'>;

/**
 * Used for the checkout and for the card, so `hideCreditBlockWarning` has its effect on both.
 * Markets that keep the block on the store do not look at the credit at all.
 */
const hasCreditBlock = ({ store, credit, siteId }: Blocks) =>
  addFeatureForCountry(keysForFeatureAddition.creditBlockByStore, siteId)
    ? store.creditBlock === 'yes'
    : isCreditBlocked(credit) && !useFeatureFlags(siteId).hideCreditBlockWarning;

/** Whether the store may order at all. */
export const canCheckOut = (blocks: Blocks): boolean =>
  !blocks.store.salesBlockStatus && !(useFeatureFlags(blocks.siteId).blockOrdersCreditBlock && hasCreditBlock(blocks));

/** The warnings under the totals, top to bottom. */
export function creditCards({ store, credit, usageLevel, isExceeded, siteId }: CreditStanding): CreditCard[] {
  const isExhausted = usageLevel === CREDIT_THRESHOLD.ALL;

  const cards: CreditCard[] = [];
  // Exhausted credit hides the weaker warning that it is exceeded.
  if (isExhausted) cards.push('exhausted');
  else if (isExceeded) cards.push('exceeded');
  if (store.permissions !== permissions.CE) {
    // A sales block is shown beside a credit card above it, but a credit block gives way to
    // either.
    if (store.salesBlockStatus) cards.push('salesBlock');
    else if (store.showCredit && cards.length === 0 && hasCreditBlock({ store, credit, siteId }))
      cards.push('creditBlock');
  }
  // Independent of the cards above: an exhausted, sales-blocked store with an overdue amount gets
  // three.
  if (store.afhStore && (credit?.overdue ?? 0) > 0) cards.push('overdue');
  return cards;
}
