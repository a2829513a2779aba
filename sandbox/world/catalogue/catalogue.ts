import { ownerAndPlace } from '@sandbox/world/stores/stores';

import type { SuggestedOrderProduct } from '@/features/catalogue/types';

export interface ProductChange {
  /** Of one base unit, before a store's discounts. */
  basePrice?: number;
  outStock?: boolean;
}

/**
 * What can change about a market's catalogue. Products, promotions and banners are made from it and from the tables of
 * this folder when they are asked for, so a world that nobody orders from costs nothing.
 */
export interface Catalogue {
  /** 5,000 products under 500 promotions, the usual ones first. */
  isLarge: boolean;
  /** By product id. */
  changes: Map<string, ProductChange>;
  /** The cache in front of the suggested-order service, by the digests of the requests. */
  suggestedOrders: Map<string, SuggestedOrderProduct[]>;
}

export const createCatalogue = (): Catalogue => ({ isLarge: false, changes: new Map(), suggestedOrders: new Map() });

export function changeProduct({ changes }: Catalogue, id: string, change: ProductChange): void {
  changes.set(id, { ...changes.get(id), ...change });
}

export const largeCatalogue = { products: 5000, promotions: 500 };

/** What a store has agreed on with the maker. */
interface StoreTerms {
  /** Percent off snacks and off beverages. */
  snackDiscount: number;
  beverageDiscount: number;
  /** Whether it takes part in the promotion that stands at this place of the market's list. */
  takesPart: (place: number) => boolean;
  isWelcomed: boolean;
}

export function storeTerms(storeId: string): StoreTerms {
  const { owner, place } = ownerAndPlace(storeId);
  const usual = { snackDiscount: 0, beverageDiscount: 5, takesPart: () => true, isWelcomed: false };
  if (owner === 808) return { ...usual, beverageDiscount: 0, takesPart: () => false };
  if (owner !== 202) return usual;
  return {
    snackDiscount: 2 + place * 2,
    beverageDiscount: 6 + place,
    takesPart: promotion => promotion % 3 !== place,
    isWelcomed: place === 2,
  };
}
