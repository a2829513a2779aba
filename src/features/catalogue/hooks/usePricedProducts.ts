import type { OrderProduct } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/types';

const none: OrderProduct[] = [];

/** The current store's catalogue. While it loads the state still holds the last store's, which no list may show. */
export const selectPricedProducts = ({ productCart: { dataLoaded, extraData } }: RootState) =>
  dataLoaded.formattedProductsLoaded ? extraData.formattedProducts : none;

export function usePricedProducts() {
  const isLoaded = useAppSelector(state => state.productCart.dataLoaded.formattedProductsLoaded);
  return { catalogue: useAppSelector(selectPricedProducts), isLoaded };
}
