/*
 * Turns the state of the filter sheet into what it displays: sort options, chips for what is
 * applied, group titles and the label of the show button. The options are built first, since the
 * sorting chip looks up its short label among them. The toggle leads the other way, from a pressed
 * item back to the handler in the props.
 */
import { useLanguage } from '@/content/useLanguage';
import { productFilterType } from '@/features/catalogue/filters/filterGroups';
import { getAppliedFilters } from '@/features/catalogue/filters/filterSelection';
import { SortOptionAttributes } from '@/features/catalogue/filters/SortOptionAttributes';
import type { FilterSheet } from '@/features/catalogue/hooks/useFilterCycle';
import type { AppliedFilter } from '@/filters/filterTypes';
import { useTranslate } from '@/hooks/formats/useTranslate';

export interface ProductFilterProps extends FilterSheet {
  /** A store that sees no prices cannot sort by them. */
  permission?: string | null;
  /**
   * Only the favourites type makes a difference: it swaps the description of the relevance option.
   */
  sortingScreenType?: string;
}

/** The words of the filter sheet. */
export function useProductFilter(props: ProductFilterProps) {
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { productsCount } = props;

  const sortOptionArr = SortOptionAttributes(texts).getSortOptionAttributes(props.permission, props.sortingScreenType);
  // Undefined when the chosen order is not on offer, such as a price order for a store without
  // prices; the sorting chip then has no value.
  const order = sortOptionArr.find(({ sortType }) => sortType === props.sortOptionValue);
  const appliedFilters: AppliedFilter[] = [
    { title: `${texts.Sorted_by}: `, value: order?.selectedVal, isSorting: true },
    ...getAppliedFilters(props.selectedProductFilters),
  ];
  // Counts of 0 and 1 share one word, and 2 or more take the other.
  const products = productsCount > 1 ? texts.ProductFilter_productsBtnText : texts.ProductFilter_productBtnText;

  return {
    texts,
    currentLanguageCode,
    sortOptionArr,
    appliedFilters,
    showTitle: `${texts.ProductFilter_showBtnText} ${productsCount} ${products}`,
    filterTitles: [
      { filterTypeId: productFilterType.BRAND.Id, filterTypeTitle: texts.ProductFilter_brandFilter },
      { filterTypeId: productFilterType.SUBBRAND.Id, filterTypeTitle: texts.ProductFilter_subBrandFilter },
      { filterTypeId: productFilterType.PACKAGETYPE.Id, filterTypeTitle: texts.ProductFilter_productPackageTypeFilter },
      { filterTypeId: productFilterType.SIZE.Id, filterTypeTitle: texts.ProductFilter_sizeFilter },
    ],
    toggle(parentId: number | undefined, { id }: AppliedFilter) {
      // The sorting chip is built without parentId and id, so a call without a parent is ignored.
      if (parentId !== undefined) props.handleProductFilterCheckbox({ parentId, id: String(id) });
    },
  };
}
