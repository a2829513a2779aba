import { sumOf } from '@/pricing/amounts';
import type { Id } from '@/pricing/products/types';
import type { SelectedFreeProduct, YListFreeGoods } from '@/pricing/promotions/types';

/** Every gift of a promotion, its product carrying the units picked. */
export type Picks = readonly SelectedFreeProduct[];

const unitsOf = ({ product }: SelectedFreeProduct) => product.quantity ?? 0;

export const pickedUnits = (picks: Picks) => sumOf(picks, unitsOf);

/** What the store has confirmed, then the other gifts. */
export function picksOf({ selectedFreeProducts: chosen, freeProducts }: YListFreeGoods): Picks {
  const others = freeProducts.filter(gift => !chosen.some(({ product }) => product.id === gift.product.id));
  return [...chosen, ...others.map(gift => ({ ...gift, product: { ...gift.product, quantity: 0 } }))];
}

/** Never more than is free, however quick the presses: the basket would drop the whole choice. */
export function withPick(picks: Picks, productId: Id, wanted: number, freeQuantity: number): Picks {
  const left = freeQuantity - pickedUnits(picks.filter(({ product }) => product.id !== productId));
  const quantity = Math.max(0, Math.min(wanted, left));
  return picks.map(pick =>
    pick.product.id === productId ? { ...pick, product: { ...pick.product, quantity } } : pick,
  );
}

export const choiceOf = (picks: Picks): SelectedFreeProduct[] =>
  picks.filter(unitsOf).map(pick => ({ product: pick.product, promoId: pick.promoId, freeProductQty: unitsOf(pick) }));
