/*
 * Merges changes into the basket's lines and returns new lists, leaving the given ones as they
 * were. updateCartItems sets a quantity, withProducts adds to it, and inSuggestedOrder sorts what
 * comes out.
 */
import type { AddedProduct, LineChange, SuggestedOrderLine } from '@/features/basket/types';
import { getCartItem } from '@/pricing/basket/cartItem';
import type { CartItem } from '@/pricing/basket/types';
import { sortByRank } from '@/utils/lists';

/** The lines after one change. A line that stands keeps its product record. */
export function updateCartItems(lines: CartItem[], change: LineChange): CartItem[] {
  const { id, item = null, quantity = 0, isDepositInfoRack = false, isReturn = false } = change;
  const { isSuggestedSKUCarousel = false } = change;
  // Written as a negation so that NaN removes the line too, as do 0, a negative number and a
  // missing quantity.
  if (!(quantity > 0)) return lines.filter(line => line.id !== id);
  if (lines.some(line => line.id === id)) {
    // The new quantity replaces the old: 3 held and 5 given makes 5. The carousel mark falls back
    // to false unless the change sets it.
    return lines.map(line => (line.id === id ? { ...line, quantity, isSuggestedSKUCarousel } : line));
  }
  return [...lines, { id, item, quantity, isDepositInfoRack, isReturn, isSuggestedSKUCarousel }];
}

/** The lines with more products: quantities of the same product add up. */
export function withProducts(lines: readonly CartItem[], products: readonly AddedProduct[]) {
  const merged = new Map(lines.map(line => [line.id, line]));
  // Taken before the loop, so a product listed twice in one addition does not count as already in
  // the basket.
  const held = new Set(merged.keys());
  let productAlreadyAdded = false;
  for (const { id, product, quantity, displayRank, isSuggestedSKUCarousel = false } of products) {
    const added = getCartItem(id, product, quantity, displayRank);
    if (!(added.quantity > 0)) continue;
    const line = merged.get(id);
    // 2 held and 3 added makes 5. Setting a key that exists keeps its place in the Map, so held
    // lines don't move.
    merged.set(id, {
      ...(line ?? added),
      quantity: added.quantity + (line?.quantity ?? 0),
      displayRank: displayRank ?? line?.displayRank ?? null,
      isSuggestedSKUCarousel,
    });
    productAlreadyAdded ||= held.has(id);
  }
  return { lines: [...merged.values()], productAlreadyAdded };
}

/** A basket that began as the suggested order stays in its order, later products included. */
export function inSuggestedOrder(lines: CartItem[], suggestedOrder: readonly SuggestedOrderLine[]): CartItem[] {
  if (lines.every(({ displayRank }) => displayRank == null)) return lines;
  const ranks = new Map(suggestedOrder.map(({ id, displayRank }) => [id, displayRank]));
  // A line's own rank goes before the one in the suggested order.
  return sortByRank(lines.map(line => ({ ...line, displayRank: line.displayRank ?? ranks.get(line.id) })));
}
