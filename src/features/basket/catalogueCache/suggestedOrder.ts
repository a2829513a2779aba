/*
 * Turns recommendations into suggested lines, and keeps the lines, their totals and the try-this
 * pages in step with the catalogue and the basket. suggestedOrder holds the lines as recommended
 * and soWithQuantity the same lines with the user's quantities; both start as one array, so lines
 * must be copied, not changed in place. Recommendations are stored first and made into lines by
 * processSuggestedOrder once priced products exist. The marks soProcessed and soProcessedBev are
 * lowered by readyToProcess when there is no suggested line.
 */
import type {
  BasketCatalogue,
  BasketFeatureFlags,
  ProductCartState,
  SuggestedOrderLine,
} from '@/features/basket/types';
import { handleCategoryFilter, isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { getFinalAmount } from '@/features/catalogue/lists/finalAmount';
import {
  getCalculatedQuantity,
  getProductMinimumQuantity,
  getTotalQuantity,
} from '@/features/catalogue/lists/quantities';
import type { SuggestedOrderProduct } from '@/features/catalogue/types';
import { getLimitedSuggestedOrderProducts } from '@/pricing/basket/suggestedOrder';
import { ProductsType } from '@/pricing/basket/warehouses';
import type { Id, OrderProduct } from '@/pricing/products/types';
import { getPerChunkData } from '@/utils/lists';

type Basket = ProductCartState;
type Held = readonly { id: Id | null }[];

/** The recommendations that the store can order, in the order of the catalogue, and the heroes among them. */
function handleSuggestedOrderData(
  recommendations: readonly SuggestedOrderProduct[],
  products: readonly OrderProduct[],
  flags: Partial<BasketFeatureFlags> = {},
  beveragesOnly = false,
) {
  // Both sides are turned into strings, so a numeric id meets the same id sent as text. If a
  // productId comes twice, the later recommendation wins.
  const byProduct = new Map(recommendations.map(each => [String(each.productId), each]));
  const soProducts = products.flatMap((product): SuggestedOrderLine[] => {
    const recommendation = byProduct.get(String(product.externalId));
    if (!recommendation || product.outStock) return [];
    if (beveragesOnly && !isSameCategoryType(product.categoryType, ProductsType.BEVERAGES)) return [];
    const { suggestedUnits, displayRank, herosFlag } = recommendation;
    // Units may come as text: '12.7' gives 12, and a value that is no number gives 0 instead of
    // NaN.
    const units = Number.parseInt(String(suggestedUnits), 10) || 0;
    const step = getProductMinimumQuantity(product.unitMultiplier, product.minimumOrderQuantity);
    return [{ id: product.id, product, quantity: getCalculatedQuantity(units, step), displayRank, herosFlag }];
  });
  return { soProducts, frequentlyBoughtProducts: getLimitedSuggestedOrderProducts(soProducts, heroLimit(flags)) };
}

/**
 * A limit of 0, for a section switched off or a limit not set, leaves the carousel empty.
 */
const heroLimit = (flags: Partial<BasketFeatureFlags>) =>
  flags.showFrequentlyBoughtSection ? (flags.suggestedSKUTryThisCarrouselProductsLimit ?? 0) : 0;

/** The try-this carousel offers, two to a page, the heroes that the basket does not hold. */
export function withTryThisPages(
  cache: BasketCatalogue,
  held: Held,
  flags: Partial<BasketFeatureFlags> = cache.featureFlags,
): BasketCatalogue {
  const heldIds = new Set(held.map(({ id }) => id));
  // The limit is applied before the held products are taken out, so nothing moves up in their
  // place: with a limit of 4 and two of those four in the basket, two are offered, on one page.
  const offered = (cache.frequentlyBoughtProducts ?? [])
    .slice(0, heroLimit(flags))
    .filter(({ id, product }) => !heldIds.has(id) && !product.outStock)
    .map(({ product }) => product);
  return { ...cache, frequentlyBoughtProductsChunks: getPerChunkData(offered, 2) };
}

/** The basket with these as the user's suggested lines, totalled for what is browsed; itself when nothing differs. */
export function withSuggestedLines(
  basket: Basket,
  soWithQuantity: SuggestedOrderLine[],
  categoryType: string | null | undefined,
): Basket {
  const { extraData } = basket;
  // The filter narrows the totals alone. The whole of soWithQuantity is stored, so lines of
  // another category keep their quantities while they are not counted.
  const suggestedProducts = handleCategoryFilter(extraData.siteId, soWithQuantity, categoryType, true, extraData);
  const soTotalQuantity = getTotalQuantity({ suggestedProducts });
  const soFinalAmount = getFinalAmount({ suggestedProducts, extraData });
  // Returning the very same basket spares those who compare by reference a change that is none.
  const isSame =
    soTotalQuantity === extraData.soTotalQuantity &&
    soFinalAmount === extraData.soFinalAmount &&
    areSameLines(soWithQuantity, extraData.soWithQuantity);
  return isSame ? basket : { ...basket, extraData: { ...extraData, soWithQuantity, soTotalQuantity, soFinalAmount } };
}

/**
 * Lines are compared by position, and products by reference, so a fresh product record counts as a
 * difference even when its values are equal.
 */
const areSameLines = (lines: readonly SuggestedOrderLine[], others: readonly SuggestedOrderLine[]) =>
  lines.length === others.length &&
  lines.every(({ product, quantity }, at) => product === others[at]?.product && quantity === others[at].quantity);

/** Makes the suggested order of the recommendations, once there is a catalogue. */
export function processSuggestedOrder(basket: Basket, beveragesOnly: boolean): Basket {
  const { allSuggestedRecommendations, formattedProducts, featureFlags } = basket.extraData;
  if (formattedProducts.length === 0) return basket;
  const { soProducts, frequentlyBoughtProducts } = handleSuggestedOrderData(
    allSuggestedRecommendations,
    formattedProducts,
    featureFlags,
    beveragesOnly,
  );
  // The new heroes must be in the cache before the pages are made from them. As the new lines are
  // there too, withSuggestedLines may find nothing to change and still return a basket that holds
  // them.
  const cache = {
    ...basket.extraData,
    frequentlyBoughtProducts,
    suggestedOrder: soProducts,
    soWithQuantity: soProducts,
  };
  const extraData = withTryThisPages(cache, basket.productsData);
  return withSuggestedLines({ ...basket, extraData }, soProducts, basket.selectedCategoryType);
}

/** Without a suggested line there is nothing of the user's to lose, so new data may be processed. */
export const readyToProcess = (basket: Basket): Basket =>
  basket.extraData.suggestedOrder.length > 0
    ? basket
    : { ...basket, dataLoaded: { ...basket.dataLoaded, soProcessed: false, soProcessedBev: false } };

/** The same batch again leaves the suggested order as the user has it. */
export function withRecommendations(basket: Basket, recommendations: SuggestedOrderProduct[]): Basket {
  // The first entry speaks for the whole batch. An empty list on either side matches nothing, so
  // the new list is stored. Suggested lines that exist already stay, and readyToProcess then
  // leaves the marks alone.
  const [held] = basket.extraData.allSuggestedRecommendations;
  const [first] = recommendations;
  if (held && first && held.batchId === first.batchId) return basket;
  return readyToProcess({
    ...basket,
    extraData: { ...basket.extraData, allSuggestedRecommendations: recommendations },
  });
}

/**
 * The list is emptied before readyToProcess looks at it, so both processed marks are lowered and
 * later recommendations can be processed.
 */
export const withoutSuggestedOrder = (basket: Basket): Basket =>
  readyToProcess({
    ...basket,
    extraData: {
      ...basket.extraData,
      allSuggestedRecommendations: [],
      suggestedOrder: [],
      soWithQuantity: [],
      frequentlyBoughtProducts: undefined,
      frequentlyBoughtProductsChunks: [],
      soTotalQuantity: 0,
      soFinalAmount: 0,
    },
  });
