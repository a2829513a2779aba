/*
 * Asks for the suggested products, checks that the answer is still wanted, and then records either
 * the set or an error in the state. The caller gets the same set that was stored, or null.
 */
import { isSessionOver, outcome } from '@/api/outcome';
import { ProductAPI } from '@/api/services/catalogue';
import type { RequestConfig } from '@/api/types';
import { SUGGESTED_SKU_ERROR, SUGGESTED_SKU_SUCCESS } from '@/features/catalogue/actionTypes';
import { suggestedSkusShape } from '@/features/catalogue/shapes';
import type { SuggestedSku, SuggestedSkuSet } from '@/features/catalogue/types';
import type { Texts } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';
import type { AppThunk } from '@/state/types';

/** Loads what the basket offers as a last addition. Resolves it, null when the load fails. */
export const getSuggestedSKUsAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<SuggestedSkuSet | null>> =>
  async (dispatch, getState) => {
    const call = ProductAPI.getSuggestedSKUs<{ sku?: SuggestedSku[] | null; description?: Texts }>(config);
    const answer = await outcome(call, suggestedSkusShape);
    if (!isStillWanted(config, getState())) return null;
    // Only a missing or null sku counts as a failure; an empty list is stored as a success.
    if (!answer.ok || !answer.data.sku) {
      dispatch({ type: SUGGESTED_SKU_ERROR, payload: answer.ok ? '' : answer.message });
      // An answer without sku shows the overlay. A failed call shows it only if it was neither
      // rejected nor caused by the end of the session.
      if (answer.ok || !(answer.rejected || isSessionOver(answer))) dispatch(showOverlayAction());
      return null;
    }
    const suggested = { skus: answer.data.sku, skuDesc: answer.data.description };
    dispatch({ type: SUGGESTED_SKU_SUCCESS, payload: suggested });
    return suggested;
  };
