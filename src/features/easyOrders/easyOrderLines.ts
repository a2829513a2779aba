import type { OrderLine, OrderRecord } from '@/features/orders/types';
import { GetSortedProductsWithOutStock } from '@/pricing/products/stockOrder';
import type { Id, OrderProduct } from '@/pricing/products/types';

export interface EasyOrderLine {
  id: Id;
  product: OrderProduct;
  outStock?: boolean | null;
  /** Of the past order; it may be a fraction. */
  quantity: number;
  derivedNetPrice: number;
}

/** Gifts come by themselves, and what the store handed back was not bought. */
const isBought = ({ isPromotional, isReturn, IsDeposit }: OrderLine) => !isPromotional && !isReturn && !IsDeposit;

/** What was bought and is still in the catalogue, at today's prices; nothing when all of it is sold out. */
export function easyOrderLines(
  order: Pick<OrderRecord, 'items'> | undefined,
  catalogue: readonly OrderProduct[],
  usesAcceptedQuantity: boolean,
): EasyOrderLine[] {
  const bought = new Map<string, OrderLine>();
  for (const line of order?.items ?? []) {
    if (isBought(line) && !bought.has(String(line.id))) bought.set(String(line.id), line);
  }
  const lines = catalogue.flatMap(product => {
    const line = bought.get(String(product.id));
    if (!line) return [];
    const quantity = Number(usesAcceptedQuantity ? line.acceptedQuantity : line.quantity) || 0;
    const { id, outStock, netPriceValue } = product;
    return { id, product, outStock, quantity, derivedNetPrice: netPriceValue * quantity };
  });
  return GetSortedProductsWithOutStock(lines, true);
}

/** What of them goes into the basket: whole units of what is in stock and has a price. */
export const orderableLines = (lines: readonly EasyOrderLine[], roundsUp: boolean): EasyOrderLine[] =>
  lines
    .filter(({ outStock, derivedNetPrice }) => !outStock && derivedNetPrice > 0)
    .map(line => ({ ...line, quantity: (roundsUp ? Math.ceil : Math.floor)(line.quantity) }))
    .filter(({ quantity }) => quantity > 0);
