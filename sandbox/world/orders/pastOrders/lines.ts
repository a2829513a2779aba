/*
 * Makes the lines of past orders, plain ones and odd ones. `lineOf` prices a product by the case
 * and takes the quantity charged apart from the quantity ordered; the entries of `oddLines` call
 * it with unusual numbers and then lay marks over the result with `marked`. The outcome is a
 * `SoldLine`, so returns and deposits can be told from goods when the order is added up.
 */
import { inMoney, marketTerms } from '@sandbox/world/catalogue/marketTerms';
import { depositsOf } from '@sandbox/world/catalogue/products';
import { picture } from '@sandbox/world/content/picture';
import { byLocale, inLanguages } from '@sandbox/world/languages';
import { describedLine, inCents, type SoldLine } from '@sandbox/world/orders/orderRecords';

import type { Market } from '@/config/markets';
import type { OrderLine } from '@/features/orders/types';
import type { Product } from '@/pricing/products/types';

import type { Oddity } from './stories';

export interface Pricing {
  market: Market;
  /** The unit price is named without tax where the line's price is shown so. */
  isNet: boolean;
}

const names = {
  lastSummer: inLanguages(
    'Summer edition|Edición de verano|Edycja letnia|Edição de verão|Ediție de vară|Летняя серия|รุ่นฤดูร้อน|Yaz serisi|夏季限定',
  ),
  crate: inLanguages(
    'Returnable crate|Caja retornable|Skrzynka zwrotna|Caixa retornável|Ladă returnabilă|Возвратный ящик|ลังคืนได้|Depozitolu kasa|可回收箱',
  ),
};

/** Paid for is what was accepted; a negative `charged` is a credit. */
export function lineOf({ market, isNet }: Pricing, product: Product, quantity: number, charged = quantity): SoldLine {
  // A product without a sale unit is sold singly.
  const perCase = product.price?.saleUoms?.[0]?.conversionMultiplierToBase ?? 1;
  // A base price of 0.85 with 12 to the case gives 10.20; a missing price counts as 0.
  const net = inCents(Number(product.price?.basePrice ?? 0) * perCase);
  // Rounded per case before it is multiplied, so the line total is a multiple of the price shown:
  // at 10% tax 10.20 becomes 11.22, and six cases cost 67.32.
  const gross = inCents(net * (1 + marketTerms(market).tax / 100));
  // Both spellings occur in the orders, so readers must cope with either. Odd ids get the first;
  // even ones, and those that are not numbers, the second.
  const spelling = Number(product.id) % 2 ? 'converstionMultiplierToBase' : 'conversionMultiplierToBase';
  // `isNet` changes only the unit price. `subTotal` and `finalNetPrice` are without tax and
  // `finalPrice` is with it in either case.
  const item: OrderLine = {
    ...describedLine(product, quantity),
    [spelling]: perCase > 1 ? perCase : undefined,
    basePrice: net,
    unitPrice: isNet ? net : gross,
    subTotal: inCents(net * charged),
    finalNetPrice: inCents(net * charged),
    finalPrice: inCents(gross * charged),
  };
  return { product, item };
}

/**
 * Marks come last and so replace what `lineOf` set; the line is copied, not changed.
 */
const marked = ({ product, item }: SoldLine, marks: Partial<OrderLine>) => ({ product, item: { ...item, ...marks } });

/**
 * Needed where less came than was ordered, since `describedLine` takes all of it as accepted.
 */
const arrived = (quantity: number) => ({ acceptedQuantity: quantity, quantityFulfilled: quantity });

/** Each is made of a product that the order does not hold otherwise. */
export const oddLines: Record<Oddity, (pricing: Pricing, product: Product) => SoldLine> = {
  // Two units arrive and none is charged, so they raise the order's count but not its amount.
  freeGoods: (pricing, product) => marked(lineOf(pricing, product, 2, 0), { isPromotional: true }),
  return: (pricing, product) => marked(lineOf(pricing, product, 1, -1), { isReturn: true }),
  // Ten ordered, six accepted and paid for, two rejected; the other two appear only in the
  // quantity.
  partlyRefused: (pricing, product) => marked(lineOf(pricing, product, 10, 6), { ...arrived(6), rejectedQuantity: 2 }),
  added: (pricing, product) => marked(lineOf(pricing, product, 3), { additionalItemStatus: true }),
  // The quantity stays at 4, while nothing arrives or is charged.
  removed: (pricing, product) => marked(lineOf(pricing, product, 4, 0), { ...arrived(0), removeStatus: true }),
  replacement: (pricing, product) =>
    marked(lineOf(pricing, product, 4), { additionalItemStatus: true, IsReplacementProduct: true }),
  fraction: (pricing, product) => lineOf(pricing, product, 2.4),
  // Takes over the product's price, category and route, so the line still counts among the goods.
  noLongerSold: (pricing, product) =>
    lineOf(pricing, { ...product, id: '999', displayName: byLocale(pricing.market, names.lastSummer) }, 6),
  // Ignores the product it is offered and credits one crate of the market, the first that
  // `depositsOf` lists.
  deposit(pricing) {
    const { market } = pricing;
    // Where no racks are lent, crates are still taken back.
    const crate = depositsOf(market)[0] ?? {
      id: '9001',
      displayName: byLocale(market, names.crate),
      details: { imageUrl: picture('deposit-crate') },
      price: { basePrice: inMoney(market, 2.5) },
    };
    return marked(lineOf(pricing, crate, 1, -1), { IsDeposit: true });
  },
};
