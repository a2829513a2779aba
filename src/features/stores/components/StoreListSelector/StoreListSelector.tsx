/*
 * Offers stores in a card with a few rows and in a searchable bottom sheet. Both draw their rows
 * with StoreOption from the same props, so a store behaves alike in either place. The footer of
 * the card only asks the owner for the full list; search, selection and the sheet's visibility all
 * come in through props.
 */
import { type ComponentType, Fragment } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { CardView } from '@/components/atoms/CardView';
import { ItemSeparator } from '@/components/atoms/ItemSeparator';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import type { Store } from '@/features/session/types';
import { BottomSheetStoreSearchSelector } from '@/features/stores/components/BottomSheetStoreSearchSelector';
import { StoreOption, type StoreOptionProps } from '@/features/stores/components/StoreOption';
import type { StoreSearch } from '@/features/stores/hooks/useStoreSearch';

import { styles } from './styles';

/**
 * Joins the fields of the search with those of a row, because the props are spread as a whole into
 * the sheet and into each StoreOption. A field added here reaches both.
 */
interface StoreListSelectorProps extends StoreSearch, StoreOptionProps {
  /** The stores in the card. */
  storeData: readonly Store[];
  headerTitle?: string;
  /**
   * Expects the component itself, not an element, and renders it without props. One defined inside
   * the owner's render would be a new type each time and be mounted again.
   */
  HeaderIcon: ComponentType;
  /** Opens the sheet with all stores, where there are more. */
  footerLabel?: string;
  showViewAll?: boolean;
  handleViewAllStores: () => void;

  headerTitleForViewAll?: string;
  /**
   * The card does not read this; it draws storeData and passes this on to the sheet.
   */
  allStores: readonly Store[];
  showStoreDropDown: boolean;
  onStorePopupClose: () => void;
  selectedStore?: Store;
  handleConfirmStore: () => void;
  onClearAll: () => void;
  isHideClearAllButton?: boolean;
}

/** The choice of a store: the first few in a card, all of them in a sheet. */
export function StoreListSelector(props: StoreListSelectorProps) {
  const { storeData, HeaderIcon, translate: texts } = props;
  // Whatever follows a spread overrides it: each row gets its own store, and the sheet shows
  // headerTitleForViewAll where the card shows headerTitle. Separators come before each row but
  // the first, so three stores have two. The storeId serves as key and has to be unique within
  // storeData.
  return (
    <>
      <CardView testID="vw_store_selector_List_container" style={styles.card} shadowStyle={styles.shadow}>
        <View testID="vw_storeSelection_headerContainer">
          <View testID="vw_storeSelection_header" style={styles.header}>
            <HeaderIcon />
            <Text testID="vw_storeSelection_header_title" style={styles.headerTitle}>
              {props.headerTitle}
            </Text>
          </View>
        </View>
        <View style={styles.rows}>
          {storeData.map((store, index) => (
            <Fragment key={store.storeId}>
              {index > 0 && <ItemSeparator />}
              <StoreOption {...props} store={store} />
            </Fragment>
          ))}
        </View>
        {props.showViewAll && (
          <View testID="vw_storeSelection_footer">
            <TouchableOpacity
              {...identified('vw_list_footer')}
              style={styles.footer}
              onPress={props.handleViewAllStores}
            >
              <Text testID="vw_footer_title" style={styles.footerTitle}>
                {props.footerLabel}
              </Text>
            </TouchableOpacity>
          </View>
        )}
      </CardView>
      <BottomSheetStoreSearchSelector
        {...props}
        headerTitle={props.headerTitleForViewAll}
        itemRow={({ item }) => <StoreOption {...props} store={item} />}
        searchBarPlaceHolder={texts.StoreSelector_searchBox_placeholder}
        noResultTitle={texts.SearchProduct_noResult_text}
        noResultSubTitle={texts.StoreSelector_popup_noSearchResult_subtitle1}
        noResultSubTitle2={texts.StoreSelector_popup_noSearchResult_subtitle2}
        confirmButtonTitile={texts.StoreSelector_popup_confirmBtn_text}
        clearAllButtonTitle={texts.ProductFilter_clearAll}
      />
    </>
  );
}
