import type { ProductCartState } from '@/features/basket/types';
import type { Id } from '@/pricing/products/types';
import { catalogueLookup } from '@/pricing/promotions/productLookup';

/** The catalogue and the lines in another language. Priced lines follow with the next change. */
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
  const translated = <Product extends { id: Id }>(product: Product) => ({ ...product, ...textsOf(product.id) });

  return {
    ...basket,
    productsData: basket.productsData.map(line => ({ ...line, item: { ...line.item, ...textsOf(line.id) } })),
    extraData: {
      ...basket.extraData,
      formattedProducts: formattedProducts.map(translated),
      productsChunks: productsChunks.map(page => page.map(translated)),
    },
  };
}
