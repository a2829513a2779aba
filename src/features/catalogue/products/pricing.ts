import { useEnv } from '@/config/build';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { featureFlagViews, readFlag } from '@/config/flags/remoteFlags';
import type { PricedCatalogue, PromoListEntry } from '@/features/catalogue/types';
import { moneyFormatter } from '@/pricing/money';
import { type PricedProduct, updateProductItem } from '@/pricing/products/localisedProduct';
import { GetOrderProduct } from '@/pricing/products/orderProduct';
import type { ProductPricing } from '@/pricing/products/productPricing';
import type { Id } from '@/pricing/products/types';
import type { ProductPromotionEntry, WelcomeDiscount } from '@/pricing/promotions/types';
import { remoteFlagsOf } from '@/state/remoteFlagsOf';
import type { RootState } from '@/state/types';

/** What both ways to a priced catalogue read of the market and the store. */
function settingsOf({ global, store }: RootState, freeGoodRewardFlag: boolean) {
  const env = useEnv();
  const siteId = Number(env.API_SITE_ID);
  const flags = remoteFlagsOf({ global });
  const forBasket: Omit<PricedCatalogue, 'products'> = {
    siteId,
    location: store.currentStore.location,
    featureFlags: {
      totalPriceDecimalPlaces: Number(flags.Order_TotalPriceDecimalPlaces) || 0,
      excludeConversionMultiplier: flags.Config_PriceWithConversionMultiplier,
      cartTotalByDerivedNetPrice: flags.Config_CartTotalByDerivedNetPrice,
      showFrequentlyBoughtSection: flags.Show_Frequently_Bought_Section,
      suggestedSKUTryThisCarrouselProductsLimit: Number(flags.Suggested_SKU_Try_This_Carrousel_Products_Limit) || 0,
      freeGoodRewardFlag,
    },
  };
  return {
    forBasket,
    currentLanguageCode: global.currentLanguage || env.API_DEFAULT_LANGUAGE_CODE,
    money: {
      siteId,
      currencyCode: flags.Config_CurrencyCode,
      currencyType: flags.Config_CurrencyType,
      leading: flags.Config_CurrencyOnLeading,
    },
  };
}

/** The loaded products, priced on the device with the promotions that the basket prices with. */
export function pricedOnDevice(state: RootState, freeGoodRewardFlag: boolean): PricedCatalogue {
  const { forBasket, currentLanguageCode, money } = settingsOf(state, freeGoodRewardFlag);
  const { allPromotionalProducts, welcomeDiscount } = state.productCart.extraData;
  const pricing: ProductPricing = {
    siteId: forBasket.siteId,
    currentLanguageCode,
    currencyFormat: moneyFormatter(money).currencyFormat,
    promotionalProducts: allPromotionalProducts?.filter(entry => 'productId' in entry),
    welcomeDiscountPercent: welcomeDiscount?.percent ?? 0,
    hasSplitRule: !!state.order.splitRule,
    priceWithConversionMultiplier: forBasket.featureFlags.excludeConversionMultiplier,
    returnAllowed: state.store.currentStore.returnAllowed,
    enablePriorityCalculation: useLocalFeatureFlag().enablePriorityCalculation,
    depositProducts: state.product.depositsProduct,
  };
  return { ...forBasket, products: state.product.products.map(product => GetOrderProduct(product, pricing)) };
}

/** The promotions that ride on the products. A product stands once for each that it carries. */
function promotionsOn(products: readonly PricedProduct[]) {
  const promotionalProducts: PricedProduct[] = [];
  const promotions = new Map<Id, PromoListEntry>();
  for (const product of products) {
    const entries: (ProductPromotionEntry | null)[] = Object.values(product.discount?.promotion ?? {});
    for (const entry of entries) {
      if (!entry?.promoId) continue;
      const { promoId: id, promo } = entry;
      const promotion = promotions.get(id) ?? {
        id,
        productIds: [],
        type: promo?.type ?? '',
        message: promo?.message ?? {},
      };
      promotion.productIds.push(product.id);
      promotions.set(id, promotion);
      promotionalProducts.push(product);
    }
  }
  return { promotionalProducts, promoList: [...promotions.values()] };
}

/** What the products service has priced, in the user's language and the market's money, and its promotions. */
export function pricedByService(products: readonly PricedProduct[], state: RootState, freeGoodRewardFlag: boolean) {
  const { forBasket, currentLanguageCode, money } = settingsOf(state, freeGoodRewardFlag);
  // Here the symbol follows the amount unless the market says otherwise.
  const leading = !!readFlag(
    state.global.featureFlags,
    useEnv().COUNTRY_IDENTIFIER,
    featureFlagViews.Config_CurrencyOnLeading,
    false,
  );
  const localisation = { ...money, leading, currentLanguageCode };
  const { promotionalProducts, promoList } = promotionsOn(products);
  const welcome = products.find(({ discount }) => discount?.welcomeDiscount?.promoId)?.discount.welcomeDiscount;
  const welcomeDiscount: WelcomeDiscount = { percent: welcome?.percent ?? 0, promoId: welcome?.promoId ?? null };
  const catalogue: PricedCatalogue = {
    ...forBasket,
    isProductBff: true,
    promoList,
    products: products.map(product => updateProductItem(product, localisation)),
  };
  return { catalogue, promotions: { promotionalProducts, welcomeDiscount } };
}
