/*
 * Submits an order to one of two services, `orders` on the BFF or `order` on version 2. The
 * redirected configuration is passed straight to the request and not assigned onto the caller's
 * object.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { toBff, toVersion2 } from '@/api/clients/backEnds';
import type { RequestConfig } from '@/api/types';

interface Submission {
  request: object;
  isBFFEnabled?: boolean;
}

export const OrderAPI = {
  submitOrder: <T>({ request, isBFFEnabled }: Submission, configuration: RequestConfig) =>
    isBFFEnabled
      ? ApiRequest.post<T>(toBff(configuration, 'bff-call'), 'orders', request)
      : ApiRequest.post<T>(toVersion2(configuration), 'order', request),
};
