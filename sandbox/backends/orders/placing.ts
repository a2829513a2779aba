/*
 * Takes a basket of one or two orders and writes it into the world. orderDesk first lets reward
 * orders through to the next handler, then refuses what breaks a rule or the daily limit, and only
 * then calls take. For each order take builds a record, appends it to the store's orders, marks
 * the card authorisation as spent, raises the used credit and uses up rewards. These steps change
 * shared state with no way back, so the refusals have to come before them.
 */
import { forStore } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { depositsOf, productsOf } from '@sandbox/world/catalogue/products';
import { contentsOf, describedLine, inCents, isCancelled } from '@sandbox/world/orders/orderRecords';
import { ordersOf } from '@sandbox/world/orders/orders';
import { creditTargets } from '@sandbox/world/targets/targets';
import type { World } from '@sandbox/world/world';

import { excludeVAT } from '@/config/byMarket/marketRules';
import { PaymentType } from '@/config/byMarket/payments';
import { responseStatus } from '@/config/codes/responseStatus';
import { OrderType, RewardStatus } from '@/config/codes/rewardTypes';
import { CountrySiteId } from '@/config/markets';
import type { CreatedOrder, PlaceOrderLine, PlaceOrderRequest, Warehouse } from '@/features/orders/placing/types';
import type { OrderLine, OrderRecord } from '@/features/orders/types';
import type { Store } from '@/features/session/types';
import type { Product } from '@/pricing/products/types';

import { authorisationOf, brokenRule } from './orderRules';

const sum = <Entry>(list: readonly Entry[], amountOf: (entry: Entry) => number) =>
  list.reduce((total, entry) => total + amountOf(entry), 0);

/**
 * Unit prices are positive even for a return, while the line's sums keep their sign. With quantity
 * 4, subTotal 10, tax 2 and finalPrice 12, basePrice is 2.5 and unitPrice is 2.5 in a net market
 * or 3 elsewhere. The division relies on brokenRule having refused a quantity of 0.
 */
function lineOf(line: PlaceOrderLine, product: Product, isNet: boolean): OrderLine {
  const { quantity, finalPrice = 0, subTotal = 0, tax = 0 } = line;
  return {
    ...describedLine(product, quantity),
    saleUnit: line.saleUoms?.saleUomsName ?? undefined,
    conversionMultiplierToBase: line.conversionMulitplierToBase,
    basePrice: inCents(Math.abs(subTotal) / quantity),
    unitPrice: inCents(Math.abs(isNet ? subTotal : finalPrice) / quantity),
    subTotal: inCents(subTotal),
    finalPrice: inCents(finalPrice),
    finalNetPrice: inCents(finalPrice - tax),
    isPromotional: line.isPromotional ?? false,
    isReturn: line.isReturnItem,
    IsDeposit: product.productType === 'Deposit',
    depositTypeAFH: line.depositTypeAFH,
  };
}

function recordOf(order: PlaceOrderRequest, world: World, store: Store): OrderRecord {
  const products = new Map<unknown, Product>(
    [...productsOf(world, store), ...depositsOf(world.market)].map(product => [product.id, product]),
  );
  const isNet = excludeVAT(CountrySiteId[world.market]);
  const lines = order.cartItems.flatMap(line => {
    const product = products.get(line.id);
    return product ? [{ product, item: lineOf(line, product, isNet) }] : [];
  });
  // Numbers follow the count of orders held for all stores: with three in the world the next id is
  // 4500004. take stores a record before it builds the next one, so the second order of a basket
  // counts the first and gets another id.
  const id = String(4_500_001 + sum([...world.orders.values()], ({ length }) => length));
  return {
    id,
    orderNumber: id,
    sourceOrderId: id,
    orderDate: order.orderDate,
    estimatedDeliveryDate: order.estimatedDeliveryDate,
    orderStatus: 'In Progress',
    orderType: order.orderType,
    ...contentsOf(world.market, lines),
    subtotal: order.subtotal,
    totalPrice: order.totalPrice,
    totalNetPrice: inCents(order.totalPrice - order.totalTax),
    estimatedPoints: order.estimatedPoints ?? 0,
    promotionalPoint: sum(order.productsWithPromoPoints ?? [], ({ points }) => points),
    cardType: order.cardType,
    paymentTransactionCardLastFourDigits: order.paymentTransactionCardLastFourDigits,
  };
}

