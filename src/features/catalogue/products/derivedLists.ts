/*
 * Works out from a list of products what the catalogue is browsed by, and stores each result with
 * an action. `deriveLists` stores the highlighted sub-categories first, because the filter table
 * of the whole catalogue is built from them too. Then come the categories, and after them the
 * sub-categories and filters, either for the whole catalogue or for snacks and beverages apart.
 * Where the products service supplies the categories, it stops after the highlighted ones.
 */
import type { SiteId } from '@/config/markets';
import {
  CATEGORIES_SUCCESS,
  HIGHLIGHTED_SUB_CATEGORIES_SUCCESS,
  PRODUCTS_FILTERS_BEVERAGES_SUCCESS,
  PRODUCTS_FILTERS_SNACKS_SUCCESS,
  PRODUCTS_FILTERS_SUCCESS,
  SUB_CATEGORIES_BEVERAGES_SUCCESS,
  SUB_CATEGORIES_SNACKS_SUCCESS,
  SUB_CATEGORIES_SUCCESS,
} from '@/features/catalogue/actionTypes';
import { createProductSubCategoryFilterData } from '@/features/catalogue/filters/filterGroups';
import {
  allSubCategoriesOf,
  categoriesOf,
  getValidHighlightedSubCategory,
} from '@/features/catalogue/lists/categories';
import { checkIsSnacksAndBeverages } from '@/features/catalogue/lists/categoryTypes';
import { filterProductsByCategoryType } from '@/features/catalogue/lists/selection';
import type { CatalogueMetadata, SubCategory } from '@/features/catalogue/types';
import { ProductsType } from '@/pricing/basket/warehouses';
import type { Product, ProductFacts } from '@/pricing/products/types';
import type { AppThunk } from '@/state/types';

/** The sub-categories of these products, and what each can be filtered by. No products have no table. */
export function filterSubCategories(products: readonly ProductFacts[], highlighted: readonly SubCategory[] = []) {
  const subCategoryData = allSubCategoriesOf(products);
  if (products.length === 0) return { subCategoryData, filters: null };
  // Highlighted sub-categories can be filtered as well, and stand before the ordinary ones in what
  // the table is built from.
  const filters = createProductSubCategoryFilterData([...highlighted, ...subCategoryData], products);
  return { subCategoryData, filters };
}

/**
 * The null stands for no single product type; being falsy, it also lets the highlighted
 * sub-categories into the table.
 */
const wholeCatalogue = { listType: SUB_CATEGORIES_SUCCESS, filtersType: PRODUCTS_FILTERS_SUCCESS, only: null };
/**
 * Each part has its own pair of action types, which the reducer stores in separate fields, so
 * neither part overwrites the other.
 */
const snacksAndBeverages = [
  { listType: SUB_CATEGORIES_SNACKS_SUCCESS, filtersType: PRODUCTS_FILTERS_SNACKS_SUCCESS, only: ProductsType.SNACKS },
  {
    listType: SUB_CATEGORIES_BEVERAGES_SUCCESS,
    filtersType: PRODUCTS_FILTERS_BEVERAGES_SUCCESS,
    only: ProductsType.BEVERAGES,
  },
];

interface Catalogue {
  products: Product[];
  metadata?: Metadata;
  siteId: SiteId;
  /** What the store may buy. */
  categoryType?: string;
  /** The categories come from the products service. */
  isProductBff?: boolean;
}

type Metadata = CatalogueMetadata | null | undefined;

/** Stores the sub-categories that are highlighted, and gives them. */
export const highlightSubCategories =
  (products: readonly ProductFacts[], metadata: Metadata): AppThunk<SubCategory[]> =>
  dispatch => {
    const highlighted = getValidHighlightedSubCategory(metadata?.highlightedDisplayCategories, products);
    dispatch({ type: HIGHLIGHTED_SUB_CATEGORIES_SUCCESS, payload: highlighted });
    // The display entries are not handed back: they are reached through the state.
    return highlighted.matchedSubCategories;
  };

/** Stores what the catalogue is browsed by. */
export const deriveLists =
  ({ products, metadata, siteId, categoryType, isProductBff }: Catalogue): AppThunk =>
  dispatch => {
    // This has to precede the early return, or a catalogue from the products service would have no
    // highlighted sub-categories.
    const highlighted = dispatch(highlightSubCategories(products, metadata));
    if (isProductBff) return;

    dispatch({ type: CATEGORIES_SUCCESS, payload: categoriesOf(products, siteId) });
    const parts = checkIsSnacksAndBeverages(siteId, categoryType) ? snacksAndBeverages : [wholeCatalogue];
    // Two parts make four dispatches, the whole catalogue makes two.
    for (const { listType, filtersType, only } of parts) {
      const { subCategoryData, filters } = filterSubCategories(
        filterProductsByCategoryType(products, only),
        only ? [] : highlighted,
      );
      // Without products the table is null; storing `{}` instead keeps the field an object and
      // still replaces the table of an earlier load.
      dispatch({ type: filtersType, payload: filters ?? {} });
      dispatch({ type: listType, payload: subCategoryData });
    }
  };
