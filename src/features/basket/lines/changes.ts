import { ClearBasketType } from '@/config/constants/orders';
import type { SiteId } from '@/config/markets';
import { withTryThisPages } from '@/features/basket/catalogueCache/suggestedOrder';
import { emptyBasket } from '@/features/basket/initialState';
import type {
  Addition,
  BasketNotices,
  BasketPart,
  GiftChoice,
  LineChange,
  ProductCartState,
} from '@/features/basket/types';
import { sumOf } from '@/pricing/amounts';
import type { CartItem } from '@/pricing/basket/types';
import { isBeverage, linesByOrder, ProductsType } from '@/pricing/basket/warehouses';
import { quantityOf } from '@/pricing/promotions/basketLines';
import { checkIfLayeredCombPromoIsApplied, checkIfLayeredPromoIsApplied } from '@/pricing/promotions/layeredDiscounts';

import { inSuggestedOrder, updateCartItems, withProducts } from './merging';
import { fitInto, holdsType, routeTypeOf } from './oneOrder';
import { recompute } from './recompute';
import type { BasketContent } from './summaries';

// Each kind of change says what the basket holds now, and what it keeps of the one recomputation.

type Basket = ProductCartState;

const now = () => new Date().toISOString();

const contentOf = (basket: Basket): BasketContent => ({
  productsData: basket.productsData,
  depositData: basket.depositData,
  productReturns: basket.productReturns,
  selectedFreeProducts: basket.cartProducts.freeProductsFromYList,
});

/** The basket with everything worked out again for what it holds, or for what is given instead. */
function recomputed(basket: Basket, instead: Partial<BasketContent> = {}, siteId?: SiteId): Basket {
  return { ...basket, ...recompute({ ...contentOf(basket), ...instead }, basket.extraData, siteId) };
}

/** Racks go back with snacks, and none are credited on an order of beverages that stays. */
function withoutStrandedRacks(basket: Basket, lines: readonly CartItem[]): Basket {
  const [hadSnacks, hasSnacks] = [basket.productsData, lines].map(held => holdsType(held, ProductsType.SNACKS));
  const areStranded = basket.depositCount > 0 && hadSnacks && !hasSnacks;
  return areStranded ? { ...basket, depositData: undefined, depositCount: 0 } : basket;
}

/** Another route can't fetch what this one was to. */
function withoutStrandedReturns(basket: Basket, lines: readonly CartItem[]): Basket {
  const route = routeTypeOf(lines);
  const productReturns = basket.productReturns?.filter(({ item }) => (item?.routeTypeId ?? null) === route);
  return { ...basket, productReturns, productReturnsCount: quantityOf(productReturns ?? []) };
}

/** With the last product goes all that would be ordered along with it. Redeemed rewards are no order by themselves. */
export function withLines(basket: Basket, lines: CartItem[], siteId?: SiteId): Basket {
  const { freeGoodRewardFlag } = basket.extraData.featureFlags;
  return lines.some(({ item }) => !(freeGoodRewardFlag && item?.isRewardProduct))
    ? recomputed(withoutStrandedRacks(basket, lines), { productsData: lines }, siteId)
    : { ...emptied(basket), config: basket.config };
}

/** Tells the user of a higher tier and of more free goods than before. */
function announced(before: Basket, after: Basket, notices: Partial<BasketNotices> = {}): Basket {
  const last = before.config.layeredPromotion;
  const orders = linesByOrder(after);
  const layeredPercentage = Math.max(...orders.map(checkIfLayeredPromoIsApplied));
  const layeredCombPercentage = Math.max(...orders.map(checkIfLayeredCombPromoIsApplied));
  const showPromotionToast =
    layeredPercentage > last.layeredPercentage || layeredCombPercentage > last.layeredCombPercentage;
  const config = {
    ...before.config,
    layeredPromotion: { showPromotionToast, layeredPercentage, layeredCombPercentage },
    showFreeProductToast: after.freeProductsCount > before.freeProductsCount,
    ...notices,
  };
  return { ...after, config };
}

/** The basket with other products, and what the user is told of them. */
function changed(basket: Basket, products: CartItem[], siteId?: SiteId, notices?: Partial<BasketNotices>): Basket {
  const { suggestedOrder, featureFlags } = basket.extraData;
  const lines = inSuggestedOrder(products, suggestedOrder);
  const extraData = featureFlags.showFrequentlyBoughtSection
    ? withTryThisPages(basket.extraData, lines)
    : basket.extraData;
  return announced(basket, withLines({ ...basket, extraData, expirationDate: now() }, lines, siteId), notices);
}

/**
 * The one way into the basket. It stays as it is while the user has yet to choose between it and the products. A new
 * order takes the place of the products alone: what the store hands back stays where it can go along.
 */
