import type { ProductPromotion } from '@/pricing/promotions/types';
import type { Amount } from '@/utils/decimals';

/** Compared exactly as sent: 7 and "7" are two ids. */
export type Id = string | number;

/** A text by language code. */
export type Texts = Readonly<Record<string, string | null | undefined>>;

/** An amount and its rate in percent: of a tax, of several taxes, of a discount. */
export interface ValueAndPercent {
  value: number;
  percent: number;
}

export interface TaxEntry {
  /** One of `TaxType`; any other text is taxed like an ordinary tax. */
  type: string;
  /** A percentage, or the amount for one unit of what is taxed. */
  value?: number | null;
  /** "%" and "Percentage" make it a percentage, anything else an amount. */
  valueType: string;
}

/** A discount or surcharge that the back end sets for the store. */
export interface PriceAdjustment {
  id: Id;
  /** A code such as "ZD30". */
  type?: string | null;
  /** Below 0 for a discount, above 0 for a surcharge. */
  rate: number;
  /** "%" and "Percentage" make the rate a percentage, anything else an amount. */
  unit: string;
  priority?: number | null;
}

interface UnitOfMeasure {
  name?: string | null;
  code?: string | null;
  /** Base units (bottles) in one such unit (a case). */
  conversionMultiplierToBase?: number | null;
}

export interface ProductPrice {
  basePrice?: number | null;
  tax?: readonly TaxEntry[] | null;
  adjustments?: readonly PriceAdjustment[] | null;
  /** Only the first counts. */
  saleUoms?: readonly UnitOfMeasure[] | null;
  /** Only the first counts. */
  returnUoms?: readonly UnitOfMeasure[] | null;
  baseUOM?: string | null;
  /** The deposit of one sale unit where no deposit products are named. */
  depositPrice?: number | null;
  depositQuantity?: number | null;
  /** The deposit products that go with one sale unit, by their `externalId`. */
  depositsData?: readonly { depositId: Id; ratio?: number | null }[] | null;
  campaignMultiplier?: number | null;
  suggestedRetailSellingPrice?: number | null;
}

interface ProductDetails {
  imageUrl?: string | null;
  size?: string | null;
  package?: string | null;
}

/** What promotions look products up by. */
export interface ProductAttributes {
  brandId?: Id | null;
  subBrandId?: Id | null;
  categoryId?: Id | null;
  subCategoryId?: Id | null;
  productSize?: Id | null;
  productContainer?: Id | null;
  productLine?: Id | null;
  productGroup?: Id | null;
}

/** What a product has before and after it is priced. */
export interface ProductFacts extends ProductAttributes {
  id: Id;
  externalId?: Id | null;
  brand?: Texts | null;
  brandImageUrl?: string | null;
  subBrand?: Texts | null;
  subBrandImageUrl?: string | null;
  category?: Texts | null;
  /** "SNACK" or "BEVERAGE", in any letter case. */
  categoryType?: string | null;
  subCategory?: Texts | null;
  subCategoryImageUrl?: string | null;
  alternateSubCategories?: readonly { subCategoryId?: Id | null }[] | null;
  details?: ProductDetails | null;
  displayOrder?: number | null;
  outStock?: boolean | null;
  rewardPoints?: number | null;
  routeTypeId?: Id | null;
  /** Of a product as the catalogue sends it. */
  price?: ProductPrice | null;
}

/** A product as the catalogue sends it. */
export interface Product extends ProductFacts {
  /** The same for all packs of one product. */
  productParentId?: Id | null;
  productType?: string | null;
  displayName?: Texts | null;
  displaySize?: Texts | null;
  shortDescription?: Texts | null;
  longDescription?: Texts | null;
  categoryImageUrl?: string | null;
  allowedInMultiplesOf?: number | null;
  minimumOrderQuantity?: number | null;
  warehouse?: string | number | null;
  // Only where the product was priced already.
  basePriceValue?: number;
  conversionMultiplierToBase?: number;
}

/** A returnable container that is charged with the products in it. */
export interface DepositProduct extends Product {
  saleUoms?: UnitOfMeasure | null;
}

export interface SaleUoms {
  saleUomsName: string | null;
  saleUomsCode: string | null;
}

/** One deposit that goes with a product, as the order request carries it. */
export interface DepositLine {
  id: Id;
  externalId: Id | null | undefined;
  categoryId: Id | null | undefined;
  isPromotional: false;
  saleUoms: SaleUoms;
  conversionMulitplierToBase: number;
  quantity: number | null | undefined;
  basePrice: number | null | undefined;
  /** One base unit after discounts, before taxes. */
  subTotal: number;
  /** One sale unit with taxes. */
  finalPrice: number;
  /** Of one base unit. */
  tax: number;
  discountedPrice: 0;
  depositPrice: 0;
  isReturnItem: false;
  discounts: never[];
  sugarLevy: 0;
  idAgreement: '';
  depositTypeAFH: true;
}

