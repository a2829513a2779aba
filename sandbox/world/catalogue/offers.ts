/*
 * Builds the offers of the sandbox, each joining a deal, which says what to buy and what it earns,
 * to a scope of goods. Small helpers turn a product key, a pack size, a brand, a category or a
 * kind into a scope. A scope holds its goods twice: as conditions for the promotion rule, and as
 * articles for code that looks products up. Scopes are built once, when the module loads, while
 * names are functions called later with a language and locale. An offer's position in the list
 * matters, because stores are matched to offers by place.
 */
import type { Say } from '@sandbox/world/languages';

import type { PromotionCondition } from '@/pricing/promotions/types';
import { PromoConditionType, PromotionType } from '@/pricing/promotions/vocabulary';

import {
  type Article,
  articleOf,
  articles,
  brands,
  type CategoryName,
  categories,
  families,
  productId,
  subBrands,
} from './range';
import { nameOf, sizeOf } from './titles';
import { groupNames, kindNames } from './words';

/** The products that an offer is for. */
interface Scope {
  /**
   * Sent unchanged as the conditions of the rule. How many there are matters too: none stands for
   * the whole basket, and only offers with exactly one serve as patterns for further rules.
   */
  conditions: PromotionCondition[];
  /**
   * The first article decides the route of the whole offer, so the order and the mix of goods
   * count. Empty for the whole basket.
   */
  articles: readonly Article[];
  name: (say: Say, locale: string) => string;
}

/**
 * Takes the key now and the language later, so that the result can serve as the name of a scope.
 * The article is looked up anew each time the name is asked for.
 */
export const fullName = (key: string) => (say: Say, locale: string) =>
  `${nameOf(articleOf(key), say)} ${sizeOf(articleOf(key), say, locale)}`;

/**
 * All ids go into one condition, so a scope of many products still counts as a single condition.
 */
const listOf = (listed: readonly Article[], name: Scope['name']): Scope => ({
  conditions: [{ type: PromoConditionType.Product, products: listed.map(({ id }) => id) }],
  articles: listed,
  name,
});

/**
 * The condition carries only the shared id, while `has` picks the articles. Neither is derived
 * from the other, so a change to one must be matched in the other, or the rule and the articles
 * would cover different goods.
 */
const sharing = (type: string, id: string, has: (article: Article) => boolean, name: Scope['name']): Scope => ({
  conditions: [{ type, id, name: id }],
  articles: articles.filter(has),
  name,
});

type Kind = Article['kind'];

/**
 * Only the name of the kind is translated; the brand in front of it stays the same in every
 * language.
 */
const kindName = (kind: Kind) => (say: Say) => `${families[kind].brand} ${say(kindNames[kind])}`;

const product = (key: string) => listOf([articleOf(key)], fullName(key));

/** All flavours of one size. */
function pack(kind: Kind, amount: number): Scope {
  // Only single packs count: a pack of several pieces is left out even if its kind and amount
  // match.
  const listed = articles.filter(each => each.kind === kind && each.amount === amount && each.pieces === 1);
  // The listed articles share one amount, so the first can speak for the size. If nothing matches,
  // the condition lists no products and the name has no size.
  return listOf(listed, (say, locale) => `${kindName(kind)(say)} ${listed[0] ? sizeOf(listed[0], say, locale) : ''}`);
}

/**
 * Articles are matched by the brand's name, but the condition carries the id that `brands` has
 * under that name.
 */
const brand = (name: keyof typeof brands) =>
  sharing(
    PromoConditionType.Brand,
    brands[name],
    each => each.brand === name,
    () => name,
  );

const subBrand = (name: keyof typeof subBrands) =>
  sharing(
    PromoConditionType.SubBrand,
    subBrands[name],
    each => each.subBrand === name,
    () => name,
  );

/**
 * Unlike the name of a brand, that of a category goes through `say` and so follows the language.
 */
const category = (name: CategoryName) =>
  sharing(
    PromoConditionType.Category,
    categories[name].id,
    each => each.category === name,
    say => say(categories[name].name),
  );

