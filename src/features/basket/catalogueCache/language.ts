import type { ProductCartState } from '@/features/basket/types';
import type { CartItem } from '@/pricing/basket/types';
import type { Id, OrderProduct } from '@/pricing/products/types';
import { catalogueLookup } from '@/pricing/promotions/productLookup';

import { handleRefreshCart } from './refresh';

/** The catalogue, and all that was made of it, in another language. */
export function inLanguage(basket: ProductCartState, language: string | undefined): ProductCartState {
  const { isProductBff, products, formattedProducts, productsChunks } = basket.extraData;
  // The language is also set at start-up, before there is a catalogue to take the kept lines' names from.
  if (isProductBff || !language || !products?.length) return basket;

  const catalogue = catalogueLookup(products);
  const textsOf = (id: Id) => {
    const found = catalogue.withId(id);
    const sent = found && !('displayNameObj' in found) ? found : undefined;
    return {
      displayName: sent?.displayName?.[language]?.trim() ?? '',
      displaySize: sent?.displaySize?.[language],
      shortDescription: sent?.shortDescription?.[language],
      longDescription: sent?.longDescription?.[language],
    };
  };
  const translated = (product: OrderProduct): OrderProduct => ({
    ...product,
    ...textsOf(product.id),
    returnProduct: product.returnProduct && translated(product.returnProduct),
  });
  // Racks and crates are no part of the catalogue.
  const translatedRack = ({ item, ...line }: CartItem): CartItem => ({
    ...line,
    item: item && { ...item, displayName: item.displayNameObj?.[language]?.trim() ?? item.displayName },
  });

  const renamed = {
    ...basket,
    productsData: basket.productsData.map(line => ({ ...line, item: { ...line.item, ...textsOf(line.id) } })),
    depositData: basket.depositData?.map(translatedRack),
    extraData: {
      ...basket.extraData,
      formattedProducts: formattedProducts.map(translated),
      productsChunks: productsChunks.map(page => page.map(translated)),
    },
  };
  // Otherwise prices are on their way, and what the basket is priced with is not complete.
  return basket.dataLoaded.formattedProductsLoaded ? handleRefreshCart(renamed) : renamed;
}
