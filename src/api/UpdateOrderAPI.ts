/*
 * Posts a changed order to `order/update` through the shared `postTo`.
 */
import { postTo } from './clients/endpoints';

export const UpdateOrderAPI = { updateOrder: postTo('order/update') };
