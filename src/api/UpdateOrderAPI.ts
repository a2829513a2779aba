import { postTo } from './endpoints';

export const UpdateOrderAPI = { updateOrder: postTo('order/update') };
