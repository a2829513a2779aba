/*
 * Reads and changes the cart at the single address `cart`, where the HTTP method decides what
 * happens. The read puts the encoded order type in the query; adding and updating take a bare
 * body, while removal takes request options.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { postTo } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';

export const CartAPI = {
  getCart: <T>(orderType: string, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`cart?orderType=${orderType}`),
  addCart: postTo('cart'),
  updateCart: <T>(body: object, configuration: RequestConfig) => ApiRequest.put<T>(configuration, 'cart', body),
  /** The body goes in the options' `data`. */
  removeCart: <T>(options: { data?: object }, configuration: RequestConfig) =>
    ApiRequest.del<T>(configuration, 'cart', options),
};
