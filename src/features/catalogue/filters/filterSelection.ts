import type { ProductFilterGroup, ProductFilterItem } from '@/filters/filterTypes';
import type { ProductFacts } from '@/pricing/products/types';

import { filterKinds } from './filterGroups';

// Filter lists stand in the state, so every change gives new groups and items.

type Groups = readonly ProductFilterGroup[];

const withItems = (
  groups: Groups,
  change: (item: ProductFilterItem, filterTypeId: number) => Partial<ProductFilterItem>,
): ProductFilterGroup[] =>
  groups.map(group => ({
    ...group,
    items: group.items.map(item => ({ ...item, ...change(item, group.filterTypeId) })),
  }));

const findItem = (groups: Groups, filterTypeId: number, id: string) =>
  groups.find(group => group.filterTypeId === filterTypeId)?.items.find(item => item.id === id);

/** Ticks the item, or takes its tick away. */
const getChangedProductFilters = (filterTypeId: number, ticked: Pick<ProductFilterItem, 'id'>, groups: Groups) =>
  withItems(groups, ({ id, isSelected }, type) =>
    type === filterTypeId && id === ticked.id ? { isSelected: !isSelected } : {},
  );

export const revertCheckedFilters = (
  groups: ProductFilterGroup[],
  changes: readonly { filterById: number; item: Pick<ProductFilterItem, 'id'> }[],
) => changes.reduce((reverted, { filterById, item }) => getChangedProductFilters(filterById, item, reverted), groups);

export const clearSelectedFilters = (groups: Groups | undefined) =>
  withItems(groups ?? [], () => ({ isSelected: false }));

/** The edited groups, in which only those items can be ticked that the remaining products still offer. */
export const setSubCategoryFilterSelectedValue = (fresh: Groups, edited: Groups, disableOutOfStock = false) =>
  withItems(edited, ({ id }, type) => {
    const offered = findItem(fresh, type, id);
    return { isInteractionEnable: !!offered && (offered.hasProductsInStock || !disableOutOfStock) };
  });

export const getAppliedFilters = (groups: Groups | undefined) =>
  (groups ?? []).flatMap(({ items }) => items.filter(({ isSelected }) => isSelected));

export const getAppliedFiltersCount = (groups: Groups | undefined) => getAppliedFilters(groups).length;

/** Whether an item of the reference is ticked otherwise in the candidate, or missing there. */
export const CheckFilterChanges = (reference: Groups, candidate: Groups) =>
  reference.some(({ filterTypeId, items }) =>
    items.some(({ id, isSelected }) => findItem(candidate, filterTypeId, id)?.isSelected !== isSelected),
  );

/** The products of each ticked item, one item after the other. */
function matching<Product extends ProductFacts>(products: readonly Product[], group: ProductFilterGroup): Product[] {
  const kind = filterKinds.find(({ Id }) => Id === group.filterTypeId);
  return getAppliedFilters([group]).flatMap(({ id }) =>
    products.filter(product => String(kind?.valueIn(product)) === id),
  );
}

const ticked = (groups: Groups) => groups.filter(({ items }) => items.some(({ isSelected }) => isSelected));

/** The products that match a ticked item in every group that has one. */
export const filterAllProducts = <Product extends ProductFacts>(groups: Groups = [], products: Product[] = []) =>
  ticked(groups).reduce<Product[]>(matching, products);

/** The products that match any ticked item. */
export function filterProducts<Product extends ProductFacts>(groups: Groups, products: Product[]): Product[] {
  const applied = ticked(groups);
  return applied.length === 0 ? products : [...new Set(applied.flatMap(group => matching(products, group)))];
}
