import { showPricesWithOutTax } from '@/config/byMarket/marketRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import { times } from '@/pricing/amounts';
import type { GiftProduct, Id } from '@/pricing/products/types';
import { BasketLines } from '@/pricing/promotions/basketLines';
import { getDerivedFixedPriceData } from '@/pricing/promotions/fixedDiscounts';
import { GetFreeProductsByCart, GetFreeProductsByProduct } from '@/pricing/promotions/freeGoods';
import { GetFreeProductsFromYList } from '@/pricing/promotions/giftChoices';
import { GetLayeredPromotionPercentage } from '@/pricing/promotions/layeredDiscounts';
import { GetPromotionKeysForOrder } from '@/pricing/promotions/promotionKeys';
import { GetPointsByCart, GetPointsByProduct } from '@/pricing/promotions/promotionPoints';
import type {
  AppliedLayeredTier,
  CartPromotionPoints,
  LinePromotionPoints,
  PromotionRule,
  WelcomeDiscount,
  YListFreeGoods,
} from '@/pricing/promotions/types';
import type { Amount } from '@/utils/decimals';

import { valueOfFreeGoods } from './freeGoodsValue';
import type {
  BasketProduct,
  CartItem,
  CartPricing,
  CartProduct,
  ProductsWithPromoPoints,
  SplitOrderDetails,
  StoreSplitRule,
} from './types';
import { CheckIfIncludeEcoTax } from './warehouses';

/** What a basket is priced with. */
export interface CartPricingContext {
  siteId: SiteId;
  promotions?: readonly PromotionRule[] | null;
  welcomeDiscount?: WelcomeDiscount | null;
  /** The store's catalogue, which holds the gifts. */
  products?: readonly GiftProduct[] | null;
  splitRule?: StoreSplitRule;
  splitOrderDetails?: SplitOrderDetails | null;
  /** Amounts to spend for a promotion include VAT. */
  IsPromotionPurchaseAmountWithVAT?: boolean | null;
  /** The catalogue's base prices are for sale units. */
  excludeConversionMultiplier?: boolean;
  /** The store gives these goods back: they earn nothing. */
  isReturn?: boolean;
  totalPriceDecimalPlaces?: Amount;
  /** What the store has chosen among its free goods. */
  selectedFreeProducts?: readonly YListFreeGoods[] | null;
}

type PromoId = Id | null | undefined;

/** What the lines add to while they are priced. */
interface Earned {
  promoIds: Set<PromoId>;
  points: ProductsWithPromoPoints[];
}

/** Prices the lines of a basket, and finds the free goods and points that it earns. */
export function GetCartProducts(
  cartItems: readonly CartItem[] | null | undefined,
  context: CartPricingContext,
): CartPricing {
  const { promotions, products, siteId, isReturn = false } = context;
  const basket = BasketLines.of(cartItems);

  const amountWithTax = Boolean(context.IsPromotionPurchaseAmountWithVAT) && showPricesWithOutTax(siteId);
  const freeProducts = isReturn ? [] : GetFreeProductsByCart(basket, promotions, products, amountWithTax);
  const freeProductsFromYList = isReturn
    ? []
    : GetFreeProductsFromYList(basket, promotions, products, context.selectedFreeProducts);
  const points = isReturn ? [] : GetPointsByCart(basket, promotions);

  const earned: Earned = {
    promoIds: new Set([...freeProducts, ...freeProductsFromYList, ...points].map(({ promoId }) => promoId)),
    points: points.map(entry => pointsEntry(entry.productIds, entry.promoRewardPoints, entry)),
  };
  return {
    cartproducts: basket.entries.map(line => priceLine(line, basket, context, earned)),
    freeProducts,
    freeProductsFromYList,
    selectedFreeProductsFromYList: freeProductsFromYList.flatMap(({ selectedFreeProducts }) => selectedFreeProducts),
    freePromoIdsFromYList: freeProductsFromYList.map(({ promoId }) => promoId),
    promoIds: [...earned.promoIds].map(promoId => promoId ?? null),
    productsWithPromoPoints: earned.points,
  };
}

const pointsEntry = (
  products: Id[],
  points: number,
  { buyQty, rewardPoints, pointsMultiplier }: CartPromotionPoints | LinePromotionPoints,
): ProductsWithPromoPoints => ({
  products,
  points,
  buyQty: buyQty ?? 0,
  rewardPoints: rewardPoints ?? 0,
  pointsMultiplier: pointsMultiplier ?? 0,
});