function spendRewards({ rewardItems = [] }: PlaceOrderRequest, world: World, { storeId }: Store): void {
  for (const { itemId, orderNumber } of rewardItems) {
    const redeemed = world.rewardOrders.get(storeId)?.find(order => order.orderNumber === orderNumber);
    const reward = redeemed?.items.find(({ id }) => String(id) === itemId);
    // A reward that the store does not have is passed over, and the order is still taken.
    if (reward) reward.rewardStatus = RewardStatus.Used;
  }
}

/** The first order says how both are paid. Poland names cash alone, and sends an empty type for credit. */
function take(orders: readonly PlaceOrderRequest[], world: World, store: Store) {
  const { paymentType, paymentTransactionId } = orders[0] ?? {};
  // A transaction id means the card has paid, so credit is left alone whatever paymentType says.
  const isOnCredit = !paymentTransactionId && (paymentType === PaymentType.CREDIT || paymentType === '');
  const credit = world.credits.get(store.storeId);
  const created: Record<Warehouse, CreatedOrder[]> = { Internal: [], External: [] };

  for (const order of orders) {
    const record = recordOf(order, world, store);
    world.orders.set(store.storeId, [...ordersOf(world, store.storeId), record]);
    const authorisation = authorisationOf(order, world);
    // Links the authorisation to this order, and brokenByCard refuses one that already has an
    // orderId. A payment can therefore not be used for a later submission.
    if (authorisation) authorisation.orderId = String(record.id);
    if (isOnCredit && credit) credit.used = inCents(credit.used + order.totalPrice);
    spendRewards(order, world, store);
    created[order.splitType].push({ orderId: record.id, estimatedPoints: record.estimatedPoints });
  }
  // Runs once, after the whole basket is stored, and not for each order.
  creditTargets(world, store);
  return created;
}

function isOverLimit(orders: readonly PlaceOrderRequest[], world: World, { storeId }: Store): boolean {
  // Only stored orders with the same orderDate as the basket's first order count, and cancelled
  // ones give their amount back to the day.
  const today = ordersOf(world, storeId).filter(
    order => order.orderDate === orders[0]?.orderDate && !isCancelled(order),
  );
  // Reaching the limit exactly is allowed: with a limit of 500 and 300 already ordered, a basket
  // of 200 passes and one of 201 does not. Without a dailyLimit there is no bound.
  const total = sum([...today, ...orders], ({ totalPrice }) => Number(totalPrice ?? 0));
  return total > (world.ordering.dailyLimit ?? Number.POSITIVE_INFINITY);
}

/** Takes a basket's orders at this path. Orders of rewards go on to who answers there next. */
export const orderDesk = (path: string) =>
  backend().post(path, forStore, async (context, next) => {
    const { world } = context.get('site');
    const store = context.get('store');
    const body = await context.req.json<PlaceOrderRequest[]>();
    // A body that is no list becomes an empty one, which brokenRule turns into a 400 instead of an
    // exception here.
    const orders = Array.isArray(body) ? body : [];
    if (String(orders[0]?.orderType) === OrderType.REWARDS) return next();

    const msg = brokenRule(orders, world, store);
    if (msg) return context.json({ msg }, 400);
    if (isOverLimit(orders, world, store)) {
      const errorCode = responseStatus.MAXIMUM_ORDER_LIMIT_EXCEED;
      return context.json({ errorCode, internalMaximumOrderLimitPerDay: world.ordering.dailyLimit }, 422);
    }
    // Simulates a basket of which just the first order arrives. Both orders have passed the checks
    // by now, but the second is dropped and is missing from the answer. The flag is cleared at
    // once, so it affects one submission, and a basket of a single order leaves it set for later.
    const losesPart = orders.length > 1 && world.ordering.losesNextSecondPart;
    if (losesPart) world.ordering.losesNextSecondPart = false;
    return context.json(take(losesPart ? orders.slice(0, 1) : orders, world, store));
  });
