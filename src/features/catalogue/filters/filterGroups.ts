/*
 * Works out what a list of products can be filtered by: up to one group each for brand, sub-brand,
 * package and size, with an item per distinct value. The table of kinds drives this, and the
 * selection code finds the products of a ticked item through the same table. Groups are built for
 * a single list or as a table by sub-category, and the sizes can then be put in the market's
 * order.
 */
import type { CountryName } from '@/config/markets';
import { groupsOf } from '@/features/catalogue/lists/categories';
import { shouldIncludeAllSubCategories, subCategoriesOf } from '@/features/catalogue/lists/selection';
import { inOrderOf } from '@/features/catalogue/lists/sorting';
import type { ProductFilterTable, SubCategory } from '@/features/catalogue/types';
import type { ProductFilterGroup, ProductFilterItem } from '@/filters/filterTypes';
import type { Id, ProductFacts } from '@/pricing/products/types';

/** The sheet finds a group's title by its id, so the ids run from 1 without a gap. */
export const productFilterType = {
  BRAND: { Id: 1 },
  SUBBRAND: { Id: 2 },
  PACKAGETYPE: { Id: 3 },
  SIZE: { Id: 4 },
} as const;

/**
 * path and valueIn must lead to the same value: items are formed by path, while filtering compares
 * the text of valueIn with the item's id.
 */
interface FilterKind {
  Id: number;
  /** Where a product holds the value that this kind groups by. */
  path: string;
  valueIn(product: ProductFacts): Id | null | undefined;
  /** An empty text or a 0 is no value. */
  needsValue?: boolean;
  /** Without it the value is the title. */
  looksOf?(product: ProductFacts): Pick<ProductFilterItem, 'title' | 'imageUrl'>;
}

/**
 * The groups come out in the order of this table.
 */
export const filterKinds: readonly FilterKind[] = [
  {
    ...productFilterType.BRAND,
    path: 'brandId',
    valueIn: product => product.brandId,
    looksOf: product => ({ title: product.brand, imageUrl: product.brandImageUrl }),
  },
  {
    ...productFilterType.SUBBRAND,
    path: 'subBrandId',
    valueIn: product => product.subBrandId,
    needsValue: true,
    looksOf: product => ({ title: product.subBrand, imageUrl: product.subBrandImageUrl }),
  },
  {
    ...productFilterType.PACKAGETYPE,
    path: 'details.package',
    valueIn: product => product.details?.package,
    needsValue: true,
  },
  { ...productFilterType.SIZE, path: 'details.size', valueIn: product => product.details?.size },
];

function itemsOf(kind: FilterKind, products: readonly ProductFacts[], disableOutOfStock: boolean): ProductFilterItem[] {
  // Filtering by valueIn drops whatever is falsy, so a sub-brand of 0 or an empty package forms no
  // item. Kinds without needsValue skip this step.
  return groupsOf(kind.needsValue ? products.filter(kind.valueIn) : products, kind.path).map(
    ({ id, first, members }) => {
      // One product in stock is enough, and a missing outStock counts as in stock. A brand whose
      // only product is sold out can still be ticked unless disableOutOfStock is set.
      const hasProductsInStock = members.some(({ outStock }) => !outStock);
      // looksOf is spread after title, so that its title replaces the id.
      return {
        parentId: kind.Id,
        id,
        title: id,
        ...kind.looksOf?.(first),
        isSelected: false,
        hasProductsInStock,
        isInteractionEnable: hasProductsInStock || !disableOutOfStock,
      };
    },
  );
}

/** What these products can be filtered by, with nothing selected. */
export const getSubCategoryAllFilterData = (
  products: readonly ProductFacts[] | null | undefined,
  disableOutOfStock = false,
): ProductFilterGroup[] =>
  filterKinds
    .map(kind => ({ filterTypeId: kind.Id, items: itemsOf(kind, products ?? [], disableOutOfStock) }))
    .filter(({ items }) => items.length > 0);

/** The same for all products, under 0, and for each sub-category. */
export function createProductSubCategoryFilterData(
  subCategories: readonly SubCategory[],
  products: readonly ProductFacts[],
  disableOutOfStock = false,
): ProductFilterTable {
  // Starting from the given sub-categories makes the lookup below skip the ids of others, and
  // leaves an empty list where no product belongs. Map keys also compare by type, so '6' and 6
  // would be two entries.
  const members = new Map<unknown, ProductFacts[]>(subCategories.map(({ subCategoryId }) => [subCategoryId, []]));
  for (const product of products) {
    for (const id of subCategoriesOf(product)) members.get(id)?.push(product);
  }
  // Worked out once and shared: 0 and every sub-category that includes all others point to this
  // same array, so it must not be changed in place.
  const ofAll = getSubCategoryAllFilterData(products, disableOutOfStock);
  const ofEach = subCategories
    .filter(({ subCategoryId }) => subCategoryId !== 'null')
    .map(({ subCategoryId: id }): [Id, ProductFilterGroup[]] => [
      id,
      shouldIncludeAllSubCategories(id) ? ofAll : getSubCategoryAllFilterData(members.get(id), disableOutOfStock),
    ]);
  // Object keys are text, so the entry of '6' can also be read with the number 6.
  return { 0: ofAll, ...Object.fromEntries(ofEach) };
}

/** Pack sizes from small to large, where the market names them. */
const sizeOrders: Readonly<Record<CountryName, readonly string[] | undefined>> = {
  Columbia: ['Mini', 'Pequeño', 'Mediano', 'Grande', 'Extra Grande'],
  Brazil: ['Pra Mim', 'Pra Gente', 'Pra Galera'],
  Spain: ['Formato bar', 'Formato pequeño', 'Formato mediano', 'Formato grande'],
  Turkey: undefined,
  Russia: undefined,
  Portugal: undefined,
  NewZealand: undefined,
  DominicanRepublic: undefined,
  Romania: undefined,
  Mexico: undefined,
  Thailand: undefined,
  Poland: undefined,
  Chile: undefined,
  Argentina: undefined,
};

/**
 * Returns the same array when the market names no sizes, else new groups in which only the size
 * group is reordered. For Brazil, the items Pra Galera, XL, Pra Mim become Pra Mim, Pra Galera,
 * XL: the size that the market does not name goes last.
 */
export function sortSizeFilter(groups: ProductFilterGroup[], country: CountryName): ProductFilterGroup[] {
  const sizes = sizeOrders[country];
  if (!sizes) return groups;
  return groups.map(group =>
    group.filterTypeId === productFilterType.SIZE.Id
      ? { ...group, items: inOrderOf(sizes, group.items, ({ id }) => id) }
      : group,
  );
}
