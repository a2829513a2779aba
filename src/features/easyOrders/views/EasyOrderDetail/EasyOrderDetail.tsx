/*
 * Shows what can still be had of a past order, with buttons that add all of it to the basket.
 * `EasyOrderDetail` calls `useEasyOrderDetail` once and hands the whole result to `Lines` or,
 * without any lines, to `NoLines`. A press on add goes back into the hook, which sets `dialog`,
 * and that decides whether the conflict question or the modal with the added count lies over the
 * screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import {
  ButtonRightArrow,
  PriceWithVatBar,
  ProductDisplayCountCard,
  SafeView,
  Text,
  WavyBorder,
} from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { AddAllToBasketModal, CheckoutProductCard, EmptyList, EmptyResult } from '@/components/molecules';
import { Header, PagingFlatList } from '@/components/organisms';
import { AppImagesId } from '@/config/constants/images';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { useLanguage } from '@/content/useLanguage';
import { BasketQuestion } from '@/features/basket/components/adding/BasketQuestion';
import { ListLoader } from '@/features/catalogue/components/lists/ListLoader';
import { useEasyOrderDetail } from '@/features/easyOrders/hooks/useEasyOrderDetail';
import { AddAllBand } from '@/features/orders/components/AddAllBand';
import { reorderStyles as styles } from '@/features/orders/components/reorderStyles';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';

/**
 * Follows the hook's return value, so a renamed or removed field shows up as a type error in both
 * bodies.
 */
type Detail = ReturnType<typeof useEasyOrderDetail>;

/**
 * Kept outside the component so that the list gets the same object on each render.
 */
const scrollToTop = { enabled: true, style: styles.toTop };

/**
 * The list with its heading and two add buttons, one at the end of the list and one in the band
 * below it. Without the default, a missing `date` would put the word 'undefined' into the heading.
 */
function Lines({ lines, date = '', totalQuantity, showAddAllToBasketPopup }: Detail) {
  const { Translate: texts } = useTranslate();
  const { currencyFormat, decimalFormat } = useCurrencyFormatter();
  const { currentLanguageCode } = useLanguage();
  // Both buttons run the same handler and share `testID`; only the id of the touchable part tells
  // them apart in a test.
  const addAll = (testID: string) => (
    <ButtonRightArrow
      title={texts.EasyOrders_easy_orders_add_all_to_basket}
      onPress={showAddAllToBasketPopup}
      testID="btn_browseProductBtn"
      touchableOpacityTestID={testID}
    />
  );

  // The product id is enough as a key, because `easyOrderLines` makes one line per catalogue entry
  // even when the order names a product twice. The heading belongs to the list and scrolls with
  // it, while `AddAllBand` is a sibling outside it.
  return (
    <View style={styles.screen}>
      <PagingFlatList
        {...identified('order_history_FlatList')}
        data={lines}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CheckoutProductCard
            data={item}
            style={styles.card}
            testID={String(item.id)}
            translate={texts}
            currencyFormat={currencyFormat}
            currentLanguageCode={currentLanguageCode}
          />
        )}
        ListHeaderComponent={
          <>
            <View style={styles.head}>
              <Text style={styles.heading}>{`${texts.EasyOrders_your_orders_from} ${date}`}</Text>
              <Text style={styles.note}>{texts.EasyOrders_only_available_products_and_promotions_are_visible}</Text>
              <ProductDisplayCountCard
                productsCount={decimalFormat(totalQuantity)}
                resultText={texts.Order_Content_Products}
              />
              <WavyBorder style={styles.border} />
            </View>
            <PriceWithVatBar title={texts.HomeView_price_with_vat_text} />
          </>
        }
        ListFooterComponent={<View style={styles.end}>{addAll('btn_browseProductBtn')}</View>}
        bounces={false}
        scrollToTop={scrollToTop}
      />
      <AddAllBand>{addAll('btn_browseProductButton')}</AddAllBand>
    </View>
  );
}

/**
 * Takes the place of `Lines` while loading, after a failure, and when nothing of the order can be
 * had today, which includes an order whose products are all sold out.
 */
function NoLines({ isLoading, loadState, redirectToAllProducts }: Detail) {
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  // Must come before the empty result: until order and prices are there `lines` can be empty
  // without meaning that nothing is left.
  if (isLoading) return <ListLoader />;
  return (
    <EmptyList loadState={loadState}>
      <EmptyResult
        imageSource={getAppImagesById(AppImagesId.EmptyOrdersImage)}
        noResultTitle={texts.EasyOrders_Easy_order_unhappy_title}
        noResultSubTitle={texts.EasyOrders_Easy_order_unhappy_description}
        showButton
        buttonTitle={texts.EasyOrders_Easy_order_unhappy_Btn}
        onButtonClick={redirectToAllProducts}
        btnContainer={styles.endWithoutBand}
      />
    </EmptyList>
  );
}

/** A past order as it can be ordered today. */
export function EasyOrderDetail() {
  const { params } = useRoute<RouteProp<RouteParameters, 'EasyOrderDetail'>>();
  const { Translate: texts } = useTranslate();
  // Called here and not in the two bodies, so `dialog` is kept when the lines come or go and one
  // body replaces the other.
  const detail = useEasyOrderDetail(params.orderId);
  const { dialog, hide } = detail;

  // The dialogs are told apart by their key and not by its value, so an added count of 0 still
  // opens the modal. `onReplace` needs no `hide`, since `startNewOrder` overwrites the question
  // with its outcome; `onKeep` only closes it and leaves the basket alone.
  return (
    <SafeView testID="easy-order-detail" style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={texts.EasyOrdersDetail_title} />
      {detail.lines.length > 0 ? <Lines {...detail} /> : <NoLines {...detail} />}
      {dialog && 'conflict' in dialog && (
        <BasketQuestion about={dialog.conflict} translate={texts} onReplace={detail.startNewOrder} onKeep={hide} />
      )}
      {dialog && 'added' in dialog && (
        <AddAllToBasketModal
          visible
          translate={texts}
          totalCount={dialog.added}
          onGoToBasket={detail.goToBasket}
          onContinueShoppingClick={detail.redirectToAllProducts}
          onCloseModal={hide}
        />
      )}
    </SafeView>
  );
}
