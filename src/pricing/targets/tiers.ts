/*
 * Sums a tier table or picks from it; the totals cut each tier's value to a whole number before
 * adding, and are taken over an empty list when there is no table.
 */
import type { TargetTier } from '@/config/codes/targetTypes';
import { sumOf } from '@/pricing/amounts';

type Tiers = readonly TargetTier[] | null | undefined;

export const getTotalPoints = (tiers: Tiers) => sumOf(tiers ?? [], tier => Math.trunc(tier.pointsToAward));

export const getTotalTarget = (tiers: Tiers) => sumOf(tiers ?? [], tier => Math.trunc(tier.dollarTarget));

/** The tier with the most points, of equal ones the later; 0 without tiers. */
export const getTargetAndPoints = (tiers: Tiers): TargetTier | 0 =>
  tiers?.length ? tiers.reduce((best, tier) => (best.pointsToAward > tier.pointsToAward ? best : tier)) : 0;

export function getBoughtAmountForLayeredTargets(tiers: Tiers, spend: number): number {
  // The cap is the last tier's target, not the highest: with 9000 last, a spend of 9500 counts as
  // 9000. Without tiers, or with a last target of 0, the spend passes unchanged.
  const last = tiers?.at(-1)?.dollarTarget ?? 0;
  return last > 0 ? Math.min(spend, last) : spend;
}
