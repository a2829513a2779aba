import { marketOf, type SiteId } from '@/config/markets';

const none: readonly string[] = [];
const contractual: readonly string[] = ['ZD30', 'ZD36'];
const promotional: readonly string[] = ['ZD34', 'ZD44'];

/** Codes of the contractual discounts of van and pre-sales stores. */
export const getContractualDiscountTypesVanAndPreSell = (siteId: SiteId) =>
  marketOf(siteId) === 'Chile' ? contractual : none;

/** Codes of the promotional discounts of van and pre-sales stores. */
export const getPromotionalDiscountTypesVanAndPreSell = (siteId: SiteId) =>
  marketOf(siteId) === 'Chile' ? promotional : none;
