/*
 * Gathers what prices are made from and shapes the priced catalogue. On the device,
 * `pricingSource` picks the inputs out of the state and `devicePricing` turns them into a function
 * that prices one product. For products that the service has priced, `pricedByService` localises
 * them and collects the promotions they carry. Both ways take language and money from `localeOf`,
 * and `catalogueOf` puts the priced products together with the flags and the store's location.
 */
import { useEnv } from '@/config/build';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { featureFlagViews, readFlag } from '@/config/flags/remoteFlags';
import type { PricedCatalogue, PromoListEntry } from '@/features/catalogue/types';
import { moneyFormatter } from '@/pricing/money';
import { type PricedProduct, updateProductItem } from '@/pricing/products/localisedProduct';
import { formattingOnce, GetOrderProduct } from '@/pricing/products/orderProduct';
import type { ProductPricing } from '@/pricing/products/productPricing';
import type { Id, OrderProduct, Product } from '@/pricing/products/types';
import type { ProductPromotionEntry, WelcomeDiscount } from '@/pricing/promotions/types';
import { remoteFlagsOf } from '@/state/remoteFlagsOf';
import type { RootState } from '@/state/types';

/**
 * Just these two fields, so that both the `global` state and the result of `pricingSource` fit.
 */
type Localised = Pick<RootState['global'], 'featureFlags' | 'currentLanguage'>;

/** The user's language, and how the market writes money. */
function localeOf(global: Localised) {
  // An empty language falls back on the market's default code just as a missing one does, because
  // of `||` below.
  const env = useEnv();
  const flags = remoteFlagsOf({ global });
  return {
    currentLanguageCode: global.currentLanguage || env.API_DEFAULT_LANGUAGE_CODE,
    money: {
      siteId: Number(env.API_SITE_ID),
      currencyCode: flags.Config_CurrencyCode,
      currencyType: flags.Config_CurrencyType,
      leading: flags.Config_CurrencyOnLeading,
    },
  };
}

/** The priced products with what else the basket is priced with. */
export function catalogueOf(
  products: OrderProduct[],
  { global, store }: RootState,
  freeGoodRewardFlag: boolean,
): PricedCatalogue {
  // Flags that should be numbers end as 0 when they are missing or unreadable: '2' gives 2, while
  // 'abc' gives NaN and then 0.
  const flags = remoteFlagsOf({ global });
  return {
    products,
    siteId: Number(useEnv().API_SITE_ID),
    location: store.currentStore.location ?? undefined,
    featureFlags: {
      totalPriceDecimalPlaces: Number(flags.Order_TotalPriceDecimalPlaces) || 0,
      excludeConversionMultiplier: flags.Config_PriceWithConversionMultiplier,
      cartTotalByDerivedNetPrice: flags.Config_CartTotalByDerivedNetPrice,
      showFrequentlyBoughtSection: flags.Show_Frequently_Bought_Section,
      suggestedSKUTryThisCarrouselProductsLimit: Number(flags.Suggested_SKU_Try_This_Carrousel_Products_Limit) || 0,
      freeGoodRewardFlag,
    },
  };
}

/** All that the device prices the loaded products from. When a part of it changes, other prices are due. */
export const pricingSource = ({ global, store, order, product, productCart: { extraData } }: RootState) => ({
  featureFlags: global.featureFlags,
  currentLanguage: global.currentLanguage,
  returnAllowed: store.currentStore.returnAllowed,
  splitRule: order.splitRule,
  products: product.products,
  depositProducts: product.depositsProduct,
  promotionalProducts: extraData.allPromotionalProducts,
  welcomeDiscount: extraData.welcomeDiscount,
});

