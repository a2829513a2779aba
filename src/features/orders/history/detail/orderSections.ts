/*
 * Sorts the lines of an order into the sections of its detail, such as delivered, added or
 * rejected. GetOrderHistoryProduct first makes each line ready, then a placing, chosen by market
 * and by a switch, names the sections it belongs in, and sectionsOf gathers the lines under their
 * section. A line can be listed several times, and the copies for missing or rejected goods carry
 * marks of their own.
 */
import { ORDER_STATUS, Order_Sections } from '@/config/codes/orderVocabulary';
import { marketOf, type SiteId } from '@/config/markets';
import type { OrderLine } from '@/features/orders/types';
import type { MoneyText } from '@/pricing/products/types';
import type { ValueOf } from '@/utils/values';

import { GetOrderHistoryProduct, type OrderHistoryProduct } from './orderLines';

type SectionId = ValueOf<typeof Order_Sections>;

export interface OrderSection {
  id: SectionId;
  data: OrderHistoryProduct[];
}

const { DELIVERED, ADDED, REJECTED, OUTOFSTOCK, RETURN, REMOVED } = Order_Sections;

/** The sections that a line is listed in, each with what it shows there. */
type Placing = (product: OrderHistoryProduct) => [SectionId, OrderHistoryProduct][];

/**
 * Removal is looked at first, so a removed line that is also a replacement is listed as removed.
 */
const byChange: Placing = product => {
  if (product.removeStatus || product.IsNotDeliverableItem) return [[REMOVED, product]];
  return [[product.additionalItemStatus || product.IsReplacementProduct ? ADDED : DELIVERED, product]];
};

/**
 * The whole quantity counts as missing: a removed line of 4 gets an outOfStockQuantity of 4.
 */
const removedAsOutOfStock: Placing = product =>
  product.removeStatus
    ? [[OUTOFSTOCK, { ...product, isOutOfStock: true, outOfStockQuantity: product.quantity }]]
    : [[DELIVERED, product]];

const returnsApart: Placing = product => [[product.isReturn ? RETURN : DELIVERED, product]];

/**
 * Compared with a status in lower case, so these codes have to be in lower case too.
 */
const accepted: readonly (string | undefined)[] = [ORDER_STATUS.PARTIALLYACCEPTED, ORDER_STATUS.DELIVERED];

/** Once the store has taken the goods, a line is listed for what arrived, what was missing and what was turned away. */
const byQuantities =
  (orderStatus: string | undefined): Placing =>
  product => {
    // Comes before the quantities are looked at, so an added line is listed once, whatever was
    // accepted or rejected of it.
    if (product.additionalItemStatus) return [[ADDED, product]];
    if (product.isPromotional || !accepted.includes(orderStatus?.toLowerCase())) return [[DELIVERED, product]];

    const { quantity, acceptedQuantity, rejectedQuantity } = product;
    // Of 10 ordered with 6 accepted and 2 rejected, 10 - (6 + 2) = 2 are missing, and the line
    // appears in three sections. With nothing accepted or rejected, all 10 are missing.
    const outOfStockQuantity = quantity - (acceptedQuantity + rejectedQuantity);
    // Stays empty when all three quantities are 0, and the line is then listed nowhere.
    const places: ReturnType<Placing> = [];
    if (acceptedQuantity > 0 && outOfStockQuantity !== quantity && rejectedQuantity !== quantity) {
      places.push([DELIVERED, product]);
    }
    if (outOfStockQuantity > 0) places.push([OUTOFSTOCK, { ...product, isOutOfStock: true, outOfStockQuantity }]);
    if (rejectedQuantity > 0) places.push([REJECTED, { ...product, rejected: true }]);
    return places;
  };

/**
 * The ids fix which sections there are and their order. A place under any other id is dropped, so
 * they must cover whatever the placing can return.
 */
function sectionsOf(ids: readonly SectionId[], products: readonly OrderHistoryProduct[], placing: Placing) {
  const places = products.flatMap(placing);
  return ids.map(
    (id): OrderSection => ({ id, data: places.filter(([at]) => at === id).map(([, product]) => product) }),
  );
}

/**
 * Both filters keep the given order, so lines move only across the two groups.
 */
const promotionalFirst = (products: readonly OrderHistoryProduct[]) => [
  ...products.filter(({ isPromotional }) => isPromotional),
  ...products.filter(({ isPromotional }) => !isPromotional),
];

/** The lines of an order in all sections of the market, empty ones included. */
export function GetFormattedOrderHistoryProducts(
  lines: readonly OrderLine[] | null | undefined,
  languageCode: string,
  orderStatus: string | undefined,
  orderType: string | undefined,
  format: MoneyText,
  siteId: SiteId,
  enableNetPrice = false,
  enableOutOfStockAndRejected = false,
): OrderSection[] {
  const products = (lines ?? []).map(line =>
    GetOrderHistoryProduct(line, languageCode, format, orderStatus, orderType, siteId, enableNetPrice),
  );
  const market = marketOf(siteId);
  if (market === 'Mexico' || market === 'Poland') return sectionsOf([DELIVERED, ADDED, REMOVED], products, byChange);

  const usual = enableOutOfStockAndRejected ? byQuantities(orderStatus) : returnsApart;
  // New Zealand has its own placing, whatever the switch for missing and rejected goods says.
  const placing = market === 'NewZealand' ? removedAsOutOfStock : usual;
  return sectionsOf([DELIVERED, ADDED, REJECTED, OUTOFSTOCK, RETURN], products, placing).map(section =>
    section.id === DELIVERED ? { ...section, data: promotionalFirst(section.data) } : section,
  );
}
