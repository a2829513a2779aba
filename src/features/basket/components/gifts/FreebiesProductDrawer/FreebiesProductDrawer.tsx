/*
 * Lets the user pick gifts up to the promotion's limit and confirm them. `FreebiesProductDrawer`
 * mounts `Sheet` only while the drawer is shown. `Sheet` takes the picks from
 * `useFreebiesProductDrawer`, draws a row for each and sends every quantity change back to the
 * hook. Once the limit is used up, the same flag changes the status line, locks further adding and
 * brings up the confirm bar.
 */
import { TouchableOpacity, View } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';
import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { PagingFlatList } from '@/components/organisms/PagingFlatList';
import { FreebiesProductCardInfo } from '@/features/basket/components/gifts/FreebiesProductCardInfo';
import { giftRowHeight } from '@/features/basket/components/gifts/FreebiesProductCardInfo/styles';
import { useFreebiesProductDrawer } from '@/features/basket/hooks/useFreebiesProductDrawer';
import type { YListFreeGoods } from '@/pricing/promotions/types';
import type { Translations } from '@/translations/useTranslation';

import { roomForBar, standing, styles } from './styles';

interface FreebiesProductDrawerProps {
  showFreeBiesDrawer: boolean;
  onCloseDrawer: () => void;
  /**
   * Its `freeProductQty` is both the target named in the status line and the key that ties a sheet
   * to one limit.
   */
  freeProductsFromYListData: YListFreeGoods;
  translate: Translations['Translate'];
  currentLanguageCode: string;
}

/**
 * Lives for one visit: closing the drawer unmounts it, and any local state of its hook goes with
 * it.
 */
function Sheet({
  freeProductsFromYListData: offer,
  onCloseDrawer,
  translate,
  currentLanguageCode,
}: FreebiesProductDrawerProps) {
  // The rows draw the hook's list rather than the offer, so they show picks that are not confirmed
  // yet.
  const drawer = useFreebiesProductDrawer(offer);
  const { freeProductsData: picks, isMaxLimitConsumed: isComplete } = drawer;
  // With 2 of 3 units picked this reads 2, the first text, 3, the second text, parted by single
  // spaces. An exclamation mark is added when the limit is reached.
  const status = [
    drawer.freeBiesQuantity,
    translate.FreebiesProducts_BottomDrawer_OutOfText,
    offer.freeProductQty,
    translate.FreebiesProducts_BottomDrawer_selectedText,
  ].join(' ');

  // The picks are confirmed first, while the sheet is still mounted, and only then is the drawer
  // told to close. The close icon, the back button and the backdrop call `onCloseDrawer` alone, so
  // they leave without confirming.
  function confirm() {
    drawer.onConfirmClick();
    onCloseDrawer();
  }

  // The list asks for the height of its rows plus the bar: three gifts need 3 × 32 + 26 = 122
  // shares. If the sheet's maximum height leaves less, the list shrinks and scrolls. The bar lies
  // over the bottom of the list, and the padding at the end of the content lets the last row
  // scroll clear of it.
  return (
    <View style={styles.sheet}>
      <View style={styles.top}>
        <View testID="freebies_Product_drawerHeaderContainer" style={styles.header}>
          <Text testID="freebies_Product_header_title" style={styles.title}>
            {translate.FreebiesProducts_BottomDrawer_HeaderTitle}
          </Text>
          <TouchableOpacity testID="freebies_Product_closeIcon" hitSlop={12} onPress={() => onCloseDrawer()}>
            <Icon type={Icon.Types.AntDesign} name="close" style={styles.close} />
          </TouchableOpacity>
        </View>
        <Text testID="freebies_Product_subTitle" style={styles.text}>
          {translate.FreebiesProducts_BottomDrawer_Header_SubTitle}
        </Text>
        <WavyBorder style={styles.border} />
        <View
          testID="freebies_Product_quantityStatusContainer"
          style={[styles.status, isComplete ? standing.chosen : standing.open]}
        >
          <Icon
            type={Icon.Types.MaterialIcons}
            name={isComplete ? 'check-circle' : 'lock-outline'}
            style={[styles.statusIcon, isComplete && styles.green]}
            testID="freebies_Product_img_targetLock_icon"
          />
          <Text testID="freebies_Product_quantityStatus_Text" style={[styles.text, styles.statusText]}>
            {isComplete ? `${status}!` : status}
          </Text>
        </View>
      </View>
      {/* The bar's room is kept all the time: rows that move under the finger get the wrong presses. */}
      <View style={[styles.list, { height: picks.length * giftRowHeight + roomForBar }]}>
        <PagingFlatList
          {...identified('vw_freeProductsDrawer_freeProducts_flatList')}
          data={picks}
          keyExtractor={({ product }) => String(product.id)}
          renderItem={({ item }) => (
            <FreebiesProductCardInfo
              item={item.product}
              addBtnTitle={translate.OrderView_product_catalogue_add_to_basket}
              onQuantityChange={drawer.onQuantityChange}
              isMaxLimitConsumed={isComplete}
              currentLanguageCode={currentLanguageCode}
            />
          )}
          contentContainerStyle={styles.listContent}
          bounces={false}
          showsVerticalScrollIndicator={false}
        />
      </View>
      {isComplete && (
        <View testID="vw_freeProducts_drawer_confirmBtnContainer" style={styles.bar}>
          <ButtonRightArrow
            title={translate.Profile_delete_confirm_btn}
            onPress={confirm}
            testID="btn_freeProducts_drawer_confirmButton"
            viewTestID="btn_freeProducts_drawer_confirmButton"
          />
        </View>
      )}
    </View>
  );
}

/** Where the store picks the gifts of one promotion. Each visit starts from what was confirmed last. */
export function FreebiesProductDrawer(props: FreebiesProductDrawerProps) {
  // Without `isShown` there is no sheet, so reopening builds a new one. The key does the same
  // while the drawer is open: if the limit changes from 3 to 2, the sheet is rebuilt and does not
  // carry on with picks made for 3.
  const { showFreeBiesDrawer: isShown, onCloseDrawer, freeProductsFromYListData: offer } = props;
  return (
    <BottomSheetModal
      isVisible={isShown}
      onBackButtonPress={onCloseDrawer}
      onBackdropPress={onCloseDrawer}
      testID="freebies_Product_bottomSheetModal"
    >
      {isShown && <Sheet key={offer.freeProductQty} {...props} />}
    </BottomSheetModal>
  );
}
