import type { Id, Product, ProductAttributes } from '@/pricing/products/types';

import { ProductLookup } from './productLookup';
import { actionOf, conditionsOf, isOfType, promotionField } from './promotionFields';
import { readingOf } from './readings';
import type { PromotionalProduct, PromotionCondition, PromotionRule, PromotionRules, WelcomeDiscount } from './types';
import { ValidatePromotion } from './validity';
import { attributeOfCondition, PromoConditionType, PromotionType } from './vocabulary';

interface Catalogue {
  all: ProductLookup<Product>;
  inStock: ProductLookup<Product>;
}

/** Where a promotion applies: one product, or the whole basket. */
type Binding = Pick<PromotionalProduct, 'productId' | 'conditionOrder'>;

const toProduct = (productId: Id): Binding => ({ productId });

/** The store's promotions with the products that each applies to, in the order of the promotions. */
export function GetPromotionalProducts(
  promotionRules: PromotionRules | null | undefined,
  products: readonly Product[],
  now = Date.now(),
): { promotionalProducts: PromotionalProduct[]; welcomeDiscount: WelcomeDiscount } {
  const lookup = (list: readonly Product[]) => new ProductLookup(list, (product, key) => product[key]);
  const catalogue = { all: lookup(products), inStock: lookup(products.filter(product => product.outStock !== true)) };

  const promotionalProducts = (promotionRules?.promotions ?? []).flatMap(rule => {
    const freeProduct = ValidatePromotion(rule, id => catalogue.inStock.withId(id), now);
    if (!freeProduct) return [];
    // A rule that is bound already keeps its own product and gift.
    return bindingsOf(rule, catalogue)
      .map(binding => ({ freeProduct, ...binding, ...rule }))
      .filter(promotion => isOnRoute(promotion, catalogue));
  });
  return { promotionalProducts, welcomeDiscount: CalculateWelcomeDiscount(promotionRules) };
}

/** The store's first-order discount. Its dates are the back end's business. */
export function CalculateWelcomeDiscount(promotionRules: PromotionRules | null | undefined): WelcomeDiscount {
  const rule = promotionRules?.promotions?.find(isOfType(PromotionType.WelcomeDiscount));
  if (!rule) return { percent: 0, promoId: null };
  return { percent: Number(promotionField(actionOf(rule), 'percentageDiscount') ?? 0), promoId: rule.id };
}

function isOnRoute({ routeTypeId, productId }: PromotionalProduct, { all }: Catalogue): boolean {
  return routeTypeId == null || all.withId(productId)?.routeTypeId === routeTypeId;
}

function bindingsOf(rule: PromotionRule, catalogue: Catalogue): Binding[] {
  const action = actionOf(rule);
  if (promotionField(action, 'withOutCondition') === true) return [{ productId: null }];

  const [combination] = conditionsOf(rule, PromoConditionType.ProudctCombinationCondition);
  switch (readingOf(action?.type).products) {
    case 'combination':
      return wholeCombination(combination, catalogue);
    case 'combinationOrCondition':
      return combination ? wholeCombination(combination, catalogue) : anyCondition(rule, catalogue);
    case 'list':
      return wholeList(rule, catalogue);
    case 'listOrCondition':
      return promotionField(action, 'multi_list') === true ? wholeList(rule, catalogue) : anyCondition(rule, catalogue);
    case 'everyList':
      return everyList(rule, catalogue);
    case 'anyCondition':
      return anyCondition(rule, catalogue);
  }
}

/** All products of a combination, as long as each is in stock. */
function wholeCombination(condition: PromotionCondition | undefined, { inStock }: Catalogue): Binding[] {
  const ids = (condition?.productsCombinationData ?? []).map(({ id }) => id);
  return ids.every(id => inStock.withId(id)) ? ids.map(toProduct) : [];
}

/** All products of a list, as long as one is in stock. */
function wholeList(rule: PromotionRule, { inStock }: Catalogue): Binding[] {
  const ids = conditionsOf(rule, PromoConditionType.Product)[0]?.products ?? [];
  return ids.some(id => inStock.withId(id)) ? ids.map(toProduct) : [];
}

/** The products in stock of several lists, as long as each list has one. */
function everyList(rule: PromotionRule, { inStock }: Catalogue): Binding[] {
  const lists = conditionsOf(rule, PromoConditionType.Product)
    .map(({ products }, conditionOrder) => ({
      isEmpty: !products?.length,
      bindings: (products ?? []).filter(id => inStock.withId(id)).map(productId => ({ productId, conditionOrder })),
    }))
    .filter(({ isEmpty }) => !isEmpty);
  return lists.every(({ bindings }) => bindings.length > 0) ? lists.flatMap(({ bindings }) => bindings) : [];
}

/** A product that meets two conditions is bound twice. */
function anyCondition(rule: PromotionRule, catalogue: Catalogue): Binding[] {
  // A percentage stays on products out of stock, so that their cards show it.
  const listed = isOfType(PromotionType.FixedPercentDiscount)(rule) ? catalogue.all : catalogue.inStock;
  const ids = conditionsOf(rule, PromoConditionType.Product)[0]?.products ?? [];
  const byList = ids.filter(id => listed.withId(id)).map(toProduct);

  const byAttributes = [...attributeOfCondition].flatMap(([type, attribute]) =>
    conditionsOf(rule, type)
      .slice(0, 1)
      .flatMap(condition => withAttribute(condition, attribute, catalogue)),
  );
  return [...byList, ...byAttributes];
}

const comparedByName: readonly (keyof ProductAttributes)[] = [
  'productSize',
  'productContainer',
  'productLine',
  'productGroup',
];

/** All products of a brand, category or the like, as long as one is in stock. */
function withAttribute(
  condition: PromotionCondition,
  attribute: keyof ProductAttributes,
  { all }: Catalogue,
): Binding[] {
  const products = all.where(attribute, comparedByName.includes(attribute) ? condition.name : condition.id);
  return products.some(product => product.outStock !== true) ? products.map(({ id }) => toProduct(id)) : [];
}
