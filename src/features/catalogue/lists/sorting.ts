import type { Category, ProductState, SubCategory } from '@/features/catalogue/types';
import { GetSortedProductsWithOutStock } from '@/pricing/products/stockOrder';
import type { OrderProduct } from '@/pricing/products/types';
import { SortType } from '@/utils/sortType';

type Sortable = Pick<OrderProduct, 'displayName' | 'displayOrder' | 'netPriceValue'> & { outStock?: boolean | null };
type Comparison = (one: Sortable, other: Sortable) => number;

/** Letter by letter, whatever the language. Products without a name come last in both directions. */
const byName =
  (direction: 1 | -1): Comparison =>
  ({ displayName: one }, { displayName: other }) => {
    if (one === other) return 0;
    if (!one || !other) return one ? -1 : 1;
    return one < other ? -direction : direction;
  };

const comparisons = new Map<string, Comparison>([
  [SortType.RELEVANCE, (one, other) => (one.displayOrder ?? 0) - (other.displayOrder ?? 0)],
  [SortType.LOWHIGH, (one, other) => one.netPriceValue - other.netPriceValue],
  [SortType.HIGHLOW, (one, other) => other.netPriceValue - one.netPriceValue],
  [SortType.ATOZ, byName(1)],
  [SortType.ZTOA, byName(-1)],
]);

/** In the order that the user chose; what is out of stock comes last. */
export function GetSortedProducts<Product extends Sortable>(
  sortType: string | undefined,
  products: readonly Product[],
): Product[] {
  const compare = comparisons.get(sortType ?? SortType.RELEVANCE);
  return GetSortedProductsWithOutStock(compare ? [...products].sort(compare) : products);
}

export function GetSortedProductsWithFreeProducts<Line extends { isPromotional?: boolean }>(
  lines: readonly Line[] | null | undefined,
): Line[] {
  return [...(lines ?? [])].sort((one, other) => Number(!one.isPromotional) - Number(!other.isPromotional));
}

/** By the place of each entry's name among the names; entries that are not named come last. */
export function inOrderOf<Entry>(
  names: readonly string[],
  entries: readonly Entry[],
  nameOf: (entry: Entry) => string,
): Entry[] {
  const placeOf = (entry: Entry) => {
    const place = names.indexOf(nameOf(entry));
    return place < 0 ? names.length : place;
  };
  return [...entries].sort((one, other) => placeOf(one) - placeOf(other));
}

type SortOrder = ProductState['categoriesSortOrder'];

const lowered = (name: string) => name.toLowerCase();

export const englishOf = (name: SubCategory['subCategoryName']) => (typeof name === 'object' && name?.en) || '';

const sortSubCategories = (names: readonly string[] | undefined, subCategories: readonly SubCategory[]) =>
  inOrderOf((names ?? []).map(lowered), subCategories, ({ subCategoryName }) => lowered(englishOf(subCategoryName)));

/** Categories, and the sub-categories of each, in the catalogue's own order. */
export function SortProductCategories(sortOrder: SortOrder, categories: readonly Category[] | null): Category[] {
  const order = Object.entries(sortOrder ?? {});
  const names = order.map(([name]) => lowered(name));
  const nameOf = ({ categoryName }: Category) => lowered(englishOf(categoryName));
  return inOrderOf(names, categories ?? [], nameOf).map(category => ({
    ...category,
    subCategories: sortSubCategories(order[names.indexOf(nameOf(category))]?.[1], category.subCategories),
  }));
}

export const SortSubCategoryForReturn = (
  { categoriesSortOrder }: Pick<ProductState, 'categoriesSortOrder'>,
  subCategories: readonly SubCategory[] | null,
) =>
  sortSubCategories(
    Object.values(categoriesSortOrder ?? {}).flatMap(names => names ?? []),
    subCategories ?? [],
  );

/** The sub-categories of the whole catalogue in its own order. */
export const SortSubCategory = (state: Pick<ProductState, 'categoriesSortOrder' | 'allSubCategories'>) =>
  SortSubCategoryForReturn(state, state.allSubCategories);

type Numbered = Sortable & Pick<OrderProduct, 'id'>;

/** Ids that are no numbers come last. */
const numberOf = ({ id }: Numbered) => (Number.isFinite(Number(id)) ? Number(id) : Number.MAX_VALUE);

/** Here a product's relevance is its id. */
export function sortPromotionProducts<Product extends Numbered>(
  sortType: string | undefined,
  products: readonly Product[],
): Product[] {
  if (sortType !== undefined && sortType !== SortType.RELEVANCE) return GetSortedProducts(sortType, products);
  return GetSortedProductsWithOutStock([...products].sort((one, other) => numberOf(one) - numberOf(other)));
}

/** Favourites keep the order that they came in until the user sorts them. */
export function sortFavourites<Product extends Numbered>(
  sortType: string | undefined,
  products: readonly Product[],
): Product[] {
  return sortType === undefined ? GetSortedProductsWithOutStock(products) : sortPromotionProducts(sortType, products);
}
