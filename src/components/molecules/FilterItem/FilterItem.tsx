/*
 * Puts the chips of the applied filters above one section for each filter group, all in one
 * scrolling view. The chips are its first child, and the sticky index 0 refers to that place, so
 * nothing may be put before them. Ticks and removals are reported to the owner, whose new lists
 * then come back as props.
 */
import { memo, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { FilterTag } from '@/components/molecules/FilterTag';
import type { AppliedFilter, FilterTypeTitle, ProductFilterGroup, ProductFilterItem } from '@/filters/filterTypes';
import { useStableHandler } from '@/hooks/useStableHandler';

import { ItemContent } from './ItemContent';
import { styles } from './styles';

interface FilterItemProps {
  filtersList: readonly ProductFilterGroup[];
  /**
   * Read by position, not searched: type 4 takes index 3. The list therefore has to follow the
   * type ids from 1 without gaps; where there is no entry, the section gets no title.
   */
  filterTitles: readonly FilterTypeTitle[];
  currentLanguageCode: string;
  /**
   * Feeds the chips only. The ticks of the rows come from `isSelected` in `filtersList`, so the
   * owner has to keep the two in step.
   */
  appliedFilters: readonly AppliedFilter[];
  handleFilterTagRemove(parentId: number | undefined, entry: AppliedFilter): void;
  handleCheckBoxClick(parentId: number, item: ProductFilterItem): void;
  isCapitalize?: boolean;
  /** A section before those of the filters. */
  children?: ReactNode;
}

/** The body of the product filter: the chips, which stay in view, and a section for each kind of filter. */
export const FilterItem = memo(function FilterItem(props: FilterItemProps) {
  const { filtersList, filterTitles, currentLanguageCode, isCapitalize = false } = props;
  // The sections compare their props by identity, apart from the group. An owner's inline function
  // is new on each render, and passed on directly it would make every section draw again at each
  // tick.
  const handleCheckBoxClick = useStableHandler(props.handleCheckBoxClick);
  return (
    <View {...identified('vw_filterItem_container')} style={styles.body}>
      <ScrollView {...identified('vw_filter_content')} stickyHeaderIndices={[0]} contentContainerStyle={styles.content}>
        <View style={styles.strip}>
          <FilterTag
            appliedFilters={props.appliedFilters}
            currentLanguageCode={currentLanguageCode}
            handleFilterRemove={props.handleFilterTagRemove}
            filterTagChipStyle={styles.chip}
            filterTitleChipStyle={styles.chipText}
            filterValueChipStyle={styles.chipText}
          />
        </View>
        {props.children}
        {filtersList.map((group, position) => (
          <ItemContent
            key={group.filterTypeId}
            item={group}
            title={filterTitles[group.filterTypeId - 1]?.filterTypeTitle}
            currentLanguageCode={currentLanguageCode}
            lastChild={position === filtersList.length - 1}
            isCapitalize={isCapitalize}
            handleCheckBoxClick={handleCheckBoxClick}
          />
        ))}
      </ScrollView>
    </View>
  );
});
