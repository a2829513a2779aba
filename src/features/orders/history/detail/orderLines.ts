/*
 * Turns a line of an order as it was sent into the flat record that the order's detail shows, with
 * its amounts as text. pricesOf settles the four prices as numbers, and GetOrderHistoryProduct
 * formats them and fills in the other fields. Final and net prices lose their sign on the way, so
 * whoever shows a return or a deposit has to add the minus again.
 */
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { marketOf, type SiteId } from '@/config/markets';
import { getSubTotalWithSugarLevy, isOrderDispatched } from '@/features/orders/history/orderAmounts';
import { getQuantity } from '@/features/orders/history/orderKinds';
import type { OrderLine } from '@/features/orders/types';
import { dividedBy, times } from '@/pricing/amounts';
import type { MoneyText } from '@/pricing/products/types';

/**
 * These are copied unchanged; the other fields are renamed, computed or given a default.
 */
type AsSent =
  | 'id'
  | 'quantityFulfilled'
  | 'saleUnit'
  | 'itemState'
  | 'isPromotional'
  | 'removeStatus'
  | 'additionalItemStatus'
  | 'IsNotDeliverableItem'
  | 'IsReplacementProduct';

/** A line of an order, ready to be shown. */
export interface OrderHistoryProduct extends Pick<OrderLine, AsSent> {
  displayName: string;
  displaySize: string | null | undefined;
  listPrice: string | null;
  basePrice: string | null;
  conversionMultiplierToBase: number | undefined;
  saleUomsName: string | undefined;
  imageUrl: string | undefined;
  quantity: number;
  acceptedQuantity: number;
  /** With its sign, unlike the other two. */
  rejectedQuantity: number;
  unitPrice: string;
  finalPrice: string;
  finalNetPrice: string;
  /**
   * Decided while the subtotal is still a number, because the formatted text for 0 can be truthy.
   */
  hasSubTotal: boolean;
  subTotal: string;
  isReturn: boolean;
  isDeposit: boolean;
  // Only on the copies in the sections of what did not arrive.
  isOutOfStock?: boolean;
  outOfStockQuantity?: number;
  rejected?: boolean;
}

const unsigned = (value: number | null | undefined) => Math.abs(value ?? 0);

/**
 * One object shared by all free lines, so it must only be read.
 */
const free = { unitPrice: 0, finalPrice: 0, finalNetPrice: 0, subTotal: 0 };

function pricesOf(
  line: OrderLine,
  orderStatus: string | undefined,
  orderType: string | undefined,
  siteId: SiteId,
  enableNetPrice: boolean,
) {
  // Only an explicit false makes a line cost something: one without the flag counts as free and
  // gets 0 for all four prices.
  if (line.isPromotional !== false) return free;
  const { isMexico, includeSugarLevy } = useFeatureFlags(siteId);
  const finalPrice = unsigned(line.finalPrice);
  const netPrice = unsigned(line.finalNetPrice);
  // Poland goes by the figure itself: a net price of 10 is shown, while 0 gives way to the final
  // price. Elsewhere the status of the order, the site and the switch for net prices decide.
  const showsNetPrice =
    marketOf(siteId) === 'Poland' ? netPrice > 0 : isOrderDispatched(orderStatus, siteId, enableNetPrice);
  const finalNetPrice = showsNetPrice ? netPrice : finalPrice;

  // The last argument is what lineFigures passes as isMexico. It can be fixed here because the
  // share is used for Mexico alone.
  const shownQuantity = getQuantity(line, orderStatus, orderType?.toUpperCase(), true);
  // With a net price of 12 and a shown quantity of 2, one unit costs 6. A quantity of 0 gives 0
  // instead of a division by zero.
  const shareOfOne = shownQuantity ? dividedBy(finalNetPrice, shownQuantity) : 0;
  return {
    unitPrice: unsigned(isMexico ? shareOfOne : line.unitPrice),
    finalPrice,
    finalNetPrice,
    subTotal: getSubTotalWithSugarLevy(includeSugarLevy, unsigned(line.subTotal), finalNetPrice),
  };
}

export function GetOrderHistoryProduct(
  line: OrderLine,
  languageCode: string,
  format: MoneyText,
  orderStatus: string | undefined,
  orderType: string | undefined,
  siteId: SiteId,
  enableNetPrice = false,
): OrderHistoryProduct {
  // The field comes in two spellings, and the first one wins: with 3 and 6 the multiplier is 3, so
  // a base price of 1.1 is listed as 3.3. preparedOrder writes the same value to both.
  const multiplier = line.converstionMultiplierToBase ?? line.conversionMultiplierToBase;
  const prices = pricesOf(line, orderStatus, orderType, siteId, enableNetPrice);
  // A base price that is missing or 0 leaves both listPrice and basePrice null, whereas the other
  // prices are formatted even when they are 0.
  return {
    id: line.id,
    displayName: line.name?.[languageCode]?.trim() ?? '',
    displaySize: line.size ? line.size[languageCode] : null,
    listPrice: line.basePrice ? format(times(line.basePrice, multiplier ?? 1)) : null,
    basePrice: line.basePrice ? format(line.basePrice) : null,
    conversionMultiplierToBase: multiplier,
    saleUomsName: line.unitType,
    imageUrl: line.imageURL,
    quantity: unsigned(line.quantity),
    quantityFulfilled: line.quantityFulfilled,
    acceptedQuantity: unsigned(line.acceptedQuantity),
    rejectedQuantity: line.rejectedQuantity ?? 0,
    saleUnit: line.saleUnit,
    unitPrice: format(prices.unitPrice),
    finalPrice: format(prices.finalPrice),
    finalNetPrice: format(prices.finalNetPrice),
    hasSubTotal: prices.subTotal > 0,
    subTotal: format(prices.subTotal),
    itemState: line.itemState,
    isPromotional: line.isPromotional,
    removeStatus: line.removeStatus,
    additionalItemStatus: line.additionalItemStatus,
    isReturn: line.isReturn ?? false,
    isDeposit: line.IsDeposit ?? false,
    IsNotDeliverableItem: line.IsNotDeliverableItem,
    IsReplacementProduct: line.IsReplacementProduct,
  };
}