/**
 * Covers the same articles under the same name as productLine; only the condition differs, holding
 * the sub-category id of the family.
 */
const subCategory = (kind: Kind) =>
  sharing(PromoConditionType.SubCategory, families[kind].subCategoryId, each => each.kind === kind, kindName(kind));

/**
 * The kind itself is the id here, equal to the `productLine` that productOf writes on each
 * product.
 */
const productLine = (kind: Kind) =>
  sharing(PromoConditionType.ProductLineCond, kind, each => each.kind === kind, kindName(kind));

/** So many of each. */
const eachOf = (quantity: number, ...scopes: Scope[]): Scope => ({
  conditions: scopes.flatMap(scope => scope.conditions),
  articles: scopes.flatMap(scope => scope.articles),
  // The quantity shows up only in this text, so the deal must repeat it: offer 7008 reads "2 × … +
  // 2 × …" and has `buyOfEach` 2 as well.
  name: (say, locale) => scopes.map(scope => `${quantity} × ${scope.name(say, locale)}`).join(' + '),
});

/**
 * Keeps the articles and name of eachOf but replaces its separate conditions with one that holds
 * every product and its quantity. The spread must come first, or the conditions of eachOf would
 * win. For offer 7004 this gives one condition with two entries of quantity 2.
 */
const combination = (quantity: number, ...keys: string[]): Scope => ({
  ...eachOf(quantity, ...keys.map(product)),
  conditions: [
    {
      type: PromoConditionType.ProudctCombinationCondition,
      productsCombinationData: keys.map(key => ({ id: productId(key), quantity })),
    },
  ],
});

/**
 * The empty conditions make fieldsOf set `withOutCondition`, and without articles the offer gets
 * no route.
 */
const wholeBasket: Scope = { conditions: [], articles: [], name: say => say(groupNames.everything) };

/**
 * Lets each deal name its members of PromotionType by key, so that a check on `type` narrows an
 * offer to the fields of that deal.
 */
type Types = typeof PromotionType;

/** What is bought and what it earns; gifts by their keys. */
type Deal =
  | { type: Types['BUYXGETY' | 'ProductListDiscount']; buy: number; gift: string }
  | { type: Types['BuyXGetYFromList']; buy: number; gifts: string[] }
  | { type: Types['ProductCombinationDiscount']; gift: string }
  | { type: Types['BuyXAmountGetYItem']; euros: number; gift: string }
  | { type: Types['FixedPercentDiscount']; buy: number; percent: number; isOnline?: boolean }
  | { type: Types['LayeredDiscount']; tiers: [buy: number, percent: number][] }
  | { type: Types['LayeredAndPercentageDiscount']; buyOfEach: number; percent: number }
  | { type: Types['BxGyPoints']; buy: number; points: number }
  | { type: Types['FIXED' | 'WelcomeDiscount']; percent: number };

export type Offer = Deal & {
  /**
   * Also the stem of the external ids: 7001 gives PR7001, PC7001 and PB7001-1. Ids from 8000 up
   * are handed out by furtherRules.
   */
  id: string;
  scope: Scope;
  /** Its picture is `banner-` and this. */
  banner: string;
  /** Only a list of rules can tell that it is reached, so the products service does not have it. */
  needsRules?: boolean;
  /**
   * Affects the banner alone, which is marked `hidePromotion` and ranked early; the rule is sent
   * all the same.
   */
  isHidden?: boolean;
  /**
   * Moves the dates back, so that the offer ran from 30 days ago until 2 days ago, and bars it as
   * a pattern for further rules.
   */
  hasEnded?: boolean;
};

