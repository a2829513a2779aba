import type { Amount } from '@/utils/decimals';

/** The quantity, raised to the next multiple of the step. */
export const getCalculatedQuantity = (quantity = 1, step = 1) =>
  step > 0 ? Math.ceil(quantity / step) * step : quantity;

/** The fewest pieces of a product that a store can order. */
export const getProductMinimumQuantity = (unit = 1, minimum = 1) =>
  unit > 1 ? Math.max(unit, getCalculatedQuantity(minimum, unit)) : minimum;

export const getTotalQuantity = ({ suggestedProducts }: { suggestedProducts?: readonly { quantity: number }[] }) =>
  (suggestedProducts ?? []).reduce((total, { quantity }) => total + quantity, 0);

/** The price on a card: that of the tier reached, else that of a fixed percentage, else the product's own. */
export function getDisplayProductPrice(
  priceText: string,
  layeredPrice: Amount,
  fixedDiscountPrice: Amount,
  format: (amount: Amount) => string,
): string {
  const promoted = layeredPrice || fixedDiscountPrice;
  return promoted ? format(promoted) : priceText;
}
