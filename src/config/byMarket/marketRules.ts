import { CountryAppName, type Market, marketOf, type SiteId } from '@/config/markets';

const isOneOf =
  (...markets: Market[]) =>
  (siteId: SiteId): boolean => {
    const market = marketOf(siteId);
    return market !== undefined && markets.includes(market);
  };

/** Whether a product's shown price is the one before tax. */
export const showPricesWithOutTax = isOneOf('Spain', 'Turkey', 'Portugal', 'Poland', 'MexicoWholesaler');

/** Whether price details are shown without tax. */
export const showPricesWithOutTaxDetails = isOneOf('Brazil');

/** Whether the basket summary and the order history take amounts without VAT. */
export const excludeVAT = isOneOf('Spain', 'Turkey', 'Portugal', 'Poland');

/** Whether challenges ask only that a rack or cooler is there, and name no quantities. */
export const countsNoDisplays = isOneOf('Spain');

export const roundTax = isOneOf('Brazil');

/** Whether the subtotal includes the contractual discount. */
export const showContractualDiscount = isOneOf('NewZealand', 'Brazil', 'MexicoWholesaler');

/** Whether the contractual discount of free goods counts in the basket summary. */
export const IncludeFreeProductsContractDiscount = isOneOf('NewZealand');

const hasNoContractualDiscount = isOneOf('NewZealand', 'Brazil');

interface Discount {
  value: number;
  percent: number;
}

export const getContractualDiscount = (siteId: SiteId, discount: Discount): Discount =>
  hasNoContractualDiscount(siteId) ? { value: 0, percent: 0 } : discount;

const hasNegativeDiscounts = isOneOf('Mexico', 'Chile', 'Poland');

export function showNegativeContractualDiscount(siteId: SiteId, discount: number): number {
  const amount = Math.abs(discount);
  // Subtracting keeps a discount of 0 from turning into -0, which would be shown with a minus sign.
  return hasNegativeDiscounts(siteId) ? 0 - amount : amount;
}

export const hasDeliveryDateRequired = (siteId: SiteId) => marketOf(siteId) !== 'NewZealand';

export const getCharacterLengthForOrderNote = (siteId: SiteId) => (marketOf(siteId) === 'Poland' ? 500 : 150);

const applicationNames: { readonly [name in Market]?: string } = CountryAppName;

/** The market's own name of the app: nothing where it has none, the empty text for an unknown site. */
export function getApplicationName(siteId: SiteId): string | undefined {
  const market = marketOf(siteId);
  return market ? applicationNames[market] : '';
}