function priceLine(line: CartItem, basket: BasketLines, context: CartPricingContext, earned: Earned): CartProduct {
  const { siteId, welcomeDiscount, isReturn = false } = context;
  const product: BasketProduct = line.item ?? {};
  const promotion = product.discount?.promotion;
  const quantity = line.quantity ?? 0;
  const forLine = (amount: Amount) => times(amount, quantity);

  // Free goods and points that the line earns by itself
  const freeProduct = isReturn ? null : GetFreeProductsByProduct(quantity, promotion);
  const freeReward = isReturn ? null : GetPointsByProduct(quantity, promotion);
  if (freeProduct?.promoId != null) earned.promoIds.add(freeProduct.promoId);
  if (freeReward) {
    if (freeReward.promoId != null) earned.promoIds.add(freeReward.promoId);
    earned.points.push(pointsEntry([line.id], freeReward.freeRewardPoints, freeReward));
  }
  if (welcomeDiscount && welcomeDiscount.percent > 0) earned.promoIds.add(welcomeDiscount.promoId);

  // Percentages: a reached tier replaces the line's price, which already has the fixed ones taken off
  const fixed = getDerivedFixedPriceData(basket, product, quantity, context);
  if (fixed.discount > 0) earned.promoIds.add(promotion?.fixedDiscount?.promoId);
  if (fixed.onlineFixedDiscount > 0) earned.promoIds.add(promotion?.onlineFixedDiscount?.promoId);
  const tier: AppliedLayeredTier = isReturn ? {} : GetLayeredPromotionPercentage(basket, promotion);
  const layeredDiscount = tier.price ? forLine(tier.discount) : 0;
  const layeredKind = layeredDiscount > 0 ? layeredKindOf(product) : undefined;
  if (layeredKind) earned.promoIds.add(promotion?.[layeredKind]?.promoId);

  const listPrice = forLine(product.listPriceValue);
  const listPriceExternal = forLine(product.listPriceValueExternal);
  return {
    id: line.id,
    product,
    quantity,
    freeProduct,
    derivedPrice: listPrice,
    derivedExternalPrice: listPriceExternal,
    derivedPriceWithSubTotal: listPrice,
    derivedPriceWithSubTotalExternal: listPriceExternal,
    derivedNetPrice: tier.price ? forLine(tier.price) : fixed.price,
    derivedNetPriceExternal: forLine(product.netPriceValueExternal),
    derivedTax: tier.price ? forLine(tier.tax) : fixed.tax,
    derivedTaxExternal: forLine(product.derivedTaxExternal),
    derivedIEPSTax: forLine(product.derivedIEPSTax),
    derivedIEPSTaxExternal: forLine(product.derivedIEPSTaxExternal),
    contractualDiscount: forLine(product.contractualDiscount),
    contractualDiscountExternal: forLine(product.contractualDiscountExternal),
    promotionalDiscount: forLine(product.promotionalDiscount),
    promotionalDiscountExternal: forLine(product.promotionalDiscountExternal),
    derivedPromoDiscount: {
      buyXGetY: freeProduct ? valueOfFreeGoods(freeProduct, valuationFor(product, context)) : 0,
      fixed: promotion?.fixed?.value ?? 0,
      layered: layeredKind === 'layered' ? layeredDiscount : 0,
      layeredCombination: layeredKind === 'layeredCombination' ? layeredDiscount : 0,
      fixedDiscount: fixed.discount,
      onlineFixedDiscount: fixed.onlineFixedDiscount,
      isOnlineFixedDiscount: fixed.isOnlineFixedPromo,
      isOnlineFixedTagDiscount: fixed.isOnlineFixedPromo,
      fixedPercentDiscount: fixed.percentDiscount,
      onlineFixedPercentDiscount: fixed.onlineFixedPercentDiscount,
    },
    intermediateExternalTax: forLine(product.intermediateExternalTax),
    // Products that arrive priced have their welcome discount beside their promotions.
    welcomeDiscount: forLine(product.welcomeDiscount || product.discount?.welcomeDiscount?.value),
    welcomeDiscountExternal: forLine(product.welcomeDiscountExternal),
    depositTotal: forLine(product.depositPrice),
    sugarLevy: forLine(product.sugarTaxOnListPrice),
    requestObject: product.requestObject,
    isSuggestedSKUCarousel: line.isSuggestedSKUCarousel ?? false,
    freeReward,
    layeredDiscountPercent: tier.discountPercent ?? null,
    promotionsKeys: useFeatureFlags(siteId).includePromotionKeysInOrderRequest
      ? GetPromotionKeysForOrder(promotion, earned.promoIds, context.promotions, tier.index)
      : null,
    item: product,
  };
}

function layeredKindOf({ discount }: BasketProduct): 'layered' | 'layeredCombination' | undefined {
  if (discount?.promotion?.layered?.promoId != null) return 'layered';
  return discount?.promotion?.layeredCombination?.promoId != null ? 'layeredCombination' : undefined;
}

const valuationFor = (product: BasketProduct, context: CartPricingContext) => ({
  withEcoTax: CheckIfIncludeEcoTax(context.splitRule, context.splitOrderDetails, product.categoryType),
  excludeConversionMultiplier: context.excludeConversionMultiplier,
});
