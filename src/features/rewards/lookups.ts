import { noBody, type Outcome, outcome } from '@/api/outcome';
import { RewardAPI } from '@/api/services/RewardAPI';
import type { RequestConfig } from '@/api/types';
import type { Id } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';
import type { AppThunk } from '@/state/types';

import { type Locations, locationsShape, type Vendor, vendorsShape } from './types';

type Lookup<Data> = { ok: true; data: Data } | { ok: false; message: string };

/** Hands the answer to the caller and keeps nothing. A failure is shown already. */
const lookUp =
  <Data>(config: RequestConfig, ask: () => Promise<Outcome<Data>>): AppThunk<Promise<Lookup<Data>>> =>
  async (dispatch, getState) => {
    const answer = await ask();
    if (!isStillWanted(config, getState(), 'signIn')) return { ok: false, message: '' };
    if (answer.ok) return answer;
    dispatch(showOverlayAction());
    return { ok: false, message: answer.message };
  };

export const getAllVendorOptionsAction = (_params: undefined, config: RequestConfig) =>
  lookUp(config, () => outcome(RewardAPI.getAllVendorOptions<Vendor[]>(config), vendorsShape));

export const getLocationsAction = (within: { city?: string; province?: string } | undefined, config: RequestConfig) =>
  lookUp(config, () => outcome(RewardAPI.getLocations<Locations>(within ?? {}, config), locationsShape));

/** Reports that the user followed an offer. */
export const captureClickAction = (offer: { rewardId: Id }, config: RequestConfig) =>
  lookUp(config, () => outcome(RewardAPI.captureClick(offer, config), noBody));
