/*
 * Reads past orders, sales history and invoice links, and updates an order. The three history
 * reads go to version 2 with a configuration first adapted by `soon`; the invoice link and the
 * update stay on the back end the configuration names.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { toVersion2 } from '@/api/clients/backEnds';
import { postTo, soon } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';
import { jsonToQueryString } from '@/utils/queryStrings';

export const AllOrdersAPI = {
  // The redirected configuration is an argument and nothing is assigned back, unlike in the
  // account operations.
  getOrder: <T>(query: object, configuration: RequestConfig) =>
    ApiRequest.get<T>(toVersion2(soon(configuration)), `order${jsonToQueryString(query)}`),
};

export const SalesHistoryOrders = {
  getSalesHistoryOrders: <T>(query: object, configuration: RequestConfig) =>
    ApiRequest.get<T>(toVersion2(soon(configuration)), `salesHistory${jsonToQueryString(query)}`),
};

export const SalesHistoryOrdersDetails = {
  // The id is a path segment below the address of the list, not a query value.
  getSalesHistoryOrdersDetails: <T>(request: { id: string | number }, configuration: RequestConfig) =>
    ApiRequest.get<T>(toVersion2(soon(configuration)), path`salesHistory/${request.id}`),
};

/**
 * The address has the same name as the method, and the order number travels in the query.
 */
export const getDownloadInvoiceLink = {
  getInvoicePdfDownloadLink: <T>(request: { orderNumber: string | number }, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`getInvoicePdfDownloadLink?orderNumber=${request.orderNumber}`),
};

export const UpdateOrderAPI = { updateOrder: postTo('order/update') };
