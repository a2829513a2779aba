import type { OrderProduct } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/types';

import { useCatalogueState } from './loading/useCatalogueState';

const none: OrderProduct[] = [];

const isPriced = ({ productCart: { dataLoaded } }: RootState) =>
  dataLoaded.formattedProductsLoaded || dataLoaded.lastPricesHold;

/** The current store's catalogue. While it loads the state still holds the last store's, which no list may show. */
export const selectPricedProducts = (state: RootState) =>
  isPriced(state) ? state.productCart.extraData.formattedProducts : none;

/** `loadState` is to be handed on as that of `useLoad`. */
export function usePricedProducts() {
  const isLoading = !useAppSelector(isPriced);
  const hasFailed = useAppSelector(state => state.product.hasFailed);
  const loadState = useCatalogueState(isLoading ? 'pending' : hasFailed ? 'failed' : 'loaded');
  return { catalogue: useAppSelector(selectPricedProducts), isLoading, loadState };
}
