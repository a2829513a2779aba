/*
 * Gives past and new orders one way to judge their status, describe their lines and add them up. A
 * `SoldLine` keeps the product beside the order line because `contentsOf` needs the product's
 * category and route, which it does not read from the line. The status tests are all made by
 * `hasStatus` and take an order record; the totals are worked out from the lines alone.
 */
import { routesOf } from '@sandbox/world/catalogue/marketTerms';
import { byLocale, inLanguages } from '@sandbox/world/languages';

import { ORDER_STATUS } from '@/config/codes/orderVocabulary';
import type { Market } from '@/config/markets';
import type { OrderLine, OrderRecord } from '@/features/orders/types';
import { ProductsType } from '@/pricing/basket/warehouses';
import type { Product } from '@/pricing/products/types';

// What past orders and those from the checkout have in common.

export interface SoldLine {
  /**
   * Read for category and route when totals are made; it does not go into the order record itself.
   */
  product: Product;
  item: OrderLine;
}

/**
 * Clears the noise of binary fractions: 0.1 + 0.2 becomes 0.3. Halves go up, also below zero, so
 * 0.125 gives 0.13 but -0.125 gives -0.12.
 */
export const inCents = (amount: number) => Math.round(amount * 100) / 100;

/**
 * Only the order's status is put in lower case, so a code has to be in lower case to match. An
 * order without a status matches only if one of the codes is undefined.
 */
const hasStatus =
  (...statuses: (string | undefined)[]) =>
  ({ orderStatus }: Pick<OrderRecord, 'orderStatus'>) =>
    statuses.includes(orderStatus?.toLowerCase());

export const isOpen = hasStatus(ORDER_STATUS.INPROGRESS, ORDER_STATUS.IN_TRANSIT);
export const isCancelled = hasStatus(ORDER_STATUS.CANCELLED);
/**
 * A return also passes `isInvoiced`, so the two tests do not exclude each other.
 */
export const isCreditNote = hasStatus(ORDER_STATUS.RETURN);

/** These make up the sales history. */
export const isInvoiced = hasStatus(
  ORDER_STATUS.DELIVERED,
  ORDER_STATUS.PARTIALLY_DELIVERED,
  ORDER_STATUS.PARTIALLYACCEPTED,
  ORDER_STATUS.RETURN,
);

/**
 * Parsed when the module loads, so a missing language would throw on import.
 */
const shopClosed = inLanguages(
  'The shop was closed on the day of delivery.|La tienda estaba cerrada el día de la entrega.|Sklep był zamknięty w dniu dostawy.|A loja estava fechada no dia da entrega.|Magazinul era închis în ziua livrării.|В день доставки магазин был закрыт.|ร้านปิดในวันจัดส่ง|Teslimat günü mağaza kapalıydı.|送货当天门店未营业。',
);

export const cancellationReason = (market: Market) => byLocale(market, shopClosed);

/** A line without its prices, of which all has arrived or is expected to. */
export const describedLine = (product: Product, quantity: number): OrderLine => ({
  id: product.id,
  name: product.displayName ?? undefined,
  size: product.displaySize ?? undefined,
  imageURL: product.details?.imageUrl ?? undefined,
  quantity,
  acceptedQuantity: quantity,
  quantityFulfilled: quantity,
  isPromotional: false,
});

/** What an order says of its lines. What is handed back counts for none of it. */
export function contentsOf(market: Market, lines: readonly SoldLine[]): Partial<OrderRecord> {
  // Returns and deposits are left out of counts, amounts, categories and route, yet `items` below
  // still lists them.
  const goods = lines.filter(({ item }) => !item.isReturn && !item.IsDeposit);
  // Without a type it adds up all goods; a line that lacks the field counts as zero.
  const sum = (field: 'acceptedQuantity' | 'finalPrice', type?: string) =>
    inCents(
      goods
        .filter(({ product }) => !type || product.categoryType === type)
        .reduce((total, { item }) => total + (item[field] ?? 0), 0),
    );
  // Quantities may be fractions, and rounding comes after adding: 2.4 and 6 make 8.4, shown as 8.
  const countOf = (type?: string) => Math.round(sum('acceptedQuantity', type));
  // The first of the goods speaks for the whole order, so its lines are expected to share a route.
  const route = routesOf(market).find(({ id }) => id === goods[0]?.product.routeTypeId);
  return {
    itemCount: countOf(),
    categoryType: [...new Set(goods.flatMap(({ product }) => product.categoryType ?? []))],
    routeTypeId: route?.id,
    routeTypeName: route && byLocale(market, route.name),
    snackTotalCount: countOf(ProductsType.SNACKS),
    snackTotalAmt: sum('finalPrice', ProductsType.SNACKS),
    bevTotalCount: countOf(ProductsType.BEVERAGES),
    bevTotalAmt: sum('finalPrice', ProductsType.BEVERAGES),
    items: lines.map(({ item }) => item),
  };
}
