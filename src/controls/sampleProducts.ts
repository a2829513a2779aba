/*
 * Builds order products from one small set of raw data, which `GetOrderProduct` turns into the
 * form that the cards take. The variants differ in name, in their discount and in a few fields
 * that are laid over the result.
 */
import { useMemo } from 'react';

import { useEnv } from '@/config/build';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { GetOrderProduct } from '@/pricing/products/orderProduct';
import type { OrderProduct, ProductDiscount } from '@/pricing/products/types';

const withMessage = (en: string) => ({ promo: { type: '', message: { en } } });
/**
 * Fits the price used below: 12 units at 2 make 24, less 10 % (2.4) gives 21.6, or 1.8 a unit.
 */
const tier = { price: 21.6, unitPrice: 1.8, discount: 2.4, tax: 0, discountPercent: 10 };

/** Products at this market's prices, one for each look of a card. */
export function useSampleProducts() {
  const { API_SITE_ID: siteId } = useEnv();
  const { currencyFormat } = useCurrencyFormatter();

  // The products stay the same objects until the site or the formatter changes, so drawing again
  // does not hand new ones to the cards.
  return useMemo(() => {
    // `discount` comes after the spread, so it replaces whatever the conversion returned there;
    // left out, it is an empty object.
    const product = (id: string, name: string, discount: ProductDiscount = {}): OrderProduct => ({
      ...GetOrderProduct(
        {
          id,
          displayName: { en: name },
          displaySize: { en: '140 g' },
          allowedInMultiplesOf: 6,
          price: { basePrice: 2, saleUoms: [{ conversionMultiplierToBase: 12 }] },
        },
        { siteId, currencyFormat, currentLanguageCode: 'en', promotionalProducts: [] },
      ),
      discount,
    });
    return {
      plain: product('plain', 'Salted crisps'),
      promoted: product('promoted', 'Hand-cooked crisps with sea salt, rosemary and black pepper', {
        contractualDiscount: { value: 1, percent: 12.5 },
        promotion: {
          buyXGetY: withMessage('Buy 6, get 1 free'),
          layered: { ...withMessage('Buy more, pay less'), layeredPricing: [tier] },
        },
      }),
      reduced: product('reduced', 'Roasted peanuts', {
        fixedDiscount: { fixedDiscountPricing: tier, promoFields: [] },
        promotion: { bXgYPoints: withMessage('50 points') },
      }),
      soldOut: { ...product('soldOut', 'Corn rings'), outStock: true },
      rack: { ...product('rack', 'Rack'), unitMultiplier: 1, returnMaximumQuantity: 3 },
    };
  }, [siteId, currencyFormat]);
}
