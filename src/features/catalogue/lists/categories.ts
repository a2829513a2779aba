/*
 * Derives categories and sub-categories from the products themselves, as no separate tree is read.
 * Products are grouped by a key, and the first product of each group lends its name and picture to
 * the entry. Other functions match highlighted sub-categories against the products, find the page
 * of a selected one and build the card for all products.
 */
import { marketOf, type SiteId } from '@/config/markets';
import type { CatalogueMetadata, Category, ProductState, SubCategory } from '@/features/catalogue/types';
import { ProductsType } from '@/pricing/basket/warehouses';
import type { Id, ProductFacts } from '@/pricing/products/types';
import { groupByKeyName } from '@/utils/lists';

import { singleTypeOf } from './categoryTypes';

/** Whole numbers come first and ascending, other values as they appear. Products without a value form no group. */
export function groupsOf<Product>(products: readonly Product[], path: string) {
  // The order comes from how JavaScript lists object keys: ids 12, 3 and 'x' come out as '3',
  // '12', 'x'. Ids are strings from here on, even where the products hold numbers.
  return Object.entries(groupByKeyName(products, path)).flatMap(([id, members]) => {
    const [first] = members;
    return first && id !== 'null' && id !== 'undefined' ? [{ id, first, members }] : [];
  });
}

const subCategoriesIn = (products: readonly ProductFacts[]): SubCategory[] =>
  groupsOf(products, 'subCategoryId').map(({ id, first }) => ({
    subCategoryId: id,
    subCategoryName: first.subCategory,
    subCategoryImageUrl: first.subCategoryImageUrl,
  }));

/** In Turkey the categories are snacks and beverages. */
export const categoriesOf = (
  products: readonly (ProductFacts & { categoryImageUrl?: string | null })[],
  siteId: SiteId,
): Category[] =>
  groupsOf(products, marketOf(siteId) === 'Turkey' ? 'categoryType' : 'categoryId').map(({ id, first, members }) => ({
    categoryID: id,
    categoryName: first.category,
    categoryImageUrl: first.categoryImageUrl,
    subCategories: subCategoriesIn(members),
  }));

/** Each sub-category once, category by category. */
export function allSubCategoriesOf(products: readonly ProductFacts[]): SubCategory[] {
  // Only a null category is dropped here; the grouping then goes by `categoryId` in every market,
  // unlike `categoriesOf`.
  const categories = groupByKeyName(
    products.filter(({ categoryId }) => categoryId !== null),
    'categoryId',
  );
  // A sub-category found in categories 1 and 4 keeps the entry from category 1, with that name and
  // picture. The map preserves the order in which ids were first met.
  const found = new Map<Id, SubCategory>();
  for (const entry of Object.values(categories).flatMap(subCategoriesIn)) {
    if (!found.has(entry.subCategoryId)) found.set(entry.subCategoryId, entry);
  }
  return [...found.values()];
}

/** The highlighted sub-categories that some product names as an alternate one. */
export function getValidHighlightedSubCategory(
  highlighted: CatalogueMetadata['highlightedDisplayCategories'],
  products: readonly ProductFacts[] | null | undefined,
) {
  // Ids are matched strictly and before they are turned into strings, so 5 does not match '5'.
  // Without products the set is empty and nothing is highlighted.
  const named = new Set(
    products?.flatMap(product => product.alternateSubCategories?.map(({ subCategoryId }) => subCategoryId) ?? []),
  );
  const matchedSubCategories: SubCategory[] = (highlighted ?? [])
    .filter(({ subCategoryId }) => named.has(subCategoryId))
    .map(({ subCategoryId, name, imageUrl }) => ({
      subCategoryId: String(subCategoryId ?? ''),
      subCategoryName: name ?? '',
      subCategoryImageUrl: imageUrl ?? '',
    }));
  return { matchedSubCategories, displaySubCategories: matchedSubCategories.map(item => ({ item })) };
}

/**
 * Strict equality again: an id must have the same type as in the pages. An id on the third page
 * gives index 2; one found nowhere gives -1, which is raised to 0.
 */
const getSubCategoryById = (list: readonly SubCategory[] | null | undefined, id: Id) =>
  list?.find(({ subCategoryId }) => subCategoryId === id);

/** The page that shows the sub-category, else the first. */
export const getSelectedCategoryIndex = (pages: readonly (readonly SubCategory[])[], id: Id) =>
  Math.max(
    0,
    pages.findIndex(page => getSubCategoryById(page, id)),
  );

/**
 * Each pair holds the key of the card's text and the field of its picture in the product state.
 * `Card` derives the accepted keys from these pairs, so a new row also widens what
 * `GetAllProducts` asks of its callers.
 */
const allProductsCards = {
  [ProductsType.SNACKS]: ['OrderView_all_snacks_products_category', 'snackProductImageURL'],
  [ProductsType.BEVERAGES]: ['OrderView_all_beverages_products_category', 'beverageProductImageURL'],
  all: ['OrderView_all_products_category', 'allProductURL'],
} as const;

type Card = (typeof allProductsCards)[keyof typeof allProductsCards];

/** The card that heads the sub-categories. */
export function GetAllProducts(
  texts: Partial<Record<Card[0], SubCategory['subCategoryName']>>,
  pictures: Pick<ProductState, Card[1]>,
  categoryType?: string | null,
): SubCategory {
  // A mixed type, an unknown one and none have no single type and take the 'all' pair. A missing
  // text becomes an empty name.
  const [text, picture] = allProductsCards[singleTypeOf(categoryType) ?? 'all'];
  return { subCategoryId: 0, subCategoryName: texts[text] ?? '', subCategoryImageUrl: pictures[picture] };
}
