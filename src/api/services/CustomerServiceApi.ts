/*
 * Talks to the customer service through a client of its own instead of `ApiRequest`. That client
 * takes query parameters before the body, so the posts pass an empty object in between. The
 * position of the configuration differs from one operation to the next, so check the signature
 * before calling.
 */
import { CustomerServiceApiRequest } from '@/api/clients/CustomerServiceApiRequest';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';

/**
 * Exposed under two names below. The caller cannot choose the API version: `{ apiVersion: 'v2',
 * page: 1 }` is sent as `apiVersion=v1.0&page=1`.
 */
const listTickets = <T>(params: object, configuration: RequestConfig) =>
  CustomerServiceApiRequest.get<T>(configuration, 'tickets', params);

export const CustomerServiceApi = {
  // Only `customerId` is taken from `request`, for the address; `body` is sent separately.
  generateIDPV: <T>(configuration: RequestConfig, request: { customerId: string | number }, body: object) =>
    CustomerServiceApiRequest.post<T>(configuration, path`/register/${request.customerId}`, {}, body),
  getCustomerSupport: listTickets,
  getAllRatings: <T>(configuration: RequestConfig) => CustomerServiceApiRequest.get<T>(configuration, 'ratings'),
  listTickets,
  postFeedback: <T>(body: object, configuration: RequestConfig) =>
    CustomerServiceApiRequest.post<T>(configuration, 'feedback', {}, body),
  createTicket: <T>(configuration: RequestConfig, body: object) =>
    CustomerServiceApiRequest.post<T>(configuration, 'ticket/', {}, body),
  getIssueTypes: <T>(configuration: RequestConfig, params: object) =>
    CustomerServiceApiRequest.get<T>(configuration, 'issue-types', params),
  getBusinessUnits: <T>(configuration: RequestConfig) =>
    CustomerServiceApiRequest.get<T>(configuration, 'business-units'),
};
