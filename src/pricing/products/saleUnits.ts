import type { OrderProduct, Product, ProductPrice, SaleUoms } from './types';

/** Base units (bottles) in the unit (a case) in which the product is sold, or taken back. */
export function GetConversionToBasePrice(price: ProductPrice | null | undefined, isReturn = false): number {
  const multiplier = (isReturn ? price?.returnUoms : price?.saleUoms)?.[0]?.conversionMultiplierToBase;
  return multiplier && multiplier > 0 ? multiplier : 1;
}

/** A product that arrives priced may name its unit beside its price. */
export function GetSaleUoms(
  product: Pick<Product, 'price'> & Partial<Pick<OrderProduct, keyof SaleUoms>>,
  isReturn = false,
): SaleUoms | undefined {
  const { price, saleUomsName, saleUomsCode } = product;
  const unit = (isReturn ? price?.returnUoms : price?.saleUoms)?.[0];
  if (unit) return { saleUomsName: unit.name ?? null, saleUomsCode: unit.code ?? null };
  return saleUomsName && saleUomsCode ? { saleUomsName, saleUomsCode } : undefined;
}
