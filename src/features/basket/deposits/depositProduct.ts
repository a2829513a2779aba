/*
 * Turns a catalogue product into the flat deposit record that cards and basket share, with texts
 * picked in one language and the base price both as a number and formatted.
 */
import type { Id, MoneyText, Product } from '@/pricing/products/types';
import { sanitizeDisplayValue } from '@/utils/texts';

/**
 * An undefined id is not refused: it gives "deposit_undefined".
 */
export const depositLineId = (productId: Id | undefined) => `deposit_${productId}`;

/** A rack or crate of the catalogue, as its cards show it and the basket holds it. */
export function GetOrderDeposit(product: Product, language: string, currencyFormat: MoneyText) {
  const { id, externalId, price, category, categoryId, brandId, categoryType, displayOrder } = product;
  // A missing, unreadable or negative base price counts as 0, so "12.5" gives 12.5 and -3 gives 0;
  // the formatted price is made from this same number.
  const basePriceValue = Math.max(Number(price?.basePrice) || 0, 0);
  return {
    id,
    externalId,
    testID: id,
    displayNameObj: product.displayName,
    displayName: sanitizeDisplayValue(product.displayName?.[language]),
    displaySize: product.displaySize?.[language],
    shortDescription: product.shortDescription?.[language],
    longDescription: product.longDescription?.[language],
    imageUrl: product.details?.imageUrl,
    category,
    categoryId,
    brandId,
    categoryType,
    displayOrder,
    basePriceValue,
    basePrice: currencyFormat(basePriceValue),
    depositPrice: price?.depositPrice ?? undefined,
    conversionMultiplierToBase: price?.saleUoms?.[0]?.conversionMultiplierToBase ?? undefined,
    minimumOrderQuantity: product.minimumOrderQuantity || 1,
    returnMaximumQuantity: price?.depositQuantity,
  };
}

export type DepositProduct = ReturnType<typeof GetOrderDeposit>;
