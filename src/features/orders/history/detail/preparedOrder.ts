import { GetSortedProductsWithFreeProducts } from '@/features/catalogue/lists/sorting';
import type { OrderLine, OrderRecord } from '@/features/orders/types';
import { GetConversionToBasePrice } from '@/pricing/products/saleUnits';
import type { OrderProduct, Product } from '@/pricing/products/types';

function withUnitsOf(product: Product | OrderProduct | undefined, line: OrderLine): OrderLine {
  if (!product) return line;
  // A product that arrives priced may lack the record of its price.
  const perCase =
    (!line.isReturn && product.conversionMultiplierToBase) || GetConversionToBasePrice(product.price, line.isReturn);
  const multiplier = perCase > 1 && !line.isPromotional ? perCase : undefined;
  return { ...line, conversionMultiplierToBase: multiplier, converstionMultiplierToBase: multiplier };
}

/** A copy of the order for its detail: free goods first, and with the case sizes of today's catalogue. */
export function preparedOrder(order: OrderRecord, catalogue: readonly (Product | OrderProduct)[] = []): OrderRecord {
  const products = new Map(catalogue.map(product => [product.id, product]));
  const lines = order.items?.map(line => withUnitsOf(products.get(line.id), line));
  return { ...order, items: GetSortedProductsWithFreeProducts(lines) };
}
