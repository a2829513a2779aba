import { times } from '@/pricing/amounts';
import type { BasketProduct } from '@/pricing/basket/types';
import type { Id } from '@/pricing/products/types';
import { mapValues } from '@/utils/values';

import type { BasketLines } from './basketLines';
import { checkIfFixedDiscountEligible } from './fixedDiscounts';
import type { AppliedLayeredTier, LayeredPriceData, PercentageDiscounts, PercentageKind } from './types';

/** All that a line takes from a promotion which the basket has reached, for one sale unit. */
export interface ReachedDiscount {
  kind: PercentageKind;
  promoId: Id | undefined;
  discount: number;
  /** What is left to pay, and the taxes on it. */
  price: number;
  tax: number;
  iepsTax: number;
}

interface PromotedLine {
  product: BasketProduct;
  basket: BasketLines;
  /** Of the product's layered promotion, or else of its layered combination. */
  tier: AppliedLayeredTier;
}

type FindDiscount = (line: PromotedLine) => ReachedDiscount | undefined;

/** In the order in which the order names their promotions. */
const findDiscount: Readonly<Record<PercentageKind, FindDiscount>> = {
  fixedDiscount: line => fixedDiscount('fixedDiscount', line),
  onlineFixedDiscount: line => fixedDiscount('onlineFixedDiscount', line),
  layered: line => (hasLayered(line) ? tierDiscount('layered', line) : undefined),
  layeredCombination: line => (hasLayered(line) ? undefined : tierDiscount('layeredCombination', line)),
};

const finders = Object.values(findDiscount);

const nothingTakenOff: PercentageDiscounts = mapValues(findDiscount, () => 0);

export function reachedDiscounts(line: PromotedLine): ReachedDiscount[] {
  const reached: ReachedDiscount[] = [];
  for (const find of finders) {
    const discount = find(line);
    if (discount) reached.push(discount);
  }
  return reached;
}

export function takenOff(discounts: readonly ReachedDiscount[], quantity: number): PercentageDiscounts {
  const amounts = { ...nothingTakenOff };
  for (const { kind, discount } of discounts) amounts[kind] = times(discount, quantity);
  return amounts;
}

function fixedDiscount(kind: PercentageKind, { product, basket }: PromotedLine) {
  const promotion = product.discount?.promotion?.[kind];
  if (!checkIfFixedDiscountEligible(product.id, basket, promotion)) return undefined;
  return discountOf(kind, product, promotion?.fixedPricing);
}

const hasLayered = ({ product }: PromotedLine) => Boolean(product.discount?.promotion?.layered?.promo);

const tierDiscount = (kind: PercentageKind, { product, tier }: PromotedLine) =>
  tier.price ? discountOf(kind, product, tier) : undefined;

function discountOf(kind: PercentageKind, product: BasketProduct, unit: Partial<LayeredPriceData> = {}) {
  return {
    kind,
    promoId: product.discount?.promotion?.[kind]?.promoId,
    discount: unit.discount ?? 0,
    price: unit.price ?? 0,
    tax: unit.tax ?? 0,
    // Promotions that the products service priced come without it.
    iepsTax: unit.iepsTax ?? product.derivedIEPSTax ?? 0,
  };
}