/** Each stays within one route and one kind of goods, as some markets' baskets must. */
export const offers: readonly Offer[] = [
  {
    id: '7001',
    type: PromotionType.BUYXGETY,
    scope: product('crisps-paprika-40'),
    buy: 3,
    gift: 'crisps-salt-40',
    banner: 'crisps-offer',
  },
  {
    id: '7002',
    type: PromotionType.LayeredDiscount,
    scope: brand('Dolbetta'),
    tiers: [
      [3, 5],
      [6, 8],
      [10, 12],
    ],
    banner: 'chocolate',
  },
  {
    id: '7003',
    type: PromotionType.FixedPercentDiscount,
    scope: category('still'),
    buy: 4,
    percent: 10,
    banner: 'summer-drinks',
  },
  {
    id: '7004',
    type: PromotionType.ProductCombinationDiscount,
    scope: combination(2, 'tortilla-cheese-150', 'popcorn-butter-90'),
    gift: 'popcorn-caramel-35',
    banner: 'film-night',
    needsRules: true,
  },
  { id: '7005', type: PromotionType.BxGyPoints, scope: pack('energy', 250), buy: 2, points: 50, banner: 'points' },
  {
    id: '7006',
    type: PromotionType.ProductListDiscount,
    scope: pack('nuts', 60),
    buy: 4,
    gift: 'crackers-sesame-100',
    banner: 'breakfast',
    needsRules: true,
  },
  {
    id: '7007',
    type: PromotionType.BuyXGetYFromList,
    scope: pack('cola', 1000),
    buy: 4,
    gifts: ['can-cola-330', 'can-orange-330', 'can-lemon-330'],
    banner: 'rewards',
    needsRules: true,
  },
  {
    id: '7008',
    type: PromotionType.LayeredAndPercentageDiscount,
    scope: eachOf(2, pack('cola', 2000), pack('soda', 1500)),
    buyOfEach: 2,
    percent: 8,
    banner: 'summer-drinks',
  },
  {
    id: '7009',
    type: PromotionType.BuyXAmountGetYItem,
    scope: brand('Torvaz'),
    euros: 50,
    gift: 'case-tortilla-45',
    banner: 'film-night',
    needsRules: true,
  },
  { id: '7010', type: PromotionType.FIXED, scope: subBrand('Kravelo Pop'), percent: 10, banner: 'new-products' },
  {
    id: '7011',
    type: PromotionType.BxGyPoints,
    scope: subCategory('icedtea'),
    buy: 3,
    points: 30,
    banner: 'points',
    needsRules: true,
  },
  {
    id: '7012',
    type: PromotionType.BxGyPoints,
    scope: productLine('biscuits'),
    buy: 5,
    points: 40,
    banner: 'breakfast',
    needsRules: true,
  },
  {
    id: '7013',
    type: PromotionType.BuyXAmountGetYItem,
    scope: wholeBasket,
    euros: 120,
    gift: 'case-crisps-40',
    banner: 'delivery',
    needsRules: true,
  },
  {
    id: '7014',
    type: PromotionType.FixedPercentDiscount,
    scope: pack('crackers', 250),
    buy: 1,
    percent: 3,
    isOnline: true,
    banner: 'order-on-phone',
  },
  {
    id: '7015',
    type: PromotionType.FixedPercentDiscount,
    scope: product('soda-grape-500'),
    buy: 2,
    percent: 5,
    banner: 'summer-drinks',
    isHidden: true,
  },
  {
    id: '7016',
    type: PromotionType.BUYXGETY,
    scope: product('crisps-cheese-130'),
    buy: 2,
    gift: 'crisps-cheese-40',
    banner: 'crisps-offer',
    hasEnded: true,
  },
  // On a product that another offer names too.
  {
    id: '7017',
    type: PromotionType.BxGyPoints,
    scope: product('popcorn-butter-90'),
    buy: 6,
    points: 20,
    banner: 'points',
    needsRules: true,
  },
];

/**
 * Stands outside `offers` because it does not depend on a place in the list: offersOf adds it
 * last, for a welcomed store that has no orders.
 */
export const welcomeOffer: Offer = {
  id: '7100',
  type: PromotionType.WelcomeDiscount,
  scope: wholeBasket,
  percent: 10,
  banner: 'order-on-phone',
};
