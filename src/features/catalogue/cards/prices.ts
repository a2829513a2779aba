type Price = number | null | undefined;

const isAboveZero = (price: Price) => Boolean(price && price > 0);

/** The first of the two promotional unit prices that is above 0, else the product's own price. */
export function getProductUnitPrice(
  first: Price,
  second: Price,
  price: Price,
  format: (price: Price) => string,
): string {
  if (isAboveZero(first)) return format(first);
  return format(isAboveZero(second) ? second : price);
}

/** The formatted amount after a space; without a currency symbol the amount itself. */
export const formatValue = <Amount>(
  currency: { currencySymbol?: string | null } | null | undefined,
  amount: Amount,
  format: (amount: Amount) => string,
): Amount | string => (currency?.currencySymbol ? ` ${format(amount)}` : amount);
