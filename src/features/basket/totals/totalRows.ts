/*
 * Turns one summary of amounts into the title and value pairs of a totals table, in a fixed order
 * from subtotal to sugar levy. The site decides which tax rows can appear, and the caller supplies
 * the texts and the money format.
 */
import { showPricesWithOutTaxDetails } from '@/config/byMarket/marketRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import type { SummaryValues } from '@/features/basket/types';
import type { MoneyText } from '@/pricing/products/types';
import type { Translations } from '@/translations/useTranslation';

interface TotalsSettings {
  siteId: SiteId;
  showDeposits: boolean;
  translate: Translations['Translate'];
  currencyFormat: MoneyText;
}

/** The basket's totals as the market writes them. */
export function totalRows(summary: SummaryValues, { siteId, showDeposits, translate, currencyFormat }: TotalsSettings) {
  const { isMexico, isSugarTaxApplicable } = useFeatureFlags(siteId);
  const { returnAmount, totalTax, iepsTax, depositTotal, sugarLevy = 0 } = summary;
  const isOneSum = showPricesWithOutTaxDetails(siteId);
  // Where tax gets no row of its own, the final amount takes the subtotal's place: 119 instead of
  // 100 plus 19.
  const subTotal = isOneSum ? summary.finalAmount : summary.subTotal;
  // Gives an array of one row or none, so spreading it leaves no gap for a hidden row.
  const row = (isShown: boolean, title: string, amount: number | null, sign = '') =>
    isShown ? [{ title, value: `${sign}${currencyFormat(amount)}` }] : [];

  return [
    { title: translate.Product_Sub_Total, value: subTotal ? currencyFormat(subTotal) : subTotal },
    ...row(returnAmount > 0, translate.Product_Returns, returnAmount, '- '),
    ...row(!isOneSum && (isMexico || (totalTax ?? 0) > 0), translate.Product_Tax, totalTax),
    ...row(isMexico, translate.Product_IEPS, iepsTax),
    ...row(showDeposits && !!depositTotal, translate.Basket_Deposits, depositTotal),
    ...row(isSugarTaxApplicable && sugarLevy > 0, translate.Basket_Sugar_Levy, sugarLevy),
  ];
}
