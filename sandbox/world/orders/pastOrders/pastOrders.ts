import { marketTerms } from '@sandbox/world/catalogue/marketTerms';
import { productsOf } from '@sandbox/world/catalogue/products';
import { articles } from '@sandbox/world/catalogue/range';
import { cancellationReason, contentsOf, inCents, isInvoiced, type SoldLine } from '@sandbox/world/orders/orderRecords';
import { ordersOf, pointsFor } from '@sandbox/world/orders/orders';
import { ownerAndPlace } from '@sandbox/world/stores/stores';
import type { World } from '@sandbox/world/world';
import dayjs from 'dayjs';

import { excludeVAT } from '@/config/byMarket/marketRules';
import { ORDER_MODE } from '@/config/codes/orderVocabulary';
import { permissions } from '@/config/constants/stores';
import { CountrySiteId, type Market } from '@/config/markets';
import { isOrderDispatched } from '@/features/orders/history/orderAmounts';
import type { OrderRecord } from '@/features/orders/types';
import type { Store } from '@/features/session/types';
import type { Product } from '@/pricing/products/types';

import { lineOf, oddLines } from './lines';
import { daysAgoAt, type Story, storyAt } from './stories';

const day = (fromToday: number) => dayjs().add(fromToday, 'day').format('YYYY-MM-DD');

/** The third store of the owner with three is new. */
function lengthOfHistory(storeId: string): number {
  const { owner, place } = ownerAndPlace(storeId);
  if (owner === 202) return [48, 46][place] ?? 0;
  return { 101: 50, 303: 52 }[owner] ?? 0;
}

/** An order keeps to one route type or category, except every third where a basket can hold both. */
function shelfFor(market: Market, products: readonly Product[], place: number): readonly Product[] {
  const canMix = !marketTerms(market).routes && market !== 'Turkey';
  if (canMix && place % 3 === 2) return products;
  const types = [...new Set(products.map(({ categoryType }) => categoryType))];
  return products.filter(({ categoryType }) => categoryType === types[place % types.length]);
}

function linesOf(market: Market, products: readonly Product[], story: Story, seed: number): SoldLine[] {
  const siteId = CountrySiteId[market];
  const pricing = { market, isNet: excludeVAT(siteId) || isOrderDispatched(story.status ?? 'delivered', siteId) };
  const isCredit = story.status === 'Return';
  const odd = story.oddLines ?? [];
  const count = (isCredit ? 2 : 3 + (seed % 4)) + odd.length;
  const soldOut = products.filter(({ outStock }) => outStock);
  if (story.soldOut === 'all' && soldOut.length > 0) return soldOut.map(product => lineOf(pricing, product, 3));
  const shelf = products.filter(({ outStock }) => !outStock);
  const step = Math.floor(shelf.length / count);

  const bought = Array.from({ length: count }, (_, line) => shelf[(seed * 7 + line * step) % shelf.length]);
  const gifts = story.isAlsoFree && bought[0] ? [oddLines.freeGoods(pricing, bought[0])] : [];
  const lines = bought.flatMap((product, line) => {
    if (!product) return [];
    const oddity = odd[line - (count - odd.length)];
    if (oddity) return oddLines[oddity](pricing, product);
    const quantity = (product.minimumOrderQuantity ?? 1) * (2 + ((seed + line * 3) % 5));
    return lineOf(pricing, product, isCredit ? -1 - line : quantity);
  });
  return [
    ...gifts,
    ...lines,
    ...(story.soldOut ? soldOut.slice(0, 1).map(product => lineOf(pricing, product, 3)) : []),
  ];
}

/** A store that only collects points buys the other way round. */
function typeOf({ type = ORDER_MODE.ONLINE }: Story, store: Store): string {
  if (store.permissions !== permissions.CE) return type;
  return { [ORDER_MODE.ONLINE]: ORDER_MODE.OFFLINE, [ORDER_MODE.OFFLINE]: ORDER_MODE.ONLINE }[type] ?? type;
}

function orderAt(place: number, market: Market, store: Store, products: readonly Product[]): OrderRecord {
  const story = storyAt(place);
  const { status: orderStatus = 'Delivered', dueIn = 2 - daysAgoAt(place) } = story;
  const seed = Number(store.storeId.slice(-4)) * 3 + place;
  const lines = linesOf(market, shelfFor(market, products, place), story, seed);
  const total = (field: 'subTotal' | 'finalNetPrice' | 'finalPrice') =>
    inCents(lines.reduce((sum, { item }) => sum + (item[field] ?? 0), 0));
  const points = pointsFor(market, total('subTotal'));
  const id = `3${store.storeId.slice(-4)}${99 - place}`;

  return {
    id,
    orderNumber: id,
    sourceOrderId: `so-${id}`,
    orderStatus,
    orderType: typeOf(story, store),
    orderDate: day(-daysAgoAt(place)),
    estimatedDeliveryDate: day(dueIn),
    ...contentsOf(market, lines),
    subtotal: total('subTotal'),
    totalNetPrice: total('finalNetPrice'),
    totalPrice: total('finalPrice'),
    estimatedPoints: points,
    ...(isInvoiced({ orderStatus }) && {
      deliveryDate: day(dueIn),
      deliveredPoints: points,
      invoiceDownload: place % 4 !== 3,
    }),
    ...(orderStatus === 'Cancelled' && { cancellationReason: cancellationReason(market) }),
    ...(market === 'Poland' && place % 2 === 0 && { promotionalPoint: 150 }),
    ...(market === 'NewZealand' &&
      story.isPaidByCard && { cardType: 'visa', paymentTransactionCardLastFourDigits: '4242' }),
  };
}

/** What a store ordered before the sandbox started, oldest first. It is made when it is first asked for. */
function pastOrdersOf(world: World, store: Store): OrderRecord[] {
  let orders = world.pastOrders.get(store.storeId);
  if (!orders) {
    const products = productsOf(world, store).slice(0, articles.length);
    const length = lengthOfHistory(store.storeId);
    orders = Array.from({ length }, (_, place) => orderAt(place, world.market, store, products)).reverse();
    world.pastOrders.set(store.storeId, orders);
  }
  return orders;
}

/** All orders of a store, oldest first. */
export const historyOf = (world: World, store: Store) => [
  ...pastOrdersOf(world, store),
  ...ordersOf(world, store.storeId),
];