export function joined(basket: Basket, addition: Addition): Basket {
  const { replaces, isSuggestedOrder, isFixedPercentDiscount, siteId = basket.extraData.siteId } = addition;
  const held = replaces ? [] : basket.productsData;
  const fit = fitInto({ productsData: held }, addition.products, siteId);
  if (fit.kind === 'asks' || fit.products.length === 0) return basket;

  const { lines, productAlreadyAdded } = withProducts(held, fit.products);
  const begun =
    held.length === 0 ? { ...withoutStrandedReturns(basket, lines), isSoProductsAlreadyInBasket: false } : basket;
  const isSoProductsAlreadyInBasket = begun.isSoProductsAlreadyInBasket || isSuggestedOrder === true;
  return changed({ ...begun, isSoProductsAlreadyInBasket }, lines, siteId, {
    productAlreadyAdded,
    ...(isFixedPercentDiscount !== undefined && {
      allProductsPromotion: { showPromotionToast: isFixedPercentDiscount },
    }),
  });
}

/** A line that the basket holds gets another quantity, which changes nothing else of it. */
export function handleCart(basket: Basket, change: LineChange): Basket {
  const { id, item = null, quantity = 0, isSuggestedSKUCarousel, siteId } = change;
  const isNew = quantity > 0 && !basket.productsData.some(line => line.id === id);
  return isNew
    ? joined(basket, { products: [{ id, product: item, quantity, isSuggestedSKUCarousel }], siteId })
    : changed(basket, updateCartItems(basket.productsData, change), siteId);
}

/** Who leaves a field as it was changes nothing. An order whose answer was lost is found by the basket's last change. */
const isHeldAlready = (lines: readonly CartItem[], { id, quantity }: LineChange) =>
  lines.some(line => line.id === id && line.quantity === quantity);

/** Only a number that is sure to stay may go ahead of the prices: a line that comes or goes does not. */
export function withQuantityShown(basket: Basket, change: LineChange): Basket {
  if (isHeldAlready(basket.productsData, change)) return basket;
  const staysInBasket = Number(change.quantity) > 0 && basket.productsData.some(({ id }) => id === change.id);
  return staysInBasket ? { ...basket, waitingChange: change } : handleCart(basket, change);
}

export function settled(basket: Basket): Basket {
  if (!basket.waitingChange) return basket;
  const { waitingChange, ...before } = basket;
  return handleCart(before, waitingChange);
}

const giftsIn = ({ cartProducts }: Basket) =>
  (cartProducts.freeProductsFromYList ?? []).flatMap(({ promoId, selectedFreeProducts }) =>
    selectedFreeProducts.map(({ product }) => `${promoId} ${product.id} ${product.quantity}`),
  );

export function handleFreeProductsCart(basket: Basket, { selectedFreeProducts = [], siteId }: GiftChoice): Basket {
  if (basket.productsData.length === 0) return basket;
  const choices = basket.cartProducts.freeProductsFromYList?.map(offer =>
    offer.promoId === selectedFreeProducts[0]?.promoId ? { ...offer, selectedFreeProducts } : offer,
  );
  const after = recomputed(basket, { selectedFreeProducts: choices }, siteId);
  const chosen = sumOf(after.cartProducts.freeProductsFromYList ?? [], offer => offer.selectedFreeProductsCount);
  // As with a number that was left as it was.
  const expirationDate = String(giftsIn(after)) === String(giftsIn(basket)) ? basket.expirationDate : now();
  return announced(basket, { ...after, productsCount: after.productsCount + chosen, expirationDate });
}

/** A deposit or a return line. The store has to choose its gifts again afterwards. */
export function handleDepositCart(basket: Basket, change: LineChange): Basket {
  const held = (change.isReturn ? basket.productReturns : basket.depositData) ?? [];
  if (isHeldAlready(held, change)) return basket;
  const lines = updateCartItems(held, change);
  const counted = change.isReturn
    ? { ...basket, productReturns: lines, productReturnsCount: quantityOf(lines) }
    : { ...basket, depositData: lines, depositCount: quantityOf(lines) };
  return { ...recomputed(counted, { selectedFreeProducts: [] }, change.siteId), expirationDate: now() };
}

export function emptied(basket: Basket, part?: BasketPart | null): Basket {
  // The count keeps the gifts that it has, chosen ones included.
  if (part === ClearBasketType.Deposits) {
    const productsCount = basket.productsCount - (basket.productsData.length > 0 ? basket.depositCount : 0);
    return { ...recomputed({ ...basket, depositData: [], depositCount: 0 }), productsCount, expirationDate: now() };
  }
  if (part === ClearBasketType.Returns) {
    const { productsCount } = basket;
    const withoutReturns = recomputed({ ...basket, productReturns: [], productReturnsCount: 0 });
    return { ...withoutReturns, productsCount, expirationDate: now() };
  }
  const { selectedCategoryType, extraData, dataLoaded } = basket;
  return { ...emptyBasket, selectedCategoryType, extraData, dataLoaded };
}

/** Beverages are the external part. Deposits and returns go with the internal one. */
export function withoutOrderedPart(basket: Basket, part: 'Internal' | 'External'): Basket {
  const isInternal = part === 'Internal';
  const lines = basket.productsData.filter(({ item }) => isBeverage(item?.categoryType) === isInternal);
  const handedBack = { depositData: undefined, depositCount: 0, productReturns: undefined, productReturnsCount: 0 };
  return withLines(isInternal ? { ...basket, ...handedBack } : basket, lines);
}
