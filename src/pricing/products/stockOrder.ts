interface Sortable {
  outStock?: boolean | null;
  displayOrder?: number | null;
}

/** Products in stock first, those with a place in the catalogue before those without one. */
export function GetSortedProductsWithOutStock<Product extends Sortable>(
  products: readonly Product[] | null | undefined,
  inStockOnly = false,
): Product[] {
  const all = products ?? [];
  const inStock = all.filter(({ outStock }) => !outStock);
  if (inStockOnly && inStock.length === 0) return [];
  return [
    ...inStock.filter(({ displayOrder }) => displayOrder != null),
    ...inStock.filter(({ displayOrder }) => displayOrder == null),
    ...all.filter(({ outStock }) => outStock),
  ];
}
