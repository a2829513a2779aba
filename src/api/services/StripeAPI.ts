/*
 * Sends the payment requests through the payment gateway's own client, which takes the address
 * before the configuration, the reverse of `ApiRequest`. Its methods here take the configuration
 * first all the same. The two posts hand their options on unchanged, body included.
 */
import { PaymentGatewayRequest } from '@/api/clients/PaymentGatewayRequest';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';

/** The body goes in the options' `data`. */
interface BodyOptions {
  data: object;
}

export const StripeAPI = {
  config: <T>(configuration: RequestConfig, request: { applicationName: string }) =>
    PaymentGatewayRequest.getRequest<T>(path`payments/config?application=${request.applicationName}`, configuration),
  customer: <T>(configuration: RequestConfig, options: BodyOptions) =>
    PaymentGatewayRequest.postRequest<T>('payments/customer', configuration, options),
  checkout: <T>(configuration: RequestConfig, options: BodyOptions) =>
    PaymentGatewayRequest.postRequest<T>('payments/checkout', configuration, options),
};
