import { sumOf } from '@/pricing/amounts';

import type { PercentageDiscounts, PercentageKind, ProductPromotion, PromotionField } from './types';
import { PromotionType } from './vocabulary';

type Places = { readonly [field in keyof PromotionField]?: number };

/** How promotions of one type are read. */
interface Reading {
  /** Which products it applies to, by its conditions. */
  products: 'combination' | 'combinationOrCondition' | 'list' | 'listOrCondition' | 'everyList' | 'anyCondition';
  /** Where each value stands in the list of fields. Layered promotions have names instead. */
  places: Places;
  /** The value that names the gift, without which the promotion does not run; nothing where it needs none. */
  gift: 'gift_product' | 'giftProducts' | undefined;
  /** What the product's tag tells of; nothing where no tag does, or the one of the layered percentages. */
  label: Exclude<keyof ProductPromotion, 'layered' | 'layeredCombination' | 'onlineFixedDiscount'> | undefined;
  /** What it takes off the price of a line. */
  percentages: readonly PercentageKind[];
  /** What says how many units of each product its banner puts into the basket; nothing where it has no such button. */
  addsAtOnce: 'buy_qty' | 'combination' | undefined;
}

/** In the order in which a product's tag looks for a text. */
const readings: Readonly<Record<PromotionType, Reading>> = {
  [PromotionType.LayeredDiscount]: {
    products: 'anyCondition',
    places: {},
    gift: undefined,
    label: undefined,
    percentages: ['layered'],
    addsAtOnce: undefined,
  },
  [PromotionType.LayeredAndPercentageDiscount]: {
    products: 'everyList',
    places: {},
    gift: undefined,
    label: undefined,
    percentages: ['layeredCombination'],
    addsAtOnce: undefined,
  },
  [PromotionType.BUYXGETY]: {
    products: 'anyCondition',
    places: { buy_qty: 0, reward_qty: 1, gift_product: 3, max_allowed_items: 4 },
    gift: 'gift_product',
    label: 'buyXGetY',
    percentages: [],
    addsAtOnce: 'buy_qty',
  },
  [PromotionType.BuyXGetYFromList]: {
    products: 'combinationOrCondition',
    places: { buy_qty: 0, reward_qty: 1, max_allowed_items: 2, giftProducts: 5 },
    gift: 'giftProducts',
    label: 'buyXGetYFromList',
    percentages: [],
    addsAtOnce: undefined,
  },
  [PromotionType.ProductCombinationDiscount]: {
    products: 'combination',
    places: { reward_qty: 0, gift_product: 2, max_allowed_items: 3 },
    gift: 'gift_product',
    label: 'productCombGetY',
    percentages: [],
    addsAtOnce: 'combination',
  },
  [PromotionType.ProductListDiscount]: {
    products: 'list',
    places: { buy_qty: 0, reward_qty: 1, gift_product: 2, max_allowed_items: 3 },
    gift: 'gift_product',
    label: 'productListDiscount',
    percentages: [],
    addsAtOnce: undefined,
  },
  [PromotionType.FIXED]: {
    products: 'anyCondition',
    places: { amount: 0, percent: 1 },
    gift: 'gift_product',
    label: 'fixed',
    percentages: [],
    addsAtOnce: undefined,
  },
  [PromotionType.BuyXAmountGetYItem]: {
    products: 'anyCondition',
    places: { purchaseAmount: 0, reward_qty: 1, max_allowed_items: 2, gift_product: 5 },
    gift: 'gift_product',
    label: 'buyXAmountGetY',
    percentages: [],
    addsAtOnce: undefined,
  },
  [PromotionType.FixedPercentDiscount]: {
    products: 'anyCondition',
    places: { buy_qty: 0, fixed_discount: 1 },
    gift: undefined,
    label: 'fixedDiscount',
    percentages: ['fixedDiscount', 'onlineFixedDiscount'],
    addsAtOnce: 'buy_qty',
  },
  [PromotionType.BxGyPoints]: {
    products: 'listOrCondition',
    places: { buy_qty: 0, point: 1, maxAllowPoint: 4 },
    gift: undefined,
    label: 'bXgYPoints',
    percentages: [],
    addsAtOnce: undefined,
  },
  [PromotionType.WelcomeDiscount]: {
    products: 'anyCondition',
    places: { percentageDiscount: 0 },
    gift: 'gift_product',
    label: undefined,
    percentages: [],
    addsAtOnce: undefined,
  },
};

/** Where types have a value for which they name no place of their own. */
const usualPlaces: Places = {
  gift_product: 2,
  max_allowed_items: 4,
  giftProducts: 5,
  multi_list: 5,
  onlineDiscount: 6,
  withOutCondition: 6,
};

/** The promotion service can send a type that the app does not know yet. */
const unknownType: Reading = {
  products: 'anyCondition',
  places: {},
  gift: 'gift_product',
  label: undefined,
  percentages: [],
  addsAtOnce: undefined,
};

const byType: ReadonlyMap<string | undefined, Reading> = new Map(Object.entries(readings));

export const readingOf = (type: string | undefined): Reading => byType.get(type) ?? unknownType;

export const placeOf = (type: string | undefined, field: keyof PromotionField): number | undefined =>
  readingOf(type).places[field] ?? usualPlaces[field];

const percentageKinds = Object.values(readings).flatMap(({ percentages }) => percentages);

/** What all percentages together take off a line. */
export const percentagesOf = (discounts: PercentageDiscounts) => sumOf(percentageKinds, kind => discounts[kind]);

/** The kinds of promotion that a product's tag tells of, the first one first. */
export const labelledKinds = Object.values(readings).flatMap(({ label }) => label ?? []);
