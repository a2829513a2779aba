import { type MoneySettings, updateItemCurrency } from '@/pricing/money';

import { formattingOnce, priceTexts } from './orderProduct';
import type { OrderProduct, PriceTexts, ProductDiscount, Texts } from './types';

type TranslatedField = 'displayName' | 'displaySize' | 'shortDescription' | 'longDescription';
type DefaultedField = 'unitMultiplier' | 'minimumOrderQuantity' | 'imageUrl';

/** A product that the products service has priced, with its texts in every language and no money texts yet. */
export type PricedProduct = Omit<
  OrderProduct,
  TranslatedField | DefaultedField | keyof PriceTexts | 'displayNameObj' | 'listPriceWithTaxValue'
> &
  Partial<Pick<OrderProduct, DefaultedField>> & {
    [name in TranslatedField]?: Texts | null;
  } & {
    /** The service's own name for `listPriceWithTaxValue`. */
    listPriceValueWithTaxValue?: number;
  };

interface Localisation extends MoneySettings {
  currentLanguageCode?: string;
}

/** The product with its texts in one language and the market's currency. */
export function updateProductItem(product: PricedProduct, localisation: Localisation): OrderProduct;
export function updateProductItem(
  product: PricedProduct | null | undefined,
  localisation: Localisation,
): OrderProduct | null;
export function updateProductItem(
  product: PricedProduct | null | undefined,
  { currentLanguageCode = 'en', ...money }: Localisation,
): OrderProduct | null {
  if (!product) return null;
  const format = formattingOnce(amount => updateItemCurrency(amount, false, money));
  const textOf = (texts: Texts | null | undefined) => texts?.[currentLanguageCode] ?? '';
  const listPriceWithTaxValue = product.listPriceValueWithTaxValue ?? 0;
  return {
    ...product,
    discount: withFixedPricing(product.discount),
    displayNameObj: product.displayName,
    displayName: textOf(product.displayName),
    displaySize: textOf(product.displaySize),
    shortDescription: textOf(product.shortDescription),
    longDescription: textOf(product.longDescription),
    ...priceTexts(product, format),
    listPriceWithTaxValue,
    listPriceWithTax: format(listPriceWithTaxValue),
    unitMultiplier: product.unitMultiplier ?? 1,
    minimumOrderQuantity: product.minimumOrderQuantity ?? 1,
    imageUrl: product.imageUrl ?? product.details?.imageUrl,
  };
}

/** The service sends a fixed percentage in the promotion alone, and the cards read it beside it. */
function withFixedPricing(discount: ProductDiscount): ProductDiscount {
  const fixed = discount?.promotion?.fixedDiscount;
  if (!fixed?.fixedPricing) return discount;
  return {
    ...discount,
    promotion: {
      ...discount.promotion,
      fixedDiscount: { ...fixed, fixedPercentDiscount: fixed.fixedPricing.discountPercent ?? 0 },
    },
    fixedDiscount: { fixedDiscountPricing: fixed.fixedPricing, promoFields: fixed.promo?.fields },
  };
}
