import type { OrderProduct } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';

const none: OrderProduct[] = [];

/** The current store's catalogue. While it loads the state still holds the last store's, which no list may show. */
export function usePricedProducts() {
  const isLoaded = useAppSelector(state => state.productCart.dataLoaded.formattedProductsLoaded);
  const products = useAppSelector(state => state.productCart.extraData.formattedProducts);
  return { catalogue: isLoaded ? products : none, isLoaded };
}
