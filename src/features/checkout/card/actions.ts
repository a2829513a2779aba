/*
 * Talks to the payment gateway in three thunks: the keys, the customer's session, and the hold on
 * the card. The first two are sent through withNewToken and resolve to the checked data or to a
 * Failure word, so a caller must tell an object from a string. The hold resolves to an
 * Authorisation instead. After its answer, each asks isStillWanted whether the state still matches
 * the config it was sent with, and gives no success if not.
 */
import * as v from 'valibot';

import { outcome, type Refusal } from '@/api/outcome';
import { StripeAPI } from '@/api/services/StripeAPI';
import { recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { InstrumentationKeys } from '@/config/codes/instrumentationKeys';
import { responseStatus } from '@/config/codes/responseStatus';
import { note } from '@/features/orders/placing/monitoring';
import type { CardPayment } from '@/features/orders/placing/types';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk, RootState } from '@/state/types';
import { isRecord } from '@/utils/isRecord';

export interface GatewayKeys {
  publishableKey: string;
  integrationType?: string;
  /** Of the customer's session at the card provider. */
  clientSecret: string;
}

const text = v.pipe(v.string(), v.nonEmpty());

/**
 * Encoded, so '+52 55' is sent as '%2B52%2055'. The session and the hold both use it, and so name
 * the same customer.
 */
const customerIdOf = ({ user }: RootState) => encodeURIComponent(user.userMobile);

/** A session that has run out is the session check's to deal with. */
type Failure = 'failed' | 'signedOut';

/**
 * Looks in two places, since a refusal may carry the code in its body under another HTTP status. A
 * body that is no record adds false, which matches no code.
 */
const failureOf = ({ status, data }: Refusal): Failure =>
  [status, isRecord(data) && data.error_code].includes(responseStatus.UNAUTHORIZED) ? 'signedOut' : 'failed';

type Configuration = Omit<GatewayKeys, 'clientSecret'>;

export const paymentConfigAction =
  (request: { applicationName: string }, config: RequestConfig): AppThunk<Promise<Configuration | Failure>> =>
  async (dispatch, getState) => {
    // A function rather than a promise, so that withNewToken can send the request again after a
    // renewal.
    const send = () => StripeAPI.config<Configuration>(config, request);
    const answer = await outcome(dispatch(withNewToken(config, send)), recordOf({ publishableKey: text }));
    // Asked after the wait, as the state may have changed meanwhile; even a good answer is then
    // dropped.
    if (!isStillWanted(config, getState())) return 'signedOut';
    return answer.ok ? answer.data : failureOf(answer);
  };

interface CustomerSession {
  clientSecret: string;
  customerId?: string;
}

export const paymentCustomerAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<CustomerSession | Failure>> =>
  async (dispatch, getState) => {
    const data = { customerId: customerIdOf(getState()) };
    const send = () => StripeAPI.customer<CustomerSession>(config, { data });
    const answer = await outcome(dispatch(withNewToken(config, send)), recordOf({ clientSecret: text }));
    if (!isStillWanted(config, getState())) return 'signedOut';
    return answer.ok ? answer.data : failureOf(answer);
  };

export const noteCustomer = (customerId: string | undefined) =>
  note({ QPXCustomerID: [InstrumentationKeys.QPXCustomerID, customerId] });

interface GatewayAnswer extends CardPayment {
  clientSecret?: string | null;
  paymentMethodId?: string;
}

interface Charge {
  totalAmount: number;
  currency: string;
  confirmationTokenId: string;
}

/** A refusal has the provider's code for its reason, '' without one. */
type Authorisation = { success: true; payment: CardPayment } | { success: false; failure: Failure; code: string };

/**
 * The decline code goes first, and an empty one gives way: '' with an originalErrorCode of 'x'
 * yields 'x'. Anything but a string yields ''.
 */
function codeIn(body: unknown): string {
  const code = isRecord(body) && (body.originalDeclineErrorCode || body.originalErrorCode);
  return typeof code === 'string' ? code : '';
}

/** Holds the amount on the card; taking it is the back end's matter. */
export const paymentCheckoutAction =
  ({ totalAmount, currency, confirmationTokenId }: Charge, config: RequestConfig): AppThunk<Promise<Authorisation>> =>
  async (_, getState) => {
    const data = {
      customerId: customerIdOf(getState()),
      customerCode: config.sentFor.storeId,
      totalAmount,
      paymentMethodType: 'card',
      currency,
      captureFunds: false,
      confirmationTokenId,
      incrementalAuthorizationIfAvailable: true,
    };
    // Sent without withNewToken, so not repeated here: a second send could hold the amount twice.
    // The empty shape lets an answer without a clientSecret through, which the next line counts as
    // no payment.
    const answer = await outcome(StripeAPI.checkout<GatewayAnswer>(config, { data }), recordOf({}));
    const payment = answer.ok && answer.data.clientSecret ? answer.data : undefined;
    // Noted before the check below, so that a hold is on record even when its result is no longer
    // wanted.
    note({
      QPXAuthorizationDate: [InstrumentationKeys.QPXAuthorizationDate, payment?.authorizationDate],
      QPXPaymentId: [InstrumentationKeys.QPXPaymentId, payment?.paymentId],
      QPXPaymentMethodId: [InstrumentationKeys.QPXPaymentMethodId, payment?.paymentMethodId],
    });
    if (payment && isStillWanted(config, getState())) return { success: true, payment };
    return { success: false, failure: answer.ok ? 'failed' : failureOf(answer), code: codeIn(answer.data) };
  };
