/*
 * Walks the store's suggestions in their order and returns the first that yields a product to
 * offer, or undefined when none does. A suggestion yields a formatted product that is in stock and
 * of which one unit fits the basket. The offer is a copy of that product with the texts of the
 * chosen language added.
 */
import type { CounterSettings } from '@/features/basket/counter';
import { fitInto } from '@/features/basket/lines/oneOrder';
import type { SuggestedSku } from '@/features/catalogue/types';
import type { Id, OrderProduct } from '@/pricing/products/types';
import type { RootState } from '@/state/types';

export interface SuggestedProduct extends OrderProduct {
  /** The heading of the offer. */
  skuDesc?: string | null;
  productDescription?: string | null;
}

interface Known {
  id: Id;
  externalId?: Id | null;
}

/** A missing id equals nothing. */
const isSame = (one: Id | null | undefined, other: Id | null | undefined) => one != null && one === other;

/** Tells whether a product is the suggested one or another pack of it. */
function relativesOf(sku: SuggestedSku, catalogue: readonly (Known & { productParentId?: Id | null })[]) {
  // The first match in catalogue order wins, so the record can be a sibling with the same parent.
  // Without a record nothing matches, and the suggestion is passed over.
  const record = catalogue.find(({ id, productParentId }) => id === sku.id || isSame(productParentId, sku.parentId));
  return ({ id, externalId }: Known) => isSame(id, record?.id) || isSame(externalId, record?.externalId);
}

/** The first of the store's suggestions that the basket lacks, that fits it, and that is in stock. */
export function suggestedProduct(
  { productCart: basket, product }: RootState,
  { siteId, isMexico, usesRouteTypes, language }: CounterSettings & { language: string },
): SuggestedProduct | undefined {
  const { productsData: lines, extraData } = basket;
  const fits = (found: OrderProduct) =>
    fitInto(basket, [{ id: found.id, product: found, quantity: 1 }], siteId).kind === 'fits';

  function productFor(sku: SuggestedSku) {
    if (lines.some(({ id }) => id === sku.id)) return undefined;
    const isIt = isMexico ? relativesOf(sku, extraData.products ?? []) : ({ id }: Known) => id === sku.id;
    // With route types the basket must already hold a line of the suggestion's route type, so an
    // empty basket gets no offer.
    if (usesRouteTypes && (!lines.some(({ item }) => item?.routeTypeId === sku.routeTypeId) || lines.some(isIt)))
      return undefined;
    return extraData.formattedProducts.find(each => isIt(each) && !each.outStock && fits(each));
  }

  const { skus = [], skuDesc } = product.suggestedSKUs ?? {};
  for (const sku of skus) {
    const found = productFor(sku);
    if (found) return { ...found, skuDesc: skuDesc?.[language], productDescription: sku.description?.[language] };
  }
  return undefined;
}
