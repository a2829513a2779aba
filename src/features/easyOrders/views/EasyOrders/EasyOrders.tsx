/*
 * Lists past orders with a filter sheet, and opens the detail screen of the order whose button is
 * pressed. `useEasyOrder` supplies the orders, the paging and the filter state. The filter header
 * opens the sheet, the sheet's Show results changes the request in the hook, and the newly loaded
 * orders come back through the same `list`. Only the id goes on to the detail screen, which finds
 * the order by itself.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ActivityIndicator, View } from 'react-native';

import { Loader, PriceWithVatBar, SafeView, Text } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { EmptyList, EmptyResult, PrivacyPolicyFooter } from '@/components/molecules';
import { FilterHeader, Header, MultiFilterBottomSheet, PagingFlatList } from '@/components/organisms';
import { AppImagesId } from '@/config/constants/images';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { useBrowseProducts } from '@/features/catalogue/hooks/useBrowseProducts';
import { useEasyOrder } from '@/features/easyOrders/hooks/useEasyOrder';
import { OrderProducts } from '@/features/orders/components/OrderProducts';
import { reorderStyles as styles } from '@/features/orders/components/reorderStyles';
import { onlineOrderStatus } from '@/features/orders/history/orderFacts';
import type { OrderRecord } from '@/features/orders/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppImage } from '@/hooks/useAppImage';
import { color } from '@/theme';
import { getFormattedDateString } from '@/utils/dates';

/**
 * Gets its texts, currency format and flags from hooks, so the order is all that `renderRow` has
 * to pass.
 */
function Row({ order }: { order: OrderRecord }) {
  const { Translate: texts } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  // The detail screen picks its date by the same flag; change both together, or a row and its
  // detail may show different dates.
  const { Order_EasyOrders: isOfSalesHistory } = useFeatureFlagHook();
  const { RedirectToView } = useNavigate();
  // A missing `itemCount` and one of 0 both fall back to the number of `items`, and without those
  // to 0: no count and three items read as 3.
  return (
    <OrderProducts
      date={getFormattedDateString(isOfSalesHistory ? order.deliveryDate : order.orderDate)}
      price={currencyFormat(order.deliveryPrice)}
      showUpdatedLayoutForOrderProductPrice
      totalProducts={`${order.itemCount || order.items?.length || 0} ${texts.Order_Content_Products}`}
      onlineOrder={onlineOrderStatus(order.orderType, texts)}
      title={texts.EasyOrders_order_again}
      onPress={() => RedirectToView(views.easyOrderDetail, { orderId: order.id })}
    />
  );
}

/**
 * Handed to `EmptyList` as its content, next to the `loadState` of the orders.
 */
function NoOrders() {
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  // `useBrowseProducts` is a hook and its result is the handler. It may stand in the markup
  // because this component has no earlier return, so it runs on each render.
  return (
    <EmptyResult
      imageSource={getAppImagesById(AppImagesId.EmptyOrdersImage)}
      noResultTitle={texts.EasyOrder_empty_result_title}
      noResultSubTitle={texts.EasyOrder_empty_result_description}
      showButton
      buttonTitle={texts.EasyOrder_empty_result_button_title}
      onButtonClick={useBrowseProducts()}
    />
  );
}

/**
 * This function and the three constants after it are made once, outside the component, so the list
 * gets the same props on each render. Ids become text because list keys must be strings.
 */
const idOf = ({ id }: OrderRecord) => String(id);
const renderRow = ({ item }: { item: OrderRecord }) => <Row order={item} />;
/**
 * Uses the style without a band, as this screen has no `AddAllBand` at its foot.
 */
const scrollToTop = { enabled: true, style: styles.toTopWithoutBand };
/**
 * Go by the value and not the name: it hands `disabled` to `maintainVisibleContentPosition`.
 */
const keepsOffset = { disabled: true };

/** The store's past orders, each with a button to order it again. As a screen of its own it has a header. */
export function EasyOrders() {
  // `params` can be missing when the list is not opened as a route with parameters, hence the
  // optional access below.
  const { params } = useRoute<RouteProp<RouteParameters, 'EasyOrders'>>();
  const { Translate: texts } = useTranslate();
  const list = useEasyOrder();

  // The filter header and the price bar need at least one order; an empty list keeps just the two
  // headings. For Mexico `orderCount` is the number of orders left after narrowing, so it agrees
  // with the rows.
  const head = (
    <>
      <View style={styles.head}>
        <Text style={styles.heading}>{texts.EasyOrders_your_previous_orders}</Text>
        <Text style={styles.note}>{texts.EasyOrders_an_easy_way_to_repeat_orders_today}</Text>
      </View>
      {list.ordersList.length > 0 && (
        <>
          <FilterHeader
            resultCounts={list.orderCount}
            resultText={texts.OrderHistory_order_count_label}
            translate={texts}
            badgeCount={list.badgeCount}
            onFilterButtonClick={list.onShowFilterModal}
            showWavyBorder
          />
          <PriceWithVatBar title={texts.HomeView_price_with_vat_text} />
        </>
      )}
    </>
  );

  // The header depends on `showBackButton` being given, not on its value: false shows it too.
  // `loadMore` is undefined for Mexico, so reaching the end of the list loads nothing there.
  // `dataLoading` swaps the footer for a spinner, while `isLoading` drives the separate `Loader`.
  // The sheet is rendered at all times and opens through `visible`, which comes with `list.sheet`.
  return (
    <SafeView style={styles.screen}>
      {params?.showBackButton !== undefined && (
        <Header isLeftContainer isTextContainer headerText={texts.Easy_orders_previous_orders} />
      )}
      <PagingFlatList
        {...identified('order_history_FlatList')}
        data={list.ordersList}
        keyExtractor={idOf}
        renderItem={renderRow}
        ListHeaderComponent={head}
        ListEmptyComponent={
          <EmptyList isCompact loadState={list.loadState}>
            <NoOrders />
          </EmptyList>
        }
        ListFooterComponent={
          <View style={styles.endWithoutBand}>
            {list.dataLoading ? <ActivityIndicator size="large" color={color._0073DA} /> : <PrivacyPolicyFooter />}
          </View>
        }
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.001}
        maintainVisibleContentPosition={keepsOffset}
        scrollToTop={scrollToTop}
      />
      <MultiFilterBottomSheet
        {...list.sheet}
        title={texts.EasyOrders_FilterBy_button}
        showButtonTitle={texts.EasyOrders_show_results}
        clearButtonTitle={texts.EasyOrders_clear_filter}
      />
      <Loader loading={list.isLoading} />
    </SafeView>
  );
}
