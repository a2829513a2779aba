import { useEnv } from '@/config/build';
import { MatchPermissionRoles } from '@/config/codes/permissionRoles';
import { LanguageCodes } from '@/config/constants/screens';
import { permissions } from '@/config/constants/stores';
import { addFeatureForCountry, useFeatureFlags } from '@/config/flags/featureFlags';
import { isBeverageOrder } from '@/features/basket/lines/oneOrder';
import type { SummaryDataValues } from '@/features/basket/types';
import { GetCategoryProductPrice } from '@/pricing/basket/cartTotals';
import { CheckIsExternalRequest } from '@/pricing/basket/warehouses';
import type { RootState } from '@/state/types';
import { getPointTextForPoland } from '@/translations/pointsTexts';
import type { Translations } from '@/translations/useTranslation';
import { getMessageFromTemplate } from '@/utils/texts';

/** The amounts on which each warehouse's order earns points. */
export function totalsForPoints({ productCart: basket, product, store }: RootState) {
  const { API_SITE_ID: siteId } = useEnv();
  const amountOf = ({ checkoutSummary }: SummaryDataValues) =>
    Number(checkoutSummary[addFeatureForCountry('pointsWithNetAmount', siteId) ? 'netAmount' : 'finalAmount']);
  const { isSplit, isExternal } = basket.splitOrderDetails ?? {};

  const isFromOutside =
    CheckIsExternalRequest(store.currentStore.location, isExternal) || isBeverageOrder(basket, siteId);
  if (isFromOutside && !isSplit) {
    return { internalTotalPrice: null, externalTotalPrice: amountOf(basket.foodSummaryDataValue) };
  }

  const earning = product.productPointsEligibleCategory?.split(',') ?? [];
  const lines = basket.cartProducts.cartproducts.filter(line => earning.includes(line.product.categoryType ?? ''));
  return {
    internalTotalPrice: useFeatureFlags(siteId).isSugarTaxApplicable
      ? (GetCategoryProductPrice(lines) ?? 0)
      : amountOf(basket.foodSummaryDataValue),
    externalTotalPrice: isSplit ? amountOf(basket.beverageSummaryDataValue) : null,
  };
}

export const earnsPoints = ({ store }: RootState) =>
  !MatchPermissionRoles([permissions.DO], store.currentStore.permissions);

export const estimatedPointsOf = ({ order }: Pick<RootState, 'order'>) =>
  Math.floor(Number(order.estimatedPoints ?? 0) + Number(order.externalEstimatedPoints ?? 0));

interface Wording {
  texts: Translations['Translate'];
  pointFormat: (points: number) => string;
}

interface PointsTag extends Wording {
  languageCode: string;
  /** Where the market tells of the promotions' points too. */
  promoPoints?: number;
  /** The club's badge shows the number. */
  hasBadge: boolean;
}

export function pointsText(points: number, { texts, pointFormat, languageCode, promoPoints, hasBadge }: PointsTag) {
  const total = Math.floor(points + (promoPoints ?? 0));
  const number = hasBadge ? '' : `${pointFormat(points)} `;
  const [text, count] =
    promoPoints === undefined
      ? [getMessageFromTemplate(texts.CheckoutView_Points_Earned_After_Delivery, { points: number }), number]
      : [getMessageFromTemplate(texts.Checkout_Points_After_Delivery, { totalPoints: pointFormat(total) }), total];
  return languageCode === LanguageCodes.pl_PL ? getPointTextForPoland(count, texts, text) : text;
}

/** The number goes in front of a text that has no place for it. */
export function splitPointsText(points: number, { texts, pointFormat }: Wording): string {
  const template = texts.CheckoutView_Points_Earned_After_Delivery;
  const number = `${pointFormat(points)} `;
  return template.includes('{points}') ? getMessageFromTemplate(template, { points: number }) : number + template;
}
