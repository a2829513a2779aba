/*
 * Answers the order list, the sales history and single past orders from one source, `historyOf`,
 * for the store of the request. `matching` turns the query into a filter by type, status and
 * category, and `pageOf` then makes the answer from what is left. Credit notes follow rules of
 * their own, which differ between the two lists.
 */
import { forStore } from '@sandbox/access/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend } from '@sandbox/serving/backend';
import { isCreditNote, isInvoiced } from '@sandbox/world/orders/orderRecords';
import { historyOf } from '@sandbox/world/orders/pastOrders/pastOrders';

import { ORDER_MODE, ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { OrderType } from '@/config/codes/rewardTypes';
import type { OrderRecord } from '@/features/orders/types';

import { pageOf, type Query } from './pages';

/**
 * Each row holds two names for one kind of order; a filter with either name finds the orders of
 * both.
 */
const kinds: readonly (readonly string[])[] = [
  [ORDER_MODE.ONLINE, ORDER_MODE.E_ORDER],
  [ORDER_MODE.OFFLINE, ORDER_MODE.SALESREP],
];

/** A filter names what it lets through, separated by commas and in any letter case. */
const named = (filter: string | undefined) => (filter ? filter.toUpperCase().split(',') : undefined);

/** `hasReturns`: whether credit notes are listed without being asked for. */
function matching({ orderType, status, categoryType }: Query, hasReturns: boolean) {
  const types = named(orderType) ?? [ORDER_MODE.ALL];
  const isOfAllTypes = types.includes(ORDER_MODE.ALL);
  const wantedTypes = kinds.filter(kind => kind.some(type => types.includes(type))).flat();
  const categories = named(categoryType);
  const addsReturns = status?.toLowerCase() === ORDER_STATUS.RETURN;
  // The status "return" adds the credit notes instead of narrowing the list, so no status is
  // checked then: with the offline type it gives offline orders of any status and the credit
  // notes.
  const statuses = addsReturns ? undefined : named(status);
  const listsReturns = addsReturns || types.includes(ORDER_MODE.RETURN) || (hasReturns && isOfAllTypes);

  return (order: OrderRecord) => {
    if (categories && !order.categoryType?.some(category => categories.includes(category.toUpperCase()))) return false;
    if (statuses && !statuses.includes(order.orderStatus?.toUpperCase() ?? '')) return false;
    // A credit note is judged by `listsReturns` and not by its order type, but it has passed the
    // category check like the rest.
    return isCreditNote(order) ? listsReturns : isOfAllTypes || wantedTypes.includes(order.orderType ?? '');
  };
}

/** The order list and the sales history. Orders of rewards go on to who answers next. */
export const orderHistory = backend()
  .get('/order', forStore, async (context, next) => {
    const query = context.req.query();
    if (query.orderType === OrderType.REWARDS) return next();
    const found = historyOf(context.get('site').world, context.get('store')).filter(matching(query, false));
    return answerWithPictures(context, pageOf(found, query));
  })
  .get('/salesHistory', forStore, context => {
    const query = context.req.query();
    // The list goes out without the items of its orders; the route for a single order keeps them.
    const found = historyOf(context.get('site').world, context.get('store'))
      .filter(isInvoiced)
      .filter(matching(query, query.enableReturn !== 'false'))
      .map(({ items: _, ...order }) => order);
    return answerWithPictures(context, pageOf(found, query, 'deliveryDate'));
  })
  .get('/salesHistory/:id', forStore, context => {
    const all = historyOf(context.get('site').world, context.get('store'));
    // The search covers only the store's own history, so the id of another store's order ends in a
    // 404.
    const order = all.find(({ id }) => String(id) === context.req.param('id'));
    return order
      ? answerWithPictures(context, pageOf([order], {}))
      : context.json({ message: 'There is no such order.' }, 404);
  });
