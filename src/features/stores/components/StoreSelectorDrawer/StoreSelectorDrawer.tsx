/*
 * Puts together a searchable bottom sheet of stores, a confirm button as its footer and a warning
 * popup beside it. It keeps no state: the selection, the search and the open or closed state come
 * in as props, and presses go back through the handlers. Choosing a row only selects a store, and
 * nothing is confirmed until the footer's button calls handleConfirmStore. With
 * isStorePointerDrawer the rows also show points, and stores that only order can't be chosen.
 */
import { View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { permissions } from '@/config/constants/stores';
import type { Store } from '@/features/session/types';
import { BottomSheetStoreSearchSelector } from '@/features/stores/components/BottomSheetStoreSearchSelector';
import { JiraWarningPopup } from '@/features/stores/components/JiraWarningPopup';
import { StoreOption, type StoreOptionProps } from '@/features/stores/components/StoreOption';
import type { StoreSearch } from '@/features/stores/hooks/useStoreSearch';

import { PointsRow } from './PointsRow';
import { styles } from './styles';

/**
 * onPressCheckStatus is left out because callers of the drawer pass the same handler as
 * handleCheckStatusPress.
 */
interface StoreSelectorDrawerProps extends StoreSearch, Omit<StoreOptionProps, 'onPressCheckStatus'> {
  storeList: readonly Store[];
  showDrawer: boolean;
  onStorePopupClose?: () => void;
  currentSelectedStore?: Store;
  handleConfirmStore: () => void;
  isButtonDisabled?: boolean;
  isLoading?: boolean;
  isRenderSearchBox?: boolean;
  headerTitle?: string;
  /** The stores are to receive points, which those that only order can't. */
  isStorePointerDrawer?: boolean;

  /**
   * Left unset, the warning popup stays hidden. The two handlers below serve its closing and its
   * confirmation.
   */
  showConfirmationPopUp?: boolean;
  closeConfirmationModal?: () => void;
  handleJiraRegistrationValidation?: () => void;
  handleCheckStatusPress?: (store: Store) => void;
}

/**
 * The case doesn't matter, so "do" counts like "DO". A store without permissions gives undefined
 * and counts as one that does more than order.
 */
const onlyOrders = (store: Store) => store.permissions?.toUpperCase() === permissions.DO;

/** Lets the user pick one of the stores. */
export function StoreSelectorDrawer(props: StoreSelectorDrawerProps) {
  const { storeList, isStorePointerDrawer = false, isRenderSearchBox = false, translate: texts } = props;
  // Renames the status handler to what the rows expect. All other props travel along, and
  // StoreOption picks out those it needs.
  const options: StoreOptionProps = { ...props, onPressCheckStatus: props.handleCheckStatusPress };

  // The spread comes first so that the props after it win. Two filters put the stores that only
  // order last and keep the order within each group: with 1 only ordering, 1, 2, 3 becomes 2, 3,
  // 1. They make a new array and leave storeList as it is. The confirm button loses its shadow
  // whenever it is disabled.
  return (
    <>
      <BottomSheetStoreSearchSelector
        {...props}
        headerTitle={props.headerTitle ?? texts.MyProfileView_your_stores}
        allStores={[...storeList.filter(store => !onlyOrders(store)), ...storeList.filter(onlyOrders)]}
        showStoreDropDown={props.showDrawer}
        selectedStore={props.currentSelectedStore}
        itemRow={({ item }) =>
          isStorePointerDrawer ? (
            <PointsRow {...options} store={item} canReceive={!onlyOrders(item)} />
          ) : (
            <StoreOption {...options} store={item} />
          )
        }
        isRenderSearchBox={isRenderSearchBox}
        searchBarPlaceHolder={texts.StoreSelector_searchBox_placeholder}
        noResultTitle={texts.SearchProduct_noResult_text}
        noResultSubTitle={texts.StoreSelector_popup_noSearchResult_subtitle1}
        noResultSubTitle2={texts.StoreSelector_popup_noSearchResult_subtitle2}
        renderFooter={() => (
          <View testID="vw_store_drawer_search_selector_footer" style={styles.footer}>
            <ButtonRightArrow
              title={texts.StoreSelector_popup_confirmBtn_text}
              onPress={props.handleConfirmStore}
              disabled={props.isButtonDisabled}
              isLoading={props.isLoading}
              hideShadow={props.isButtonDisabled}
              touchableOpacityTestID="btn_ConfirmStore"
            />
          </View>
        )}
      />
      <JiraWarningPopup
        visible={!!props.showConfirmationPopUp}
        headerText={texts.Verification_Personal_Documentation}
        messageText={texts.Verification_access_jira_process_desc}
        confirmationText={texts.Verification_check_validation_status}
        onConfirm={props.handleJiraRegistrationValidation}
        onCloseModal={props.closeConfirmationModal}
      />
    </>
  );
}
