/*
 * Sends a new user's data to customer support for verification and records the result in the
 * store. The answer is checked against a shape first, then dropped if the sign-in has changed, and
 * only then sorted into verified, declined or failed.
 */
import { outcome } from '@/api/outcome';
import { CustomerServiceApi } from '@/api/services/CustomerServiceApi';
import { idShape, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import type { Id } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';

import { CUSTOMER_SERVICE_GENERATE_IDPV_ERROR, CUSTOMER_SERVICE_GENERATE_IDPV_SUCCESS } from './actionTypes';
import type { GenerateIDPVRequest } from './types';

interface Verification {
  registrationId: Id;
}

const verificationShape = recordOf({ registrationId: idShape });

/**
 * A null payload stands for a declined user; the reducer then sets IDPV to null.
 */
const answered = (payload: Verification | null) => ({ type: CUSTOMER_SERVICE_GENERATE_IDPV_SUCCESS, payload });
const failed = () => ({ type: CUSTOMER_SERVICE_GENERATE_IDPV_ERROR });

export type IdentityVerificationAction = ReturnType<typeof answered | typeof failed>;

/** Has customer support verify a new user. Resolves its answer, false when it declines, nothing when the call fails. */
export const generateIDPVAction =
  (
    { customerId, ...body }: GenerateIDPVRequest,
    config: RequestConfig,
  ): AppThunk<Promise<Verification | false | undefined>> =>
  async (dispatch, getState) => {
    // The customer id goes separately from the rest of the request, which forms the body.
    const call = CustomerServiceApi.generateIDPV<Verification>(config, { customerId }, body);
    const answer = await outcome(call, verificationShape);
    if (!isStillWanted(config, getState(), 'signIn')) return undefined;
    // A 200 that is still not ok counts as a failed call, not as a refusal. A 400 that isn't
    // marked as rejected goes on below and resolves false.
    if (!answer.ok && (answer.rejected || answer.status === 200)) {
      dispatch(failed());
      return undefined;
    }
    dispatch(answered(answer.ok ? answer.data : null));
    return answer.ok && answer.data;
  };
