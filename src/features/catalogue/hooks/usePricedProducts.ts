import type { OrderProduct } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/types';

const none: OrderProduct[] = [];

/** The current store's catalogue. While it loads the state still holds the last store's, which no list may show. */
export const selectPricedProducts = ({ productCart: { dataLoaded, extraData } }: RootState) =>
  dataLoaded.formattedProductsLoaded ? extraData.formattedProducts : none;

/** As with `useLoad`, there is nothing to list only when the catalogue `isLoaded`. */
export function usePricedProducts() {
  const isLoading = useAppSelector(state => !state.productCart.dataLoaded.formattedProductsLoaded);
  const hasFailed = useAppSelector(state => state.product.hasFailed);
  return { catalogue: useAppSelector(selectPricedProducts), isLoading, isLoaded: !isLoading && !hasFailed };
}
