import { sortByRank } from '@/utils/lists';

interface SuggestedLine {
  displayRank?: number | null;
  quantity?: number;
  /** "Y" marks a hero product. */
  herosFlag?: string | null;
}

/** The first hero products by rank. */
export const getLimitedSuggestedOrderProducts = <Line extends SuggestedLine>(
  products: readonly Line[],
  limit: number,
) => sortByRank(products.filter(({ herosFlag }) => herosFlag === 'Y')).slice(0, limit);
