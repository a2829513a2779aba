/*
 * Turns a priced basket into what a checkout shows: the money rows of an order, and the two parts
 * of a basket that is split between warehouses. summaryRows picks the rows that apply to the
 * market and the amounts, while splitOrderParts takes the foods and the beverages halves of the
 * basket state and gathers lines, free goods, summary and count for each. The two work
 * independently and store nothing.
 */
import { showPricesWithOutTaxDetails } from '@/config/byMarket/marketRules';
import { SplitOrderType } from '@/config/constants/orders';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import type { ProductCartState, SummaryDataValues, SummaryValues } from '@/features/basket/types';
import type { Warehouse } from '@/features/orders/placing/types';
import { allFreeGoods } from '@/pricing/basket/summaryParts';
import type { CartPricing, CartProduct } from '@/pricing/basket/types';
import type { MoneyText } from '@/pricing/products/types';
import { GetTotalFreeProductsByProduct } from '@/pricing/promotions/freeGoods';
import type { FreeProduct } from '@/pricing/promotions/types';
import type { Translations } from '@/translations/useTranslation';
import { GetTotal } from '@/utils/decimals';

interface RowSettings {
  siteId: SiteId;
  showDeposits: boolean;
  /** Redeemed rewards come with the order. */
  hasRewards: boolean;
  texts: Translations['Translate'];
  currencyFormat: MoneyText;
}

/** The money rows of an order, as the market writes them. */
export function summaryRows(summary: SummaryValues, settings: RowSettings) {
  const { siteId, texts, currencyFormat } = settings;
  const { isMexico, isSugarTaxApplicable } = useFeatureFlags(siteId);
  // A null or 0 goes through unformatted, so the row stays in the list with that bare value.
  const subTotal = (amount: number | null) => ({
    title: texts.Product_Sub_Total,
    value: amount ? currencyFormat(amount) : amount,
  });
  // Such a market gets this one row, with the final amount under the title of the subtotal.
  if (showPricesWithOutTaxDetails(siteId)) return [subTotal(summary.finalAmount)];

  // Gives a list of one row or none, ready to be spread. The test for a positive amount applies
  // only while isShown is undefined: true shows even a 0 as a formatted zero, and false hides even
  // a 5.
  const row = (title: string, amount: number | false | null | undefined, isShown = Number(amount) > 0, sign = '') =>
    isShown ? [{ title, value: `${sign}${currencyFormat(amount || 0)}` }] : [];
  // The undefined keeps the default test, so a deduction of 0 or less gets no row.
  const deduction = (title: string, amount: number | false | null) => row(title, amount, undefined, '- ');
  // Mexico shows its tax even at 0; elsewhere the undefined brings back the test for a positive
  // amount. The IEPS row passes isMexico as it is, so a false hides it whatever the amount.
  return [
    subTotal(summary.subTotal),
    ...deduction(texts.Product_Contractual_Discount, summary.contractualDiscount),
    ...deduction(texts.Product_Promotional_Discount, summary.totalPromotionalDiscount),
    ...row(texts.RewardsCatalogue_Free_Dalvero_Products_Checkout_title, 0, settings.hasRewards),
    ...deduction(texts.Product_Returns, summary.returnAmount),
    ...row(texts.Basket_Sugar_Levy, isSugarTaxApplicable && summary.sugarLevy),
    ...row(texts.Product_Net_Amount, summary.netAmount),
    ...row(texts.Product_Tax, summary.totalTax, isMexico || undefined),
    ...row(texts.Product_IEPS, summary.iepsTax, isMexico),
    ...row(texts.Basket_Deposits, summary.depositTotal, settings.showDeposits),
  ];
}

/** One of the two orders of a split basket. */
export interface SplitOrderPart {
  orderType: keyof typeof SplitOrderType;
  type: Warehouse;
  data: CartProduct[];
  /** Those that the store has chosen included. */
  freeProducts: FreeProduct[];
  summary: SummaryValues;
  /** Free goods included. */
  quantity: number;
}

/**
 * The quantity adds three sources: 5 units on the lines, 1 free with a product and 2 other free
 * goods make 8.
 */
function contentOf(priced: CartPricing, { checkoutSummary }: SummaryDataValues) {
  const { cartproducts } = priced;
  const freeProducts = allFreeGoods(priced);
  return {
    data: cartproducts,
    freeProducts,
    summary: checkoutSummary,
    quantity:
      GetTotal(cartproducts, 'quantity') +
      GetTotalFreeProductsByProduct(cartproducts) +
      GetTotal(freeProducts, 'freeProductQty'),
  };
}

/**
 * Gives two parts in a fixed order, foods first, even when one half has no lines.
 */
export const splitOrderParts = (basket: ProductCartState): SplitOrderPart[] => [
  {
    orderType: SplitOrderType.snack,
    type: 'Internal',
    ...contentOf(basket.foodsProducts, basket.foodSummaryDataValue),
  },
  {
    orderType: SplitOrderType.beverage,
    type: 'External',
    ...contentOf(basket.beveragesProducts, basket.beverageSummaryDataValue),
  },
];
