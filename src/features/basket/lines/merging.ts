import type { LineChange, ListAddition, SuggestedOrderLine } from '@/features/basket/types';
import { getCartItem } from '@/pricing/basket/cartItem';
import type { CartItem } from '@/pricing/basket/types';
import { sortByRank } from '@/utils/lists';

/** The lines after one change. A line that stands keeps its product record, and `newOrder` does nothing to it. */
export function updateCartItems(lines: CartItem[], change: LineChange): CartItem[] {
  const { id, item = null, quantity = 0, isDepositInfoRack = false, isReturn = false } = change;
  const { isSuggestedSKUCarousel = false } = change;
  if (!(quantity > 0)) return lines.filter(line => line.id !== id);
  if (lines.some(line => line.id === id)) {
    return lines.map(line => (line.id === id ? { ...line, quantity, isSuggestedSKUCarousel } : line));
  }
  const added = { id, item, quantity, isDepositInfoRack, isReturn, isSuggestedSKUCarousel };
  return change.newOrder ? [added] : [...lines, added];
}

/** The lines with a list added: quantities of the same product add up. */
export function withList(lines: readonly CartItem[], products: ListAddition['products']) {
  const merged = new Map(lines.map(line => [line.id, line]));
  const held = new Set(merged.keys());
  let productAlreadyAdded = false;
  for (const { id, product, quantity, displayRank = null } of products) {
    const added = getCartItem(id, product, quantity, displayRank);
    if (!(added.quantity > 0)) continue;
    const line = merged.get(id);
    merged.set(id, line ? { ...line, quantity: line.quantity + added.quantity, displayRank } : added);
    productAlreadyAdded ||= held.has(id);
  }
  return { lines: [...merged.values()], productAlreadyAdded };
}

/** A basket that began as the suggested order stays in its order, later products included. */
export function inSuggestedOrder(lines: CartItem[], suggestedOrder: readonly SuggestedOrderLine[]): CartItem[] {
  if (lines.every(({ displayRank }) => displayRank == null)) return lines;
  const ranks = new Map(suggestedOrder.map(({ id, displayRank }) => [id, displayRank]));
  return sortByRank(lines.map(line => ({ ...line, displayRank: line.displayRank ?? ranks.get(line.id) })));
}
