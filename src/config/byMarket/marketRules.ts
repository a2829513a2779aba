import { type ByMarket, CountryAppName, marketOf, type SiteId } from '@/config/markets';

/** What a market does in a way of its own. The functions below say what each rule means. */
type Rule =
  | 'pricesWithoutTax'
  | 'priceDetailsWithoutTax'
  | 'amountsWithoutVAT'
  | 'displaysNotCounted'
  | 'taxRounded'
  | 'contractualDiscountInSubtotal'
  | 'contractualDiscountOfFreeGoods'
  | 'noContractualDiscount'
  | 'noContractualPercentage'
  | 'negativeDiscounts'
  | 'netPriceOnceDispatched'
  | 'noDeliveryDate'
  | 'longOrderNotes'
  | 'cashOrderNamesBeneficiary';

const rules: ByMarket<readonly Rule[]> = {
  Colombia: ['noContractualPercentage', 'netPriceOnceDispatched', 'cashOrderNamesBeneficiary'],
  Brazil: ['priceDetailsWithoutTax', 'taxRounded', 'contractualDiscountInSubtotal', 'noContractualDiscount'],
  Spain: ['pricesWithoutTax', 'amountsWithoutVAT', 'displaysNotCounted'],
  Turkey: ['pricesWithoutTax', 'amountsWithoutVAT'],
  Russia: [],
  Portugal: ['pricesWithoutTax', 'amountsWithoutVAT'],
  NewZealand: [
    'contractualDiscountInSubtotal',
    'contractualDiscountOfFreeGoods',
    'noContractualDiscount',
    'noDeliveryDate',
  ],
  DominicanRepublic: [],
  Romania: [],
  Mexico: ['negativeDiscounts'],
  MexicoWholesaler: ['pricesWithoutTax', 'contractualDiscountInSubtotal'],
  Thailand: [],
  Poland: ['pricesWithoutTax', 'amountsWithoutVAT', 'negativeDiscounts', 'longOrderNotes'],
  Chile: ['negativeDiscounts'],
  Argentina: [],
};

const follows =
  (rule: Rule) =>
  (siteId: SiteId): boolean => {
    const market = marketOf(siteId);
    return market !== undefined && rules[market].includes(rule);
  };

/** Whether a product's shown price is the one before tax. */
export const showPricesWithOutTax = follows('pricesWithoutTax');

/** Whether price details are shown without tax. */
export const showPricesWithOutTaxDetails = follows('priceDetailsWithoutTax');

/** Whether the basket summary and the order history take amounts without VAT. */
export const excludeVAT = follows('amountsWithoutVAT');

/** Whether challenges ask only that a rack or cooler is there, and name no quantities. */
export const countsNoDisplays = follows('displaysNotCounted');

/**
 * Whether each line of a basket is rounded, its price as well as its tax, and an order's total is the sum of such lines:
 * without special taxes and deposits. `roundOffTwoDecimals` of the feature tables rounds, too: discounts that the store
 * has agreed on, and a line's tax.
 */
export const roundTax = follows('taxRounded');

/** Whether the subtotal includes the contractual discount. */
export const showContractualDiscount = follows('contractualDiscountInSubtotal');

/** Whether the contractual discount of free goods counts in the basket summary. */
export const IncludeFreeProductsContractDiscount = follows('contractualDiscountOfFreeGoods');

/** Whether an order leaves the contractual discount out of a line's percentage. */
export const omitsContractualPercentage = follows('noContractualPercentage');

/** Whether an order's net price is shown from the time when it has left the warehouse. */
export const showsNetPriceOnceDispatched = follows('netPriceOnceDispatched');

/** Whether the summary of a cash reward is headed by the beneficiary. */
export const cashOrderNamesBeneficiary = follows('cashOrderNamesBeneficiary');

const hasNoContractualDiscount = follows('noContractualDiscount');

interface Discount {
  value: number;
  percent: number;
}

export const getContractualDiscount = (siteId: SiteId, discount: Discount): Discount =>
  hasNoContractualDiscount(siteId) ? { value: 0, percent: 0 } : discount;

const hasNegativeDiscounts = follows('negativeDiscounts');

export function showNegativeContractualDiscount(siteId: SiteId, discount: number): number {
  const amount = Math.abs(discount);
  // Subtracting keeps a discount of 0 from turning into -0, which would be shown with a minus sign.
  return hasNegativeDiscounts(siteId) ? 0 - amount : amount;
}

const hasNoDeliveryDate = follows('noDeliveryDate');

export const hasDeliveryDateRequired = (siteId: SiteId) => !hasNoDeliveryDate(siteId);

const takesLongOrderNotes = follows('longOrderNotes');

export const getCharacterLengthForOrderNote = (siteId: SiteId) => (takesLongOrderNotes(siteId) ? 500 : 150);

const applicationNames: Partial<ByMarket<string>> = CountryAppName;

/** The market's own name of the app: nothing where it has none, the empty text for an unknown site. */
export function getApplicationName(siteId: SiteId): string | undefined {
  const market = marketOf(siteId);
  return market ? applicationNames[market] : '';
}
