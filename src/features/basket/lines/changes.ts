import { ClearBasketType } from '@/config/constants/orders';
import type { SiteId } from '@/config/markets';
import { withTryThisPages } from '@/features/basket/catalogueCache/suggestedOrder';
import { emptyBasket, nothingPriced } from '@/features/basket/initialState';
import type {
  BasketNotices,
  BasketPart,
  GiftChoice,
  LineChange,
  ListAddition,
  ProductCartState,
  PromotionAddition,
} from '@/features/basket/types';
import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { sumOf } from '@/pricing/amounts';
import type { BasketProduct, CartItem } from '@/pricing/basket/types';
import { isBeverage, linesByOrder } from '@/pricing/basket/warehouses';
import { quantityOf } from '@/pricing/promotions/basketLines';
import { checkIfLayeredCombPromoIsApplied, checkIfLayeredPromoIsApplied } from '@/pricing/promotions/layeredDiscounts';
import { sortByRank } from '@/utils/lists';

import { inSuggestedOrder, updateCartItems, withList } from './merging';
import { recompute } from './recompute';
import type { BasketContent } from './summaries';

// Each kind of change says what the basket holds now, and what it keeps of the one recomputation.

type Basket = ProductCartState;

const now = () => new Date().toISOString();

const contentOf = (basket: Basket): BasketContent => ({
  productsData: basket.productsData,
  depositData: basket.depositData,
  productReturns: basket.productReturns,
  cartType: basket.cartType,
  selectedFreeProducts: basket.cartProducts.freeProductsFromYList,
});

/** The basket with everything worked out again for what it holds, or for what is given instead. */
function recomputed(basket: Basket, instead: Partial<BasketContent> = {}, siteId?: SiteId): Basket {
  return { ...basket, ...recompute({ ...contentOf(basket), ...instead }, basket.extraData, siteId) };
}

/** A mixed basket that loses the last product of its type is of the type that stays. */
function typeAfter(type: string | undefined, before: readonly CartItem[], after: readonly CartItem[]) {
  const typesOf = (lines: readonly CartItem[]) =>
    lines.flatMap(({ item }) => (item?.categoryType && !item.isRewardProduct ? [item.categoryType] : []));
  const isHeld = (types: string[]) => types.some(held => isSameCategoryType(held, type));
  const left = typesOf(after);
  return isHeld(typesOf(before)) && !isHeld(left) ? (left.at(-1) ?? type) : type;
}

