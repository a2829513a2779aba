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
