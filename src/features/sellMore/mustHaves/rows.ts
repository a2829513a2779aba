/*
 * Turns a must-have target and the catalogue into rows, and decides what a row shows. A challenge
 * yields product rows or group rows, never both; a group carries product rows of its own. The
 * marks set here as `orderPurchased` are what `partsOf` later weighs against the row's place and
 * the store's permission.
 */
import { permissions } from '@/config/constants/stores';
import type { BoughtProduct, MustHaveTarget } from '@/features/activities/types';
import type { OrderProduct } from '@/pricing/products/types';
import type { ValueOf } from '@/utils/values';

/** Where a row stands: among a challenge's products, among its groups, or inside a group. */
export const Types = { SKU_LIST: 0, GROUP_LIST: 1, GROUP_SKU_LIST: 2 } as const;

export type RowType = ValueOf<typeof Types>;

export type ProductRow = OrderProduct & { orderPurchased: boolean };

interface GroupRow {
  /** Its position. */
  id: number;
  imageUrl: string;
  displayName: string;
  /** One of its products is enough. */
  orderPurchased: boolean;
  /**
   * `isGroup` knows a group by this key, so a product row must not have one.
   */
  list: ProductRow[];
}

export type ChallengeRow = ProductRow | GroupRow;

export const isGroup = (row: ChallengeRow): row is GroupRow => 'list' in row;

/** Those of the challenge's products that the store can get, in the catalogue's order. */
function productRows(listed: readonly BoughtProduct[] | undefined, catalogue: readonly OrderProduct[]): ProductRow[] {
  // An entry's first key is an external id and its value the mark; further keys are ignored. [{ C:
  // false }, { A: false }, { C: true }] gives C true and A false, since a later entry overwrites
  // an earlier one. Empty entries are skipped, and a missing list leaves no marks.
  const marks = new Map(listed?.flatMap(entry => Object.entries(entry ?? {}).slice(0, 1)));
  return catalogue
    .filter(({ externalId }) => marks.has(String(externalId)))
    .map(product => ({ ...product, orderPurchased: !!marks.get(String(product.externalId)) }));
}

export function challengeRows(target: MustHaveTarget, catalogue: readonly OrderProduct[]): ChallengeRow[] {
  // Products go first when both flags are set; with neither there are no rows.
  if (target.targetProductFlag) return productRows(target.productList, catalogue);
  if (!target.targetProductGroupFlag) return [];
  // No group is left out, even without products, so the ids run from 0 without gaps and can serve
  // as indexes.
  return (target.productGroupList ?? []).map(({ productGroupName, productGroupImage, productList }, id) => {
    const list = productRows(productList, catalogue);
    // Only products found in the catalogue count. A group with none of them is not purchased,
    // whatever its list says.
    const orderPurchased = list.some(product => product.orderPurchased);
    return { id, imageUrl: productGroupImage ?? '', displayName: productGroupName ?? '', orderPurchased, list };
  });
}

/** What a row shows to a store of that permission. */
export function partsOf(
  type: RowType,
  permission: string | null | undefined,
  { orderPurchased, outStock }: { orderPurchased: boolean; outStock?: boolean | null },
) {
  // Any other permission, or none, makes both of these false.
  const onlyCollects = permission?.toUpperCase() === permissions.CE;
  const canOrder = permission?.toUpperCase() === permissions.CEDO;
  const isInGroup = type === Types.GROUP_SKU_LIST;
  const isOpenGroup = type === Types.GROUP_LIST && !orderPurchased;
  const isOpenProduct = type === Types.SKU_LIST && !orderPurchased;
  // For a CEDO store an unordered group shows the caption and `orderNow`, and an ordered one just
  // the tick. Inside a group the mark is not looked at: prices show unless the store is CE, and
  // there is never a tick.
  return {
    prices: isInGroup ? !onlyCollects : isOpenProduct && canOrder,
    addToBasket: canOrder && !outStock && (isInGroup || isOpenProduct),
    tick: !isInGroup && (orderPurchased || onlyCollects),
    caption: isOpenGroup || (isOpenProduct && onlyCollects),
    orderNow: isOpenGroup && canOrder,
  };
}
