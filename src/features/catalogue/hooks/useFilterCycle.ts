import { useMemo, useState } from 'react';

import { useEnv } from '@/config/build';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { getSubCategoryAllFilterData, sortSizeFilter } from '@/features/catalogue/filters/filterGroups';
import {
  filterAllProducts,
  getAppliedFiltersCount,
  revertCheckedFilters,
  setSubCategoryFilterSelectedValue,
} from '@/features/catalogue/filters/filterSelection';
import type { ProductFilterGroup, ProductFilterItem } from '@/filters/filterTypes';
import type { ProductFacts } from '@/pricing/products/types';
import { SortType } from '@/utils/sortType';

type Tick = Pick<ProductFilterItem, 'parentId' | 'id'>;

interface Selection {
  ticks: readonly Tick[];
  /** None until the sheet has set one. */
  sortType?: SortType;
}

interface Cycle {
  listKey: unknown;
  /** What the list shows. */
  applied: Selection;
  /** What the sheet shows, while it is open. */
  edited?: Selection;
  /** Clear-all has changed the list behind the open sheet. */
  wasCleared?: boolean;
}

const untouched: Selection = { ticks: [] };
const cleared: Selection = { ticks: [], sortType: SortType.RELEVANCE };

const sortOf = ({ sortType }: Selection) => sortType ?? SortType.RELEVANCE;
const isLike = (tick: Tick) => (other: Tick) => other.parentId === tick.parentId && other.id === tick.id;
const differ = (one: Selection, other: Selection) =>
  sortOf(one) !== sortOf(other) ||
  one.ticks.length !== other.ticks.length ||
  one.ticks.some(tick => !other.ticks.some(isLike(tick)));

const withTicks = (groups: ProductFilterGroup[], { ticks }: Selection) =>
  revertCheckedFilters(
    groups,
    ticks.map(item => ({ filterById: item.parentId, item })),
  );

/** What `ProductFilter` shows and reports. */
export type FilterSheet = ReturnType<typeof useFilterCycle>['sheet'];

/**
 * Filters and sorts a list by what the user chooses in `ProductFilter`. `base` and `sort` must keep their identity
 * while nothing changes. Another `listKey` says that it is another list, which starts without a filter. With
 * `ignoresStock` the brands and sizes of sold-out products can be chosen in every market.
 */
export function useFilterCycle<Product extends ProductFacts>(
  base: Product[],
  sort: (sortType: SortType | undefined, products: Product[]) => Product[],
  listKey?: unknown,
  ignoresStock = false,
) {
  const { COUNTRY_IDENTIFIER: country } = useEnv();
  const { disableFiltersForOutOfStockItems } = useLocalFeatureFlag();
  const needsStock = disableFiltersForOutOfStockItems && !ignoresStock;
  const [cycle, setCycle] = useState<Cycle>({ listKey, applied: untouched });
  const resetFilter = () => setCycle({ listKey, applied: untouched });
  if (cycle.listKey !== listKey) resetFilter();

  const { applied, edited, wasCleared = false } = cycle;
  const inSheet = edited ?? applied;
  // Most lists are never filtered, and need no groups.
  const isInUse = inSheet !== untouched || edited !== undefined;
  const groups = useMemo(
    () => (isInUse ? sortSizeFilter(getSubCategoryAllFilterData(base, needsStock), country) : []),
    [isInUse, base, needsStock, country],
  );

  const appliedGroups = useMemo(
    () => (applied.ticks.length > 0 ? withTicks(groups, applied) : undefined),
    [groups, applied],
  );
  const products = useMemo(
    () => sort(applied.sortType, filterAllProducts(appliedGroups, base)),
    [sort, applied, appliedGroups, base],
  );

  const offer = useMemo(() => {
    if (inSheet.ticks.length === 0) return { selectedProductFilters: groups, productsCount: base.length };
    const ticked = withTicks(groups, inSheet);
    const matching = filterAllProducts(ticked, base);
    const left = getSubCategoryAllFilterData(matching);
    return {
      selectedProductFilters: setSubCategoryFilterSelectedValue(left, ticked, needsStock),
      productsCount: matching.length,
    };
  }, [groups, inSheet, base, needsStock]);

  const edit = (change: Partial<Selection>) => setCycle({ ...cycle, edited: { ...inSheet, ...change } });

  return {
    products,
    resetFilter,
    sheet: {
      ...offer,
      showFilter: edited !== undefined,
      badgeCount: getAppliedFiltersCount(appliedGroups),
      sortOptionValue: sortOf(inSheet),
      canClear: differ(inSheet, cleared),
      didAnyChange: wasCleared || differ(inSheet, applied),
      onFilterButtonClick: () => setCycle({ listKey, applied, edited: applied }),
      onFilterPopupClose: () => setCycle({ listKey, applied }),
      handleSortOption: (sortType: SortType) => edit({ sortType }),
      handleProductFilterCheckbox(tick: Tick) {
        const others = inSheet.ticks.filter(other => !isLike(tick)(other));
        edit({ ticks: others.length < inSheet.ticks.length ? others : [...others, tick] });
      },
      handleShowProducts: () => setCycle({ listKey, applied: { ...inSheet, sortType: sortOf(inSheet) } }),
      handleClearAllOnSelectedFilter: () =>
        setCycle({ listKey, applied: cleared, edited: cleared, wasCleared: wasCleared || differ(applied, cleared) }),
    },
  };
}
