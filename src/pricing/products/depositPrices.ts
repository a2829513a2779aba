/*
 * Works out the deposit that comes with one sale unit of a product. depositOf matches the deposits
 * named in the price with the container products of the pricing, has depositLine price each
 * container through the shared adjustment and tax functions, and adds up the results.
 */
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { minus, plus, times } from '@/pricing/amounts';

import { GetProductPriceAdjustments } from './priceAdjustments';
import { basePriceOf, type ProductPricing } from './productPricing';
import { GetConversionToBasePrice } from './saleUnits';
import { GetProductTaxes, getIEPSTaxValue } from './taxes';
import type { DepositLine, DepositProduct, Product } from './types';

/** The deposit of one sale unit, with the containers that it is for where the product names them. */
export function depositOf(
  { price }: Product,
  pricing: ProductPricing,
): { depositPrice: number; depositInfo: DepositLine[] } {
  // Without named deposits, an empty list included, the ready figure of the price is used and
  // there are no lines.
  if (!price?.depositsData?.length) return { depositPrice: price?.depositPrice ?? 0, depositInfo: [] };

  // A deposit whose container is not found is dropped and adds nothing to the sum.
  const depositInfo = price.depositsData.flatMap(({ depositId, ratio }) => {
    const container = pricing.depositProducts?.find(({ externalId }) => externalId === depositId);
    return container ? [depositLine(container, ratio, pricing)] : [];
  });
  // A ratio of null or 0 counts as one container here, though the line keeps the ratio as it came.
  // A ratio of 24 at 0.05 adds 1.2.
  const depositPrice = depositInfo.reduce((total, line) => total + times(line.quantity || 1, line.finalPrice), 0);
  return { depositPrice, depositInfo };
}

/** A deposit is charged with its taxes, also where prices are shown without. */
function depositLine(
  container: DepositProduct,
  ratio: number | null | undefined,
  pricing: ProductPricing,
): DepositLine {
  const { siteId, enablePriorityCalculation } = pricing;
  const { price } = container;
  const multiplier = GetConversionToBasePrice(price);
  const basePrice = basePriceOf(price, multiplier, pricing);
  const { contractual, promotional } = GetProductPriceAdjustments(basePrice, price?.adjustments, {
    siteId,
    enablePriorityCalculation,
    roundOffTwoDecimals: useFeatureFlags(siteId).roundOffTwoDecimals,
  });
  const discounted = minus(basePrice, contractual.value + (promotional?.value ?? 0));
  const ieps = getIEPSTaxValue(price?.tax, discounted, siteId);
  // This tax is taken on the discounted price with the IEPS value already added.
  const tax = GetProductTaxes(plus(discounted, ieps), price?.tax, siteId).value;

  // subTotal and tax are figures before the multiplier, finalPrice is after it. With 2 discounted,
  // 0.5 IEPS, 0.3 tax and a multiplier of 6, finalPrice is 12 + 4.8 = 16.8.
  return {
    id: container.id,
    externalId: container.externalId,
    categoryId: container.categoryId,
    isPromotional: false,
    saleUoms: { saleUomsName: container.saleUoms?.name ?? null, saleUomsCode: container.saleUoms?.code ?? null },
    conversionMulitplierToBase: multiplier,
    quantity: ratio,
    basePrice: price?.basePrice,
    subTotal: discounted,
    finalPrice: plus(times(discounted, multiplier), times(ieps + tax, multiplier)),
    tax,
    discountedPrice: 0,
    depositPrice: 0,
    isReturnItem: false,
    discounts: [],
    sugarLevy: 0,
    idAgreement: '',
    depositTypeAFH: true,
  };
}
