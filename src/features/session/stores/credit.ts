/*
 * Brings the back end's credit record into the app's own shape and judges a credit: whether it is
 * blocked, how much of the limit is used, and whether a store has credit management at all. No
 * state is kept here, and missing records or amounts are accepted.
 */
import { CREDIT_BLOCK_Y, CREDIT_PERCENTAGE_WARNING, CREDIT_THRESHOLD } from '@/config/constants/orders';
import type { CreditData, CreditRecord } from '@/features/session/types';
import { CalculationType, handleCalculation } from '@/utils/decimals';
import type { ValueOf } from '@/utils/values';

export function formatCreditData(record: CreditRecord | null | undefined): CreditData | null {
  if (!record) return null;
  return {
    limit: record.creditLimit,
    block: record.creditBlock,
    overdue: record.creditOverdue,
    available: record.creditAvailable,
    used: record.creditUsage,
    payerId: record.payerId,
    payerLevel: record.payerLevel,
    salesOrg: record.salesOrg,
    updatedDateTime: record.updatedDateTime,
    createdDateTime: record.createdDateTime,
    creditEndDate: record.creditEndDate,
  };
}

/**
 * Letter case doesn't matter, and a missing record or block counts as not blocked.
 */
export const isCreditBlocked = (credit: Pick<CreditData, 'block'> | null | undefined): boolean =>
  credit?.block?.toUpperCase() === CREDIT_BLOCK_Y;

type CreditLevel = ValueOf<typeof CREDIT_THRESHOLD>;

/**
 * Both fields are filled or both are null, so checking one of them settles the other.
 */
type CreditUsage = { creditUsage: CreditLevel; percentUsage: string } | { creditUsage: null; percentUsage: null };

/** The level that the used credit has reached, and its percentage as a text ("all" for an exhausted credit). */
export function getCreditUsage(limit: number | null | undefined, used: number | null | undefined): CreditUsage {
  // A limit of 0 can't be divided by. Nothing used has no level either: 0 of 1000 gives nulls, not
  // "0%".
  if (!limit || !used) return { creditUsage: null, percentUsage: null };
  const share = handleCalculation(used, limit, CalculationType.Divide);
  // Rounded before the level is chosen, so that level and text agree: 795 of 1000 is 79.5, which
  // becomes 80 and counts as 80%.
  const percent = Math.round(handleCalculation(share, 100, CalculationType.Multiply));
  if (percent >= CREDIT_PERCENTAGE_WARNING.PRIMARY) {
    return { creditUsage: CREDIT_THRESHOLD.ALL, percentUsage: CREDIT_THRESHOLD.ALL };
  }
  return { creditUsage: levelBelowLimit(percent), percentUsage: `${percent}%` };
}

/**
 * Goes from the highest level down, since a high percentage passes the lower bounds too: 99 has to
 * stop at ninety.
 */
function levelBelowLimit(percent: number): CreditLevel {
  if (percent >= CREDIT_PERCENTAGE_WARNING.SECONDARY) return CREDIT_THRESHOLD.NINETY;
  if (percent >= CREDIT_PERCENTAGE_WARNING.TERTIARY) return CREDIT_THRESHOLD.EIGHTY;
  return CREDIT_THRESHOLD.NORMAL;
}

/** In Turkey only the stores marked for it have credit management. */
export const isEligibleForCreditManagement = (
  featureOn: boolean,
  afhStore: boolean | null | undefined,
  isTurkey: boolean,
): boolean => featureOn && (!isTurkey || Boolean(afhStore));
