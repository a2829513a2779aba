/*
 * Splits the price of rewards between a points balance and money, and writes both as text.
 * CalculateTopUpValue prices a single shortfall; GetCheckOutTopUpAmount applies it along the bag,
 * handing what is left of the balance from line to line. The outcome for a line therefore depends
 * on the lines before it.
 */
import { minus, percentOf, plus, times } from '@/pricing/amounts';
import { FormatPoints, NumberToCurrency } from '@/pricing/money';

import type { CartReward, PricedCartReward, TopUpSettings, TopUpValue } from './types';

/** Prices the points that are missing. No amount is rounded. */
export function CalculateTopUpValue(
  availablePoints: number,
  neededPoints: number,
  pointsPerCurrencyUnit: number | null = 1,
  taxRate = 0,
): TopUpValue {
  if (neededPoints <= availablePoints) return { points: neededPoints, topUpAmount: 0 };
  // Null or a negative price becomes 0, which makes the shortfall free. With 300 of 500 points and
  // 0.35 a point, 200 × 0.35 gives 70, and 10% tax brings it to 77.
  const moneyPerPoint = Math.max(pointsPerCurrencyUnit ?? 0, 0);
  const topUpAmountWithoutTax = times(minus(neededPoints, availablePoints), moneyPerPoint);
  const topUpTax = percentOf(taxRate, topUpAmountWithoutTax);
  return {
    points: availablePoints,
    topUpAmountWithoutTax,
    topUpTax,
    topUpAmount: plus(topUpAmountWithoutTax, topUpTax),
  };
}

export const pointsText = (points: number, { currencyType, pointsLabel = '' }: TopUpSettings) =>
  `${FormatPoints(points, currencyType)} ${pointsLabel}`;

export const moneyText = (amount: number, { currencyType, currencyCode }: TopUpSettings) =>
  NumberToCurrency(amount, { currencyType, currencyCode });

/** "300 pts + 77.00 ₺"; a part that is 0 is left out. */
export function GetPointsWithTopUpDisplay(points: number, amount: number, settings: TopUpSettings): string {
  return [points > 0 && pointsText(points, settings), amount > 0 && moneyText(amount, settings)]
    .filter(Boolean)
    .join(' + ');
}

export const linePoints = ({ points, quantity }: CartReward) => times(points, quantity);

/** Spends the balance on the lines of the highest tax rates first, so that money is paid at the lowest. */
export function GetCheckOutTopUpAmount(
  rewards: readonly CartReward[],
  availablePoints: number,
  settings: TopUpSettings,
): { lines: PricedCartReward[]; totalTopUpAmount: number } {
  // Sorts a copy, as sort would reorder the caller's bag. The lines are returned in this order,
  // with an absent rate counted as 0.
  const byTaxRate = [...rewards].sort((a, b) => (b.taxRate ?? 0) - (a.taxRate ?? 0));
  let remaining = availablePoints;
  let totalTopUpAmount = 0;

  const lines = byTaxRate.map((reward): PricedCartReward => {
    const needed = linePoints(reward);
    const totalPointDisplay = pointsText(needed, settings);
    if (!settings.enabled) return { ...reward, totalPointDisplay };

    // What the catalogue worked out for one unit against the whole balance says nothing about this line.
    const { topUpAmount: _amount, topUpAmountWithoutTax: _net, topUpTax: _tax, ...line } = reward;
    // A line that fits is paid in points alone and gets no money fields. With a balance of 600, a
    // first line of 500 leaves 100 for the next.
    if (remaining !== 0 && needed <= remaining) {
      remaining -= needed;
      return { ...line, topUpPoints: needed, totalPointDisplay };
    }

    const { points, ...money } = CalculateTopUpValue(remaining, needed, settings.pointsPerCurrencyUnit, line.taxRate);
    // The first line that does not fit takes the rest of the balance, so in the example a second
    // line of 400 uses 100 points and pays for 300. Lines after it are paid in money alone.
    remaining = 0;
    totalTopUpAmount = plus(totalTopUpAmount, money.topUpAmount);
    return {
      ...line,
      ...money,
      topUpPoints: points,
      totalPointDisplay: GetPointsWithTopUpDisplay(points, money.topUpAmount, settings),
    };
  });
  return { lines, totalTopUpAmount };
}
