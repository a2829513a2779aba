/*
 * Checks that updateProductItem gives a priced product its texts in one language and its money as
 * text. The input starts as a finished order product and is then reshaped into what the service
 * sends.
 */
import { CountrySiteId } from '@/config/markets';

import { type PricedProduct, updateProductItem } from './localisedProduct';
import { GetOrderProduct } from './orderProduct';

const fixedPricing = { price: 9, discountPercent: 10 };
/**
 * The four texts are taken out because the service sends them by language; the rest supplies the
 * remaining fields.
 */
const { displayName, displaySize, shortDescription, longDescription, ...prices } = GetOrderProduct(
  { id: 1, price: { basePrice: 12 }, details: { imageUrl: 'nuts.png' } },
  { siteId: CountrySiteId.Romania, currentLanguageCode: 'ro', currencyFormat: String },
);
const sent: PricedProduct = {
  ...prices,
  displayName: { ro: 'Nuci', en: 'Nuts' },
  listPriceValueWithTaxValue: 14,
  netPriceValueExternal: 0,
  discount: {
    promotion: { fixedDiscount: { fixedPricing, promo: { type: 'PerDisDiscount', fields: [{ buy_qty: 2 }] } } },
  },
};

test('a product that arrives priced gets its texts, its money and its fixed percentage', () => {
  const settings = { siteId: '18', currencyType: 'ro-RO', currencyCode: 'RON' };
  // The external net price is 0, so its text is empty.
  expect(updateProductItem(sent, { ...settings, currentLanguageCode: 'ro' })).toMatchObject({
    displayName: 'Nuci',
    displaySize: '',
    displayNameObj: { en: 'Nuts' },
    netPrice: '12\u00a0ron',
    netPriceExternal: '',
    listPriceWithTax: '14\u00a0ron',
    imageUrl: 'nuts.png',
    discount: {
      fixedDiscount: { fixedDiscountPricing: fixedPricing, promoFields: [{ buy_qty: 2 }] },
      promotion: { fixedDiscount: { fixedPercentDiscount: 10 } },
    },
  });
  // Without a language code the English text is chosen.
  expect(updateProductItem(sent, settings).displayName).toBe('Nuts');
  expect(updateProductItem(null, settings)).toBeNull();
});