/** What one step of discounts with priorities leaves of a price. */
export interface PriorityDiscountStep {
  /** Taken off so far. */
  discountAmount: number;
  netSum: number;
  discountPercentage: number;
  priority: number | null | undefined;
}

/** Products that arrive priced have only some of it. */
export interface ProductDiscount {
  /** Per base unit; zero in markets that do not show it. */
  contractualDiscount?: ValueAndPercent;
  contractualDiscountExternal?: ValueAndPercent;
  promotionalDiscount?: ValueAndPercent;
  promotionalDiscountExternal?: ValueAndPercent;
  /** Only on products that arrive priced. */
  welcomeDiscount?: { value?: number; percent?: number; promoId?: Id | null };
  promotion?: Partial<ProductPromotion>;
  fixedDiscount?: FixedDiscount;
  layeredPromotion?: LayeredDiscount;
  layeredCombination?: LayeredDiscount;
  onlineFixedDiscount?: FixedDiscount;
}

type Promotion = ProductPromotion['fixedDiscount'];
type PromoFields = NonNullable<Promotion['promo']>['fields'];

interface FixedDiscount {
  fixedDiscountPricing: Promotion['fixedPricing'];
  promoFields: PromoFields;
}

export interface LayeredDiscount {
  layeredPricing: Promotion['layeredPricing'];
  promoLayers: PromoFields;
}

/**
 * What one base unit (a bottle) and one sale unit (a case) cost at the store's two warehouses. Values that end in
 * `External` are those of the external warehouse; most are 0 for a store without a split rule.
 */
export interface PriceValues {
  /** Per base unit, before discounts and taxes. */
  basePriceValue: number;
  basePriceValueExternal: number;
  /** Per sale unit, before discounts and taxes. */
  listPriceValue: number;
  listPriceValueExternal: number;
  listPriceWithTaxValue: number;
  /** Per sale unit after discounts; with taxes where the market shows prices with tax. */
  netPriceValue: number;
  netPriceValueExternal: number;
  /** Per base unit after discounts; with taxes where the market shows prices with tax. */
  discountedBasePriceValue: number;
  discountedBasePriceValueExternal: number;
  /** Per sale unit after discounts, with taxes in every market. */
  totalPrice: number;
  totalPriceExternal: number;

  // What follows is per sale unit.
  totalDiscount: number;
  totalDiscountExternal: number;
  contractualDiscount: number;
  contractualDiscountExternal: number;
  promotionalDiscount: number;
  promotionalDiscountExternal: number;
  welcomeDiscount: number;
  welcomeDiscountExternal: number;
  derivedTax: number;
  derivedTaxExternal: number;
  derivedIEPSTax: number;
  derivedIEPSTaxExternal: number;
  /** The eco and sugar taxes that the external warehouse charges apart. */
  intermediateExternalTax: number;
  /** The sugar levy, part of the list price. */
  sugarTaxOnListPrice: number;
}

/** The money texts of the values of the same names. */
export interface PriceTexts {
  basePrice: string;
  basePriceExternal: string;
  listPrice: string;
  listPriceExternal: string;
  listPriceWithTax: string;
  netPrice: string;
  netPriceExternal: string;
  discountedBasePrice: string;
  discountedBasePriceExternal: string;
}

/** A product priced for the current store. */
export interface OrderProduct extends ProductFacts, PriceValues, PriceTexts {
  displayNameObj: Texts | null | undefined;
  /** Texts in the current language. */
  displayName: string;
  displaySize: string | null | undefined;
  shortDescription: string | null | undefined;
  longDescription: string | null | undefined;
  listPriceExternalWithTax: string;
  requestObject: { basePrice: number; discounts: readonly PriorityDiscountStep[] };
  discount: ProductDiscount;
  conversionMultiplierToBase: number;
  saleUomsName: string | null | undefined;
  saleUomsCode: string | null | undefined;
  unitMultiplier: number;
  minimumOrderQuantity: number;
  imageUrl: string | null | undefined;
  VAT: TaxEntry['value'];
  testID: Id;
  outStock: boolean;
  suggestedRetailSellingPrice: string | null;
  warehouse: string;
  depositPrice: number;
  depositInfo: DepositLine[];
  campaignMultiplier: number | null | undefined;
  sugarTax: ValueAndPercent;
  /** The ids of the store's price agreements, which the order names. */
  idAgreement: string | undefined;
  /** The same product taken back from the store. */
  returnProduct?: OrderProduct;
  isRewardProduct?: boolean;
  /** Of the order in which such a reward was redeemed. */
  orderNumber?: string;
  /** Only on products that arrive priced. */
  baseUOM?: string | null;
}

/** What a promotion gives for free: a product of the catalogue, which the products service sends priced. */
export type GiftProduct = Product | OrderProduct;

export type MoneyText = (amount: Amount) => string;
