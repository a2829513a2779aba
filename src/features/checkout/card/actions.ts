import * as v from 'valibot';

import { outcome } from '@/api/outcome';
import { StripeAPI } from '@/api/services/StripeAPI';
import { recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { InstrumentationKeys } from '@/config/codes/instrumentationKeys';
import { responseStatus } from '@/config/codes/responseStatus';
import { note } from '@/features/orders/placing/monitoring';
import type { CardPayment } from '@/features/orders/placing/types';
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

const customerIdOf = ({ user }: RootState) => encodeURIComponent(user.userMobile);

type Configuration = Omit<GatewayKeys, 'clientSecret'>;

/** A session that has run out is the session check's to deal with. */
export const paymentConfigAction =
  (
    request: { applicationName: string },
    config: RequestConfig,
  ): AppThunk<Promise<Configuration | 'failed' | 'signedOut'>> =>
  async (_, getState) => {
    const answer = await outcome(StripeAPI.config<Configuration>(config, request), recordOf({ publishableKey: text }));
    if (!isStillWanted(config, getState())) return 'signedOut';
    if (answer.ok) return answer.data;
    const statuses = [answer.status, isRecord(answer.data) && answer.data.error_code];
    return statuses.includes(responseStatus.UNAUTHORIZED) ? 'signedOut' : 'failed';
  };

interface CustomerSession {
  clientSecret: string;
  customerId?: string;
}

export const paymentCustomerAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<CustomerSession | undefined>> =>
  async (_, getState) => {
    const call = StripeAPI.customer<CustomerSession>(config, { data: { customerId: customerIdOf(getState()) } });
    const answer = await outcome(call, recordOf({ clientSecret: text }));
    return answer.ok && isStillWanted(config, getState()) ? answer.data : undefined;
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
type Authorisation = { success: true; payment: CardPayment } | { success: false; code: string };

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
    const answer = await outcome(StripeAPI.checkout<GatewayAnswer>(config, { data }), recordOf({}));
    const payment = answer.ok && answer.data.clientSecret ? answer.data : undefined;
    note({
      QPXAuthorizationDate: [InstrumentationKeys.QPXAuthorizationDate, payment?.authorizationDate],
      QPXPaymentId: [InstrumentationKeys.QPXPaymentId, payment?.paymentId],
      QPXPaymentMethodId: [InstrumentationKeys.QPXPaymentMethodId, payment?.paymentMethodId],
    });
    if (payment && isStillWanted(config, getState())) return { success: true, payment };
    return { success: false, code: codeIn(answer.data) };
  };
