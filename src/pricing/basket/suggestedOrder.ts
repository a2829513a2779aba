import { GetTotal } from '@/utils/decimals';
import { sortByRank } from '@/utils/lists';

interface SuggestedLine {
  displayRank?: number | null;
  quantity?: number;
  /** "Y" marks a hero product. */
  herosFlag?: string | null;
}

/** Sorts the list itself by rank, and counts its units. */
export function GetSuggestedOrderProducts<Line extends SuggestedLine>(products: Line[] | null | undefined) {
  const sorted = sortByRank(products ?? []);
  products?.splice(0, products.length, ...sorted);
  return { products: products ?? [], totalQty: GetTotal(products, 'quantity') };
}

/** The first hero products by rank. */
export const getLimitedSuggestedOrderProducts = <Line extends SuggestedLine>(
  products: readonly Line[],
  limit: number,
) => sortByRank(products.filter(({ herosFlag }) => herosFlag === 'Y')).slice(0, limit);
