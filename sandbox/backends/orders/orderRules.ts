/*
 * Checks submitted orders against the catalogue, their own sums and the card payment, and tells in
 * words which rule is broken first. brokenRule is the way in: it tests the store and the number of
 * orders, then takes each order through its lines, its totals and its card. The checks of lines
 * and totals return undefined when their rules are kept, which lets ?? go on to the next one.
 * Nothing is changed here, so a refused submission leaves the world as it was.
 */
import { depositsOf, productsOf } from '@sandbox/world/catalogue/products';
import type { World } from '@sandbox/world/world';

import type { PlaceOrderLine, PlaceOrderRequest } from '@/features/orders/placing/types';
import type { Store } from '@/features/session/types';

// The order service does its own sums: with the app's, it could never disagree with the app.

const moneyFields = ['finalPrice', 'subTotal', 'tax', 'discountedPrice', 'depositPrice'] as const;

/**
 * Sums of floating-point numbers are seldom exact, as 0.1 + 0.2 is not quite 0.3, so amounts are
 * compared with this margin.
 */
const slack = 1.5e-6;

/** The external warehouse adds eco and sugar taxes, for which a request has no field. */
const agrees = (sent: number, due: number, isExternal: boolean, by = slack) =>
  isExternal ? sent >= due - by : Math.abs(sent - due) <= by;

function brokenByProduct(line: PlaceOrderLine, isExternal: boolean): string | undefined {
  if (line.isPromotional) return moneyFields.some(field => line[field]) ? 'a gift carries no money' : undefined;
  const { finalPrice = 0, subTotal = 0, tax = 0, discountedPrice = 0, depositPrice = 0, sugarLevy = 0 } = line;
  const sign = line.isReturnItem ? -1 : 1;
  if (sign * finalPrice <= 0) return line.isReturnItem ? 'a return is negative' : 'a sold product has a price';
  if (sugarLevy < 0) return 'the sugar levy is sent positive';
  // A return sends its money fields negative and the sign turns them positive, but the levy is
  // sent positive either way and is added after the sign. A return with subTotal -10, tax -2 and
  // sugarLevy 0.5 is due 12.5, so its finalPrice must be -12.5.
  const due = sign * (subTotal + tax - discountedPrice + depositPrice) + sugarLevy;
  return agrees(sign * finalPrice, due, isExternal) ? undefined : `finalPrice must be ${sign * due}`;
}

function brokenByLines({ cartItems, splitType }: PlaceOrderRequest, world: World, store: Store) {
  const products = new Set<unknown>(productsOf(world, store).map(({ id }) => id));
  const racks = new Map<unknown, number>(depositsOf(world.market).map(({ id, price }) => [id, price?.basePrice ?? 0]));

  function brokenBy(line: PlaceOrderLine) {
    if (!Number.isInteger(line.quantity) || line.quantity <= 0) return 'a quantity is whole and above 0';
    if (products.has(line.id)) return brokenByProduct(line, splitType === 'External');
    const price = racks.get(line.id);
    if (price === undefined) return "it is not in the store's catalogue";
    // Racks lower the total: two with a basePrice of 3 need a finalPrice of -6. A line with a type
    // skips this comparison, and brokenByTotals leaves it out of the sums.
    const due = -price * line.quantity;
    return line.type || agrees(line.finalPrice ?? 0, due, false) ? undefined : `a rack's finalPrice must be ${due}`;
  }

  const line = cartItems.find(brokenBy);
  return line && `Line ${line.id}: ${brokenBy(line)}.`;
}

function brokenByTotals(order: PlaceOrderRequest, { featureFlags }: World) {
  const charged = order.cartItems.filter(({ type }) => !type);
  const isExternal = order.splitType === 'External';
  const totals = [
    ['subtotal', 'subTotal', 2, false],
    ['productDiscounts', 'discountedPrice', undefined, false],
    ['totalTax', 'tax', undefined, isExternal],
    ['totalPrice', 'finalPrice', Number(featureFlags['Order.TotalPriceDecimalPlaces']), isExternal],
  ] as const;
  for (const [total, field, places, mayBeHigher] of totals) {
    const sent = order[total];
    const sum = charged.reduce((all, line) => all + (line[field] ?? 0), 0);
    const isRounded = typeof sent === 'number' && (places === undefined || Number(sent.toFixed(places)) === sent);
    // Rounding to 2 places can move a sum by up to 0.005, so 10.13 is accepted for lines that add
    // up to 10.126. Where no places are given, just the slack is allowed.
    const rounding = places === undefined ? 0 : 0.5 / 10 ** places;
    if (!isRounded || !agrees(sent, sum, mayBeHigher, rounding + slack)) {
      return `${total} must be the sum of the lines' ${field}, ${sum}${rounding ? `, to ${places} places` : ''}.`;
    }
  }
  return undefined;
}

export const authorisationOf = ({ paymentTransactionId }: PlaceOrderRequest, { payments }: World) =>
  payments.authorisations.find(({ paymentId }) => paymentId === paymentTransactionId);

function brokenByCard(order: PlaceOrderRequest, world: World, { storeId }: Store) {
  if (!order.paymentMethodCode && !order.paymentTransactionId) return undefined;
  const held = authorisationOf(order, world);
  // With no matching authorisation held is undefined and is refused here as well, so the lines
  // below can read its fields.
  if (held?.storeId !== storeId) return 'The card payment is no authorisation of this store.';
  if (held.amount !== order.paymentTransactionAmount || held.amount !== order.totalPrice)
    return `The authorised amount is ${held.amount}.`;
  return held.orderId && `The authorisation has paid for order ${held.orderId}.`;
}

/** The first rule that keeps these orders from being taken, in words. */
export function brokenRule(orders: readonly PlaceOrderRequest[], world: World, store: Store): string | undefined {
  if (store.salesBlockStatus) return 'The store has a sales block.';
  if (orders.length < 1 || orders.length > 2) return 'A submission holds one or two orders.';
  for (const order of orders) {
    if (order.soldToCustomerId !== store.storeId) return 'The order is sold to another store.';
    // This has to precede the checks below, which call find and filter on cartItems and would
    // throw without a list.
    if (!Array.isArray(order.cartItems)) return 'An order has cartItems.';
    const broken =
      brokenByLines(order, world, store) ?? brokenByTotals(order, world) ?? brokenByCard(order, world, store);
    if (broken) return broken;
  }
  return undefined;
}
