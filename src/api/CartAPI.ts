/*
 * Reads, adds to, updates and removes from the cart at one path, `cart`, where the HTTP method
 * tells the calls apart. Only reading names the order type, in its query.
 */
import { ApiRequest } from './ApiRequest';
import { postTo } from './endpoints';
import { path } from './path';
import type { RequestConfig } from './types';

export const CartAPI = {
  getCart: <T>(orderType: string, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`cart?orderType=${orderType}`),
  addCart: postTo('cart'),
  updateCart: <T>(body: object, configuration: RequestConfig) => ApiRequest.put<T>(configuration, 'cart', body),
  /** The body goes in the options' `data`. */
  removeCart: <T>(options: { data?: object }, configuration: RequestConfig) =>
    ApiRequest.del<T>(configuration, 'cart', options),
};
