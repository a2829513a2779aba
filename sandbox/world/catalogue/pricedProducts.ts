/*
 * Prices a store's products with the app's own pricing code and puts the result into the shape of
 * the products service. The products and the promotion rules are made first, then matched to each
 * other once for the whole list, and only then is each product priced with that shared result.
 */
import { ownLocale } from '@sandbox/world/languages';
import type { World } from '@sandbox/world/world';

import { CountrySiteId } from '@/config/markets';
import type { Store } from '@/features/session/types';
import type { PricedProduct } from '@/pricing/products/localisedProduct';
import { GetOrderProduct } from '@/pricing/products/orderProduct';
import { GetConversionToBasePrice } from '@/pricing/products/saleUnits';
import { GetPromotionalProducts } from '@/pricing/promotions/promotionalProducts';

import { moneyTextOf } from './offerTexts';
import { productsOf } from './products';
import { rulesOf } from './promotions';

/** A store's products as the products service sends them: priced, each with its promotions. */
export function pricedProductsOf(world: World, store: Store): PricedProduct[] {
  // Gifts are taken from this list, and travel with what they are worth.
  const products = productsOf(world, store).map(product => ({
    ...product,
    basePriceValue: product.price?.basePrice ?? 0,
    conversionMultiplierToBase: GetConversionToBasePrice(product.price),
  }));
  const promotions = rulesOf(world, store.storeId);
  // Needs the full list and not one product at a time, since a gift may be a different product
  // from the one that earns it.
  const { promotionalProducts, welcomeDiscount } = GetPromotionalProducts({ promotions }, products);
  // The same for each product, so it is built once outside the loop.
  const pricing = {
    siteId: CountrySiteId[world.market],
    currentLanguageCode: ownLocale(world.market),
    currencyFormat: moneyTextOf(world),
    promotionalProducts,
    welcomeDiscountPercent: welcomeDiscount.percent,
    returnAllowed: store.returnAllowed,
  };

  return products.map(product => {
    // The money texts are the app's to write.
    const {
      basePrice,
      basePriceExternal,
      listPrice,
      listPriceExternal,
      listPriceWithTax,
      netPrice,
      netPriceExternal,
      discountedBasePrice,
      discountedBasePriceExternal,
      displayNameObj,
      listPriceWithTaxValue,
      ...priced
    } = GetOrderProduct(product, pricing);
    // These come from the unpriced product and are written after `...priced`, so they replace
    // whatever the pricing left under the same keys. The welcome discount joins `discount` only
    // when a promotion id was found, with the value worked out for this product.
    const { displayName, displaySize, shortDescription, longDescription, price } = product;
    return {
      ...priced,
      displayName,
      displaySize,
      shortDescription,
      longDescription,
      price,
      listPriceValueWithTaxValue: listPriceWithTaxValue,
      discount: {
        ...priced.discount,
        ...(welcomeDiscount.promoId !== null && {
          welcomeDiscount: { ...welcomeDiscount, value: priced.welcomeDiscount },
        }),
      },
    };
  });
}
