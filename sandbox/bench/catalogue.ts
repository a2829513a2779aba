/*
 * Lists the products of the range with their price and stock, and takes the changes made to them
 * on the bench. Each product starts from the range's own values, and its entry in
 * catalogue.changes is spread over them last, so a changed price or stock state wins.
 */
import { changeProduct, type ProductChange } from '@sandbox/world/catalogue/catalogue';
import { inMoney } from '@sandbox/world/catalogue/marketTerms';
import { fullName } from '@sandbox/world/catalogue/offers';
import { articles, soldOut } from '@sandbox/world/catalogue/range';
import type { World } from '@sandbox/world/world';

/** The products of the usual range, with what can be changed about them. */
export const catalogueOf = ({ market, catalogue }: World) => ({
  isLarge: catalogue.isLarge,
  products: articles.map(({ id, key, euros }) => ({
    id,
    name: fullName(key)(text => text.en, 'en'),
    basePrice: inMoney(market, euros),
    outStock: soldOut.has(key),
    ...catalogue.changes.get(id),
  })),
});

export interface CatalogueSwitches {
  isLarge?: boolean;
  product?: ProductChange & { id: string };
}

export function switchCatalogue({ catalogue }: World, { isLarge, product }: CatalogueSwitches): void {
  // A body with only a product leaves isLarge alone: ?? passes over undefined but lets false
  // through.
  catalogue.isLarge = isLarge ?? catalogue.isLarge;
  if (product) changeProduct(catalogue, product.id, product);
}
