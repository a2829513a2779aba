/*
 * Asks by GET with the order number encoded: "12/3" goes into the query as "12%2F3".
 */
import { ApiRequest } from './clients/ApiRequest';
import { path } from './clients/path';
import type { RequestConfig } from './types';

export const getDownloadInvoiceLink = {
  getInvoicePdfDownloadLink: <T>(request: { orderNumber: string | number }, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`getInvoicePdfDownloadLink?orderNumber=${request.orderNumber}`),
};
