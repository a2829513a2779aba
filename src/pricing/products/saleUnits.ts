import type { Product, ProductPrice, SaleUoms } from './types';

/** Base units (bottles) in the unit (a case) in which the product is sold, or taken back. */
export function GetConversionToBasePrice(price: ProductPrice | null | undefined, isReturn = false): number {
  const multiplier = (isReturn ? price?.returnUoms : price?.saleUoms)?.[0]?.conversionMultiplierToBase;
  return multiplier && multiplier > 0 ? multiplier : 1;
}

export function GetSaleUoms(product: Pick<Product, 'price'>, isReturn = false): SaleUoms | undefined {
  const unit = (isReturn ? product.price?.returnUoms : product.price?.saleUoms)?.[0];
  return unit && { saleUomsName: unit.name ?? null, saleUomsCode: unit.code ?? null };
}
