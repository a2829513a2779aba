/*
 * Draws the button that opens the filter sheet and the sheet itself, with sorting placed inside
 * the same list as the filter groups. It keeps no state: the open flag, the selected filters and
 * the counts come in as props, and presses go back out through handlers. The hook supplies the
 * words, the sort options and the chips, and also the toggle that turns a pressed item into a
 * handler call.
 */
import { View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { FilterFooter } from '@/components/molecules/FilterFooter';
import { FilterItem, FilterSection } from '@/components/molecules/FilterItem';
import { FilterSelector } from '@/components/molecules/FilterSelector';
import { FilterTitle } from '@/components/molecules/FilterTitle';
import { FilterWrapper } from '@/components/molecules/FilterWrapper';
import { SortingItem } from '@/components/molecules/SortingItem';

import { styles } from './styles';
import { type ProductFilterProps, useProductFilter } from './useProductFilter';

/** The filter button of a product list, and its sheet. `useFilterCycle` holds what is chosen. */
export function ProductFilter(props: ProductFilterProps) {
  const { texts, currentLanguageCode, sortOptionArr, appliedFilters, filterTitles, showTitle, toggle } =
    useProductFilter(props);
  // Removing a chip and clicking a checkbox share one toggle, because both flip the same item: a
  // filter chip stands for a ticked item, so flipping it takes the tick away. Sorting passes on
  // just the sortType of the pressed option. Clearing depends on canClear and showing on
  // didAnyChange, so either button can be disabled while the other works.
  return (
    <>
      <FilterSelector
        title={texts.ProductFilter_filterbtn}
        badgeCount={props.badgeCount}
        onShowFilterContainer={props.onFilterButtonClick}
      />
      <FilterWrapper
        visible={props.showFilter}
        onCloseFilterContainer={props.onFilterPopupClose}
        testID="vw_filter_wrapper"
      >
        <View {...identified('vw_filter_modal_container')} style={styles.sheet}>
          <FilterTitle
            title={texts.ProductFilter_headerTitle}
            closeIcon={<Icon type={Icon.Types.AntDesign} name="close" style={styles.close} testID="icon_close" />}
            onCloseFilterContainer={props.onFilterPopupClose}
          />
          <FilterItem
            isCapitalize
            filtersList={props.selectedProductFilters}
            filterTitles={filterTitles}
            currentLanguageCode={currentLanguageCode}
            appliedFilters={appliedFilters}
            handleFilterTagRemove={toggle}
            handleCheckBoxClick={toggle}
          >
            <FilterSection title={texts.Sort_by}>
              <SortingItem
                optionArr={sortOptionArr}
                sortOptionValue={props.sortOptionValue}
                handleSortOption={({ sortType }) => props.handleSortOption(sortType)}
                listContainerStyle={styles.sortRow}
                separatorStyle={styles.sortLine}
              />
            </FilterSection>
          </FilterItem>
          <FilterFooter
            clearButtonTitle={texts.ProductFilter_clearAll}
            btnClearDisabled={!props.canClear}
            handleClearAllClick={props.handleClearAllOnSelectedFilter}
            showButtonTitle={showTitle}
            btnSubmitDisabled={!props.didAnyChange}
            handleShowResultsClick={props.handleShowProducts}
            testID="vw_filter_footer"
          />
        </View>
      </FilterWrapper>
    </>
  );
}
