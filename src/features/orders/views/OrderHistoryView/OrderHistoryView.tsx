/*
 * Shows the order history of the current store, with tabs, chart, filter sheet and invoice cards
 * around one list. useOrderHistory owns the tab, the filter and the pages of orders, while
 * useOrderHistoryDownload owns the invoice steps; the view only joins them. The selected tab also
 * feeds useOrderSetting, whose result each row needs. Pressing a row opens the order's own screen,
 * and its invoice button starts the request whose outcome InvoiceModals shows.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useRef } from 'react';
import { View } from 'react-native';

import { FlatList, Loader, SafeView } from '@/components/atoms';
import { EmptyList, EmptyResult, PrivacyPolicyFooter, ScrollToTop, YourOrdersTab } from '@/components/molecules';
import { Header, MultiFilterBottomSheet } from '@/components/organisms';
import { ORDER_MODE, ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { AppImagesId } from '@/config/constants/images';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';
import { isCE } from '@/features/orders/history/list/historyList';
import { useOrderSetting } from '@/features/orders/hooks/useOrderSetting';
import type { OrderRecord } from '@/features/orders/types';
import { useAppImage, useNavigate, useTranslate } from '@/hooks';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';
import { useStableHandler } from '@/hooks/useStableHandler';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

import { InvoiceModals } from './InvoiceModals';
import { ListHeading, WeeklyChart } from './ListHeading';
import { OrderRow } from './OrderRow';
import { styles } from './styles';
import { useOrderHistory } from './useOrderHistory';
import { useOrderHistoryDownload } from './useOrderHistoryDownload';

/** With more, the link to the privacy policy scrolls with the list. */
const rowsOnOneScreen = 5;

/**
 * The list wants string keys, so an id of 7 becomes '7'.
 */
const keyOf = ({ id }: OrderRecord) => String(id);

/**
 * A new key makes React mount OrderHistory afresh when the store changes. Without it, the hooks
 * below would carry the old store's choices, and any open invoice card, over to the new one. The
 * route may have no parameters, in which case permission is undefined.
 */
export function OrderHistoryView() {
  const { params } = useRoute<RouteProp<RouteParameters, 'OrderHistory'>>();
  // Tab, filter and chart belong to one store.
  return <OrderHistory key={useAppSelector(currentStoreId)} permission={params?.permission} />;
}

function OrderHistory({ permission }: { permission?: string }) {
  const { Translate, CalendarTranslation } = useTranslate();
  const { RedirectToView } = useNavigate();
  const { orders, selectedTab, ...history } = useOrderHistory(permission);
  const download = useOrderHistoryDownload();
  // Depends on selectedTab, so it has to follow useOrderHistory.
  const setting = useOrderSetting(selectedTab, permission);
  // Shared by the list and the ScrollToTop button, which scrolls through it.
  const list = useRef<FlashListRef<OrderRecord>>(null);
  const { lastOffset, onScroll } = useLastOffset();
  // Five rows leave the privacy footer fixed below the list; a sixth moves it into the list's own
  // footer. The two places test opposite conditions, so exactly one footer is drawn.
  const isLong = orders.length > rowsOnOneScreen;

  // selectedTab goes along with the id because useOrderContent decides by it where to look for the
  // order.
  const onOpen = useStableHandler(({ id }: OrderRecord) =>
    RedirectToView(views.orderDetail, { orderId: id, user_permissions: permission, selectedTab }),
  );
  // The download hook creates this function anew on each render. Handed over directly, it would
  // change renderItem each time and defeat the memo of OrderRow.
  const onInvoice = useStableHandler(download.handleGenerateInvoiceLink);
  // Whatever else a row comes to use from this scope must join the dependencies, or the rows would
  // keep an old value.
  const renderItem = useCallback(
    ({ item }: { item: OrderRecord }) => (
      <OrderRow order={item} setting={setting} onOpen={onOpen} onInvoice={onInvoice} />
    ),
    [setting, onOpen, onInvoice],
  );

  // The chart does not hang on the rows, so it can stay above an empty result, while the heading
  // and the scroll button need at least one order. The tiny end threshold means that loadMore is
  // called only when the scroll has all but reached the end. dataLoading shows the compact loader
  // at the foot of the list, and showsSpinner the separate one outside it.
  return (
    <SafeView style={styles.screen}>
      <Header
        isLeftContainer
        isTextContainer
        headerText={isCE(permission) ? Translate.AccountView_your_invoices : Translate.OrderHistory_header_text}
        headerTextStyle={styles.title}
      />
      {history.showsTabs && (
        <YourOrdersTab
          firstTabText={Translate.Order_history_online_orders}
          secondTabText={Translate.Order_history_delivered_orders}
          isSecondSelected={selectedTab !== ORDER_MODE.ONLINE}
          onOnlineOrders={() => history.onTabSelect(ORDER_MODE.ONLINE)}
          onDeliveredOrders={() => history.onTabSelect(ORDER_STATUS.DELIVERED)}
        />
      )}
      <View style={styles.list}>
        <FlatList
          ref={list}
          testID="order_history_FlatList"
          accessibilityLabel="order_history_FlatList"
          data={orders}
          keyExtractor={keyOf}
          renderItem={renderItem}
          ListHeaderComponent={
            <>
              {history.weeks && <WeeklyChart {...history.weeks} />}
              {orders.length > 0 && <ListHeading {...history} />}
            </>
          }
          ListEmptyComponent={
            <EmptyList loadState={history.loadState}>
              <NoOrders permission={permission} />
            </EmptyList>
          }
          ListFooterComponent={
            <>
              <Loader loading={history.dataLoading} withModal={false} type={Loader.Types.COMPACT} style={styles.more} />
              {isLong && <PrivacyPolicyFooter />}
            </>
          }
          onEndReached={history.loadMore}
          onEndReachedThreshold={0.001}
          onScroll={onScroll}
          bounces={false}
          showsVerticalScrollIndicator={false}
        />
        {orders.length > 0 && <ScrollToTop scrollRef={list} lastOffset={lastOffset} />}
      </View>
      {!isLong && <PrivacyPolicyFooter />}
      <MultiFilterBottomSheet
        {...history.sheet}
        title={Translate.EasyOrders_FilterBy_button}
        showButtonTitle={Translate.EasyOrders_show_results}
        clearButtonTitle={Translate.EasyOrders_clear_filter}
        translate={CalendarTranslation}
      />
      <Loader loading={history.showsSpinner} withModal={false} />
      <InvoiceModals {...download} />
    </SafeView>
  );
}

/**
 * Handed to EmptyList as its child, next to the load state. RedirectToView takes the view and its
 * parameters separately, so of inTab's result only `params` is used to reach the brands inside the
 * order tab.
 */
function NoOrders({ permission }: { permission?: string }) {
  const { Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const { RedirectToView } = useNavigate();
  return (
    <EmptyResult
      imageSource={getAppImagesById(AppImagesId.EmptyOrdersImage)}
      noResultTitle={Translate.OrderHistory_Empty_Description_title}
      noResultSubTitle={
        isCE(permission)
          ? Translate.OrderHistory_Empty_Description_msg_CE
          : Translate.OrderHistory_Empty_Description_msg
      }
      showButton
      buttonTitle={Translate.OrderHistory_Empty_Button_Title}
      onButtonClick={() =>
        RedirectToView(views.MainTab, inTab(stackViews.orderTab, views.order, views.browseBrands).params)
      }
    />
  );
}
