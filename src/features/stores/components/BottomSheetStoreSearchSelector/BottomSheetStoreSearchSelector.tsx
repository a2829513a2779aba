/*
 * Shows a list of stores in a sheet, with an optional search box above it and either two buttons
 * or the caller's own footer below. The state of the search comes in through the props, in the
 * shape that useStoreSearch exports, so the sheet itself keeps none. From the search text and the
 * stores found it works out whether a search came up empty, and then a notice takes the place of
 * both list and footer. The inner parts get the whole props object and pick out what they need.
 */
import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FlatList } from '@/components/atoms/FlatList';
import { Icon } from '@/components/atoms/Icon';
import { ItemSeparator } from '@/components/atoms/ItemSeparator';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { FilterFooter } from '@/components/molecules/FilterFooter';
import { FilterTitle } from '@/components/molecules/FilterTitle';
import { FilterWrapper } from '@/components/molecules/FilterWrapper';
import { HeaderSearchBar } from '@/components/molecules/HeaderSearchBar';
import { AppImagesId } from '@/config/constants/images';
import type { Store } from '@/features/session/types';
import type { StoreSearch } from '@/features/stores/hooks/useStoreSearch';
import { useAppImage } from '@/hooks/useAppImage';

import { styles } from './styles';

interface BottomSheetStoreSearchSelectorProps extends StoreSearch {
  headerTitle?: string;
  allStores: readonly Store[];
  showStoreDropDown: boolean;
  onStorePopupClose?: () => void;
  /**
   * The caller draws the rows, so marking the chosen store and reacting to a press are up to it.
   * The sheet uses selectedStore for its footer alone.
   */
  itemRow: (row: { item: Store; index: number }) => ReactElement;
  allStoreListStyle?: StyleProp<ViewStyle>;

  /**
   * Left out, it counts as true; only an explicit false removes the search box.
   */
  isRenderSearchBox?: boolean;
  searchBarPlaceHolder?: string;
  noResultTitle?: string;
  noResultSubTitle?: string;
  noResultSubTitle2?: string;

  /** Draws something in place of the two buttons that the rest is for. */
  renderFooter?: () => ReactNode;
  /**
   * This and the fields below serve the default footer, so they have no effect when renderFooter
   * is given.
   */
  selectedStore?: Store;
  handleConfirmStore?: (storeId: string) => void;
  confirmButtonTitile?: string;
  onClearAll?: () => void;
  clearAllButtonTitle?: string;
  isHideClearAllButton?: boolean;
}

/** All stores in a sheet, with a search among them. */
export function BottomSheetStoreSearchSelector(props: BottomSheetStoreSearchSelectorProps) {
  const { allStores, searchedStores, searchText, isRenderSearchBox = true, itemRow } = props;
  // Needs a search text as well, because an empty searchedStores also occurs before a search. With
  // '' and no stores found this is false and the list falls back to allStores; with 'abc' and no
  // stores found it is true and the notice appears.
  const hasNoResult = searchText !== '' && searchedStores.length === 0;

  // The list takes taps as "handled" so that a row can be pressed while the keyboard is still
  // open, instead of the first tap merely closing it. Rows are keyed by storeId, which must
  // therefore be unique within the list.
  return (
    <FilterWrapper
      visible={props.showStoreDropDown}
      onCloseFilterContainer={props.onStorePopupClose}
      wrapperContainerStyle={styles.sheet}
      testID="vw_StoreDropDown_wrapper"
    >
      <FilterTitle
        title={props.headerTitle}
        closeIcon={<Icon type={Icon.Types.AntDesign} name="close" style={styles.close} testID="icon_close" />}
        onCloseFilterContainer={props.onStorePopupClose}
      />
      {isRenderSearchBox && <SearchField {...props} hasNoResult={hasNoResult} />}
      {hasNoResult ? (
        <NoResult {...props} />
      ) : (
        <>
          <View style={[styles.list, props.allStoreListStyle]}>
            <FlatList
              data={searchedStores.length > 0 ? searchedStores : allStores}
              renderItem={itemRow}
              keyExtractor={({ storeId }) => storeId}
              ItemSeparatorComponent={ItemSeparator}
              keyboardShouldPersistTaps="handled"
            />
          </View>
          {props.renderFooter ? props.renderFooter() : <Footer {...props} />}
        </>
      )}
    </FilterWrapper>
  );
}

type PartProps = BottomSheetStoreSearchSelectorProps;

/**
 * The line under the field parts it from the list, so it is dropped when the notice follows. A
 * field that is not being edited still looks filled as long as there is a search text.
 */
function SearchField({ hasNoResult, ...props }: PartProps & { hasNoResult: boolean }) {
  return (
    <HeaderSearchBar
      isStoreSearch
      inputVal={props.searchInputVal}
      setInputVal={props.setSearchInputVal}
      clicked={props.searchBarClicked}
      setClicked={props.setSearchBarClicked}
      getSearchedProductsList={props.getSearchedStoresList}
      searchText={props.searchText}
      searchBarPlaceHolder={props.searchBarPlaceHolder}
      searchBarCrossIcon={<Icon type={Icon.Types.AntDesign} name="close" style={styles.clear} testID="icon_close" />}
      searchBarCrossContainerStyle={styles.clearCircle}
      searchContainerStyle={[styles.search, !hasNoResult && styles.searchAboveList]}
      searchBarClickedStyle={styles.activeField}
      searchBarUnclickedStyle={props.searchText ? styles.filledField : styles.field}
    />
  );
}

/**
 * Stands in for the footer too, so no store can be confirmed while a search is empty.
 */
function NoResult({ noResultTitle, noResultSubTitle, noResultSubTitle2 }: PartProps) {
  const { getAppImagesById } = useAppImage();
  return (
    <View testID="vw_store_search_selector_emptyContainer" style={styles.noResult}>
      <EmptyResult
        imageSource={getAppImagesById(AppImagesId.EmptySearchImage)}
        imageContainerStyle={styles.picture}
        noResultTitle={noResultTitle}
        noResultSubTitle={noResultSubTitle}
        noResultSubTitle2={noResultSubTitle2}
      />
    </View>
  );
}

/**
 * Both buttons stay disabled until a store is selected. The press checks selectedStore again
 * before it reads the id, and does nothing if the caller gave no handleConfirmStore. Without the
 * clear button the confirm button gets the wide style.
 */
function Footer({ selectedStore, ...props }: PartProps) {
  return (
    <View testID="vw_store_search_selector_footer">
      <FilterFooter
        showButtonTitle={props.confirmButtonTitile}
        handleShowResultsClick={() => selectedStore && props.handleConfirmStore?.(selectedStore.storeId)}
        btnSubmitDisabled={!selectedStore}
        clearButtonTitle={props.clearAllButtonTitle}
        handleClearAllClick={props.onClearAll}
        btnClearDisabled={!selectedStore}
        isHideClearAllButton={props.isHideClearAllButton}
        btnStyle={props.isHideClearAllButton && styles.wideButton}
        testID="vw_storeselection_footer"
      />
    </View>
  );
}