/** Prices on the device, with the promotions that the basket prices with. */
export function devicePricing(source: ReturnType<typeof pricingSource>): (product: Product) => OrderProduct {
  // `source` holds `featureFlags` and `currentLanguage` at its top level, so it can stand in for
  // `global`.
  const { currentLanguageCode, money } = localeOf(source);
  // Built once and shared by all products that the returned function prices. It does not follow
  // later changes of the state, which is why `priceCatalogue` compares the sources before it
  // stores the result. Promotional entries without a `productId` key are left out.
  const pricing: ProductPricing = {
    siteId: money.siteId,
    currentLanguageCode,
    currencyFormat: formattingOnce(moneyFormatter(money).currencyFormat),
    promotionalProducts: source.promotionalProducts?.filter(entry => 'productId' in entry),
    welcomeDiscountPercent: source.welcomeDiscount?.percent ?? 0,
    hasSplitRule: !!source.splitRule,
    priceWithConversionMultiplier: remoteFlagsOf({ global: source }).Config_PriceWithConversionMultiplier,
    returnAllowed: source.returnAllowed,
    enablePriorityCalculation: useLocalFeatureFlag().enablePriorityCalculation,
    depositProducts: source.depositProducts,
  };
  return product => GetOrderProduct(product, pricing);
}

/** The promotions that ride on the products. A product stands once for each that it carries. */
function promotionsOn(products: readonly PricedProduct[]) {
  // A product with two promotions is pushed here twice, and its id goes once into each of the two
  // `promoList` entries.
  const promotionalProducts: PricedProduct[] = [];
  const promotions = new Map<Id, PromoListEntry>();
  for (const product of products) {
    const entries: (ProductPromotionEntry | null)[] = Object.values(product.discount?.promotion ?? {});
    for (const entry of entries) {
      // Passes over null entries as well as those without an id.
      if (!entry?.promoId) continue;
      const { promoId: id, promo } = entry;
      // The first product met with a promotion settles its type and message; later ones add only
      // their id. If products 5 and 8 both carry promotion 3, its entry ends with `productIds` [5,
      // 8].
      const promotion = promotions.get(id) ?? {
        id,
        productIds: [],
        type: promo?.type ?? '',
        message: promo?.message ?? {},
      };
      promotion.productIds.push(product.id);
      // Setting an id that the map already has keeps its place, so `promoList` follows the order
      // in which promotions are first met.
      promotions.set(id, promotion);
      promotionalProducts.push(product);
    }
  }
  return { promotionalProducts, promoList: [...promotions.values()] };
}

/** What the products service has priced, in the user's language and the market's money, and its promotions. */
export function pricedByService(products: readonly PricedProduct[], state: RootState, freeGoodRewardFlag: boolean) {
  const { currentLanguageCode, money } = localeOf(state.global);
  // Here the symbol follows the amount unless the market says otherwise.
  const leading = !!readFlag(
    state.global.featureFlags,
    useEnv().COUNTRY_IDENTIFIER,
    featureFlagViews.Config_CurrencyOnLeading,
    false,
  );
  // `leading` has to follow the spread, or the value in `money` would win.
  const localisation = { ...money, leading, currentLanguageCode };
  // Read from the products as they were sent, before they are localised.
  const { promotionalProducts, promoList } = promotionsOn(products);
  // One welcome discount serves the whole catalogue: that of the first product whose discount has
  // a `promoId`. If there is none, the percentage is 0 and the id null.
  const welcome = products.find(({ discount }) => discount?.welcomeDiscount?.promoId)?.discount.welcomeDiscount;
  const welcomeDiscount: WelcomeDiscount = { percent: welcome?.percent ?? 0, promoId: welcome?.promoId ?? null };
  const localised = products.map(product => updateProductItem(product, localisation));
  const catalogue: PricedCatalogue = {
    ...catalogueOf(localised, state, freeGoodRewardFlag),
    isProductBff: true,
    promoList,
  };
  // Kept apart because the loader stores them with two actions, the promotions before the
  // catalogue.
  return { catalogue, promotions: { promotionalProducts, welcomeDiscount } };
}
