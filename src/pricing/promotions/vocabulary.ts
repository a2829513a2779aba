import type { ProductAttributes } from '@/pricing/products/types';
import type { ValueOf } from '@/utils/values';

/** What a promotion gives, by the names of the promotion service. */
export const PromotionType = {
  /** An amount or a percentage off one product's base price. */
  FIXED: 'ProductDiscount',
  /** Buy X units, get Y units of one gift. */
  BUYXGETY: 'BxGyDiscount',
  /** Buy X units, choose Y units among several gifts. */
  BuyXGetYFromList: 'BuyXGetYFromList',
  /** Buy each product of a combination in its quantity, get Y units of one gift. */
  ProductCombinationDiscount: 'ProductCombinationDiscount',
  /** Buy X units of a list of products, get Y units of one gift. */
  ProductListDiscount: 'BuyXFromListGetYDiscount',
  /** Spend an amount, get Y units of one gift. */
  BuyXAmountGetYItem: 'BuyXAmountGetYItem',
  /** A percentage off the store's first order. */
  WelcomeDiscount: 'WelcomeProDiscount',
  /** Up to four quantities, each with its percentage. */
  LayeredDiscount: 'LayeredPercentageDiscount',
  /** A percentage off from a quantity on. */
  FixedPercentDiscount: 'PerDisDiscount',
  /** One percentage once each group of products reaches its quantity. */
  LayeredAndPercentageDiscount: 'LayeredAndPercentageDiscount',
  /** Buy X units, earn loyalty points. */
  BxGyPoints: 'BxGyPoints',
} as const;

export type PromotionType = ValueOf<typeof PromotionType>;

/** What a promotion's condition names, by the names of the promotion service. */
export const PromoConditionType = {
  Brand: 'BrandCond',
  SubCategory: 'ProductSubCategoryCond',
  Product: 'CatalogProduct',
  /** Binds nothing: the promotion's own dates count. */
  DateRange: 'DateRange',
  Category: 'ProductCategoryCond',
  SubBrand: 'SubBrandCond',
  ProudctCombinationCondition: 'ProudctCombinationCondition',
  ProductSizeCond: 'ProductSizeCond',
  ProductContainerCond: 'ProductContainerCond',
  ProductLineCond: 'ProductLineCond',
  ProductGroupCond: 'ProductGroupCond',
} as const;

export type PromoConditionType = ValueOf<typeof PromoConditionType>;

/** The attribute that a condition compares, in the order in which conditions are tried. */
export const attributeOfCondition: ReadonlyMap<string, keyof ProductAttributes> = new Map([
  [PromoConditionType.Brand, 'brandId'],
  [PromoConditionType.SubBrand, 'subBrandId'],
  [PromoConditionType.Category, 'categoryId'],
  [PromoConditionType.SubCategory, 'subCategoryId'],
  [PromoConditionType.ProductSizeCond, 'productSize'],
  [PromoConditionType.ProductContainerCond, 'productContainer'],
  [PromoConditionType.ProductLineCond, 'productLine'],
  [PromoConditionType.ProductGroupCond, 'productGroup'],
]);
