import { processSuggestedOrderCartAction } from '@/features/basket/actions';
import type { ProductCartState } from '@/features/basket/types';
import type { OrderProduct } from '@/pricing/products/types';
import type { AppThunk, RootState } from '@/state/types';
import { onceForEach } from '@/utils/onceForEach';

/** Only Turkey builds its suggested order for one category at a time. */
interface Wanted {
  isTurkey: boolean;
  isBeverage?: boolean;
}

/** Whether the recommendations are there, and have yet to become the lines of what is wanted. */
export function awaitsProcessing({ extraData, dataLoaded }: ProductCartState, { isTurkey, isBeverage }: Wanted) {
  if (!dataLoaded.formattedProductsLoaded || extraData.allSuggestedRecommendations.length === 0) return false;
  // The lines that were built for snacks hold the beverages too.
  return !dataLoaded.soProcessed && !(isTurkey && isBeverage && dataLoaded.soProcessedBev);
}

const orderableIds = onceForEach(
  (products: readonly OrderProduct[]) =>
    new Set(products.flatMap(({ externalId, outStock }) => (outStock ? [] : String(externalId)))),
);

/** Whether the store's catalogue has anything of what is recommended. */
export function hasOrderableLine({ productCart: { extraData } }: RootState): boolean {
  const ids = orderableIds(extraData.formattedProducts);
  return extraData.allSuggestedRecommendations.some(({ productId }) => ids.has(String(productId)));
}

/** Afterwards the state holds the suggested lines of what is wanted, if there are any. */
export const processIfDue =
  (wanted: Wanted): AppThunk =>
  (dispatch, getState) => {
    if (!awaitsProcessing(getState().productCart, wanted)) return;
    const { isTurkey, isBeverage = false } = wanted;
    dispatch(processSuggestedOrderCartAction({ isTurkey, isBeverage: isTurkey && isBeverage }));
  };
