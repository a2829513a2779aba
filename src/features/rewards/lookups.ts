/*
 * Asks the rewards service for vendors and places, and reports clicks on offers. The answers go to
 * the caller and are not put into the store. After each call, `isStillWanted` compares the
 * request's config with the present state, so a late answer is dropped. The two lookups fail
 * without a message, while `captureClickAction` opens the error overlay.
 */
import { noBody, type Outcome, outcome } from '@/api/outcome';
import { RewardAPI } from '@/api/services/RewardAPI';
import type { RequestConfig } from '@/api/types';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import type { Id } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';
import type { AppThunk } from '@/state/types';

import { type Locations, locationsShape, type Vendor, vendorsShape } from './types';

/** Hands the answer to the caller and keeps nothing. Resolves nothing when it fails. */
const lookUp =
  <Data>(config: RequestConfig, ask: () => Promise<Outcome<Data>>): AppThunk<Promise<Data | undefined>> =>
  async (_dispatch, getState) => {
    const answer = await ask();
    // The state is read after the await, since the sign-in may have changed while the call ran.
    return answer.ok && isStillWanted(config, getState(), 'signIn') ? answer.data : undefined;
  };

export const getAllVendorOptionsAction = (_params: undefined, config: RequestConfig) =>
  lookUp(config, () => outcome(RewardAPI.getAllVendorOptions<Vendor[]>(config), vendorsShape));

/** Asked for by each choice of a place, in a form that is being filled in. */
export const getLocationsAction =
  (
    within: { city?: string; province?: string } | undefined,
    config: RequestConfig,
  ): AppThunk<Promise<Locations | undefined>> =>
  dispatch => {
    // Passed on as a function, so that `withNewToken` can send the call again after a renewal.
    const send = () => RewardAPI.getLocations<Locations>(within ?? {}, config);
    return dispatch(lookUp(config, () => outcome(dispatch(withNewToken(config, send)), locationsShape)));
  };

/** Reports that the user followed an offer. */
export const captureClickAction =
  (offer: { rewardId: Id }, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const send = () => RewardAPI.captureClick(offer, config);
    const answer = await outcome(dispatch(withNewToken(config, send)), noBody);
    // Comes before the overlay, so a click that is no longer wanted ends as false without an error
    // message.
    if (!isStillWanted(config, getState(), 'signIn')) return false;
    if (!answer.ok) dispatch(showOverlayAction());
    return answer.ok;
  };