/** With the last product goes all that would be ordered along with it. Redeemed rewards are no order by themselves. */
export function withLines(basket: Basket, lines: CartItem[], cartType = basket.cartType, siteId?: SiteId): Basket {
  const { freeGoodRewardFlag } = basket.extraData.featureFlags;
  if (lines.some(({ item }) => !(freeGoodRewardFlag && item?.isRewardProduct))) {
    const type = typeAfter(cartType, basket.productsData, lines);
    const typed = { ...basket, cartType: basket.cartType && type };
    return recomputed(typed, { productsData: lines, cartType: type }, siteId);
  }
  return {
    ...recomputed(basket, { productsData: [] }, siteId),
    cartProducts: nothingPriced,
    productsCount: 0,
    cartType: undefined,
    expirationDate: undefined,
    splitOrderDetails: undefined,
    depositData: undefined,
    depositCount: 0,
    productReturns: undefined,
    productReturnsCount: 0,
    orderNote: undefined,
  };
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

/** A new order of beverages starts without the deposits of the last one. */
const depositsFor = (basket: Basket, newOrder: boolean | undefined, cartType: string | null | undefined) =>
  newOrder && isBeverage(cartType) && basket.depositCount > 0 ? { depositData: [], depositCount: 0 } : {};

function productOf({ id, item }: LineChange, lines: readonly CartItem[]): BasketProduct | undefined {
  return item && Object.keys(item).length > 0 ? item : (lines.find(line => line.id === id)?.item ?? undefined);
}

/** Whether a basket of one category type takes no product of another. What it holds can always be changed. */
export const isRefused = (
  { cartType, productsData }: Basket,
  change: Pick<LineChange, 'id' | 'alreadyInCartEnable' | 'isDepositInfoRack'>,
  item: BasketProduct | undefined,
): boolean =>
  Boolean(change.alreadyInCartEnable && !change.isDepositInfoRack && cartType) &&
  !isSameCategoryType(item?.categoryType, cartType) &&
  !productsData.some(({ id }) => id === change.id);

export function handleCart(basket: Basket, change: LineChange): Basket {
  const { newOrder, alreadyInCartEnable, siteId } = change;
  const item = productOf(change, basket.productsData);
  const categoryType = item?.categoryType ?? undefined;
  if (isRefused(basket, change, item)) {
    // The offer of a new order makes no sense for a redeemed reward, which is none by itself.
    const isOffered = !item?.isRewardProduct;
    return isOffered ? { ...basket, config: { ...basket.config, alreadyInCart: { show: true, item } } } : basket;
  }

  const { suggestedOrder, featureFlags } = basket.extraData;
  const lines = inSuggestedOrder(updateCartItems(basket.productsData, { ...change, item }), suggestedOrder);
  const changed = {
    ...basket,
    ...depositsFor(basket, newOrder, categoryType),
    cartType: newOrder || alreadyInCartEnable ? categoryType : undefined,
    expirationDate: now(),
    extraData: featureFlags.showFrequentlyBoughtSection ? withTryThisPages(basket.extraData, lines) : basket.extraData,
  };
  const after = withLines(changed, lines, categoryType, siteId);
  return announced(basket, after, {
    alreadyInCart: newOrder ? { show: false } : undefined,
  });
}

/** Only a number that is sure to stay may go ahead of the prices: a line that comes or goes does not. */
export function withQuantityShown(basket: Basket, change: LineChange): Basket {
  const staysInBasket = Number(change.quantity) > 0 && basket.productsData.some(({ id }) => id === change.id);
  return staysInBasket ? { ...basket, waitingChange: change } : handleCart(basket, change);
}

export function settled(basket: Basket): Basket {
  if (!basket.waitingChange) return basket;
  const { waitingChange, ...before } = basket;
  return handleCart(before, waitingChange);
}

export function handlePromotionCart(basket: Basket, addition: PromotionAddition): Basket {
  const { promotionalProducts = [], isFixedPercentDiscount = false } = addition;
  if (promotionalProducts.length === 0) return basket;

  const held = new Map(basket.productsData.map(({ id, quantity }) => [id, quantity]));
  const merged = promotionalProducts.reduce(
    (lines, { quantity, ...item }) =>
      updateCartItems(lines, { id: item.id, item, quantity: (held.get(item.id) ?? 0) + quantity }),
    basket.productsData,
  );
  const cartType = promotionalProducts.at(-1)?.categoryType ?? undefined;
  const lines = inSuggestedOrder(merged, basket.extraData.suggestedOrder);
  return announced(basket, withLines({ ...basket, cartType, expirationDate: now() }, lines), {
    alreadyInCart: undefined,
    allProductsPromotion: { showPromotionToast: isFixedPercentDiscount },
  });
}

/** The store has to choose its gifts again afterwards. */
export function handleAddPreviousOrderToCart(basket: Basket, addition: ListAddition): Basket {
  const { products, newOrder, enableSort, isSoProductsAlreadyInBasket = false, featureFlags = {} } = addition;
  const cartType = addition.cartType || basket.cartType;
  const { lines, productAlreadyAdded } = withList(newOrder ? [] : basket.productsData, products);
  const changed = {
    ...basket,
    ...depositsFor(basket, newOrder, cartType),
    cartType,
    isSoProductsAlreadyInBasket,
    expirationDate: now(),
    extraData: withTryThisPages(basket.extraData, products, featureFlags),
  };
  const after = recomputed(changed, { productsData: enableSort ? sortByRank(lines) : lines, selectedFreeProducts: [] });
  return announced(basket, after, { productAlreadyAdded });
}

export function handleFreeProductsCart(basket: Basket, { selectedFreeProducts = [], siteId }: GiftChoice): Basket {
  if (basket.productsData.length === 0) return basket;
  const choices = basket.cartProducts.freeProductsFromYList?.map(offer =>
    offer.promoId === selectedFreeProducts[0]?.promoId ? { ...offer, selectedFreeProducts } : offer,
  );
  const after = recomputed(basket, { selectedFreeProducts: choices }, siteId);
  const chosen = sumOf(after.cartProducts.freeProductsFromYList ?? [], offer => offer.selectedFreeProductsCount);
  return announced(basket, { ...after, productsCount: after.productsCount + chosen, expirationDate: now() });
}

/** A deposit or a return line. The store has to choose its gifts again afterwards. */
export function handleDepositCart(basket: Basket, change: LineChange): Basket {
  const held = (change.isReturn ? basket.productReturns : basket.depositData) ?? [];
  const lines = updateCartItems(held, { ...change, item: productOf(change, held), newOrder: false });
  const changed = change.isReturn
    ? { ...basket, productReturns: lines, productReturnsCount: quantityOf(lines) }
    : { ...basket, depositData: lines, depositCount: quantityOf(lines) };
  return { ...recomputed(changed, { selectedFreeProducts: [] }, change.siteId), expirationDate: now() };
}

export function emptied(basket: Basket, part?: BasketPart | null): Basket {
  // The count keeps the gifts that it has, chosen ones included.
  if (part === ClearBasketType.Deposits) {
    const productsCount = basket.productsCount - (basket.productsData.length > 0 ? basket.depositCount : 0);
    return { ...recomputed({ ...basket, depositData: [], depositCount: 0 }), productsCount };
  }
  if (part === ClearBasketType.Returns) {
    const { productsCount } = basket;
    return { ...recomputed({ ...basket, productReturns: [], productReturnsCount: 0 }), productsCount };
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
