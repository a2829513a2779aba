/*
 * Draws the checkout of an order as one scrolling list: a header with the delivery and the gifts,
 * the product lines, and a footer with deposits, returns, the money summary and the button. The
 * lines and the amounts come from the foods half of the basket in the store. A press on the button
 * either goes to the checkout's own handler or, when the delivery already has an order, only opens
 * a notice. The button in the footer and the floating one share the same properties, so they act
 * alike.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';

import { Title } from '@/components/atoms';
import {
  EstimatedDelivery,
  PrivacyPolicyFooter,
  ScrollToTop,
  SystemInfoDescription,
  ToastMessageModal,
} from '@/components/molecules';
import { YourDeposits } from '@/components/organisms';
import { useEnv } from '@/config/build';
import { salesRouteTypeBrazil } from '@/config/byMarket/delivery';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { PlaceOrderButton } from '@/features/checkout/components/PlaceOrderButton';
import type { Checkout } from '@/features/checkout/hooks/useCheckout';
import { useFloatingButton } from '@/features/checkout/hooks/useFloatingButton';
import { shownDeliveryDate } from '@/features/orders/placing/orderFacts';
import { useFeatureFlagHook, useTranslate } from '@/hooks';
import type { CartProduct } from '@/pricing/basket/types';
import { images } from '@/resources/images';
import { useAppSelector } from '@/state/hooks';
import { barHeight, share } from '@/theme';
import { getFormattedDateString } from '@/utils/dates';

import { DeliveryTerms, Gifts, keyOf, ProductCount, renderLine } from './OrderPieces';
import { ProductSummaryList } from './ProductSummaryList';
import { styles } from './styles';

/**
 * Draws the delivery in one of several ways. The plain estimate appears only if neither the terms
 * nor the message without a day apply; those two don't exclude each other and can appear together.
 */
function OrderHeader({ hasOrderPlaced, isVanSales }: { hasOrderPlaced: boolean; isVanSales: boolean }) {
  const { Translate } = useTranslate();
  const { checkOutEstimatedDeliveryMsg: namesNoDay, estimatedDelivery: mayLackDay } = useLocalFeatureFlag();
  const hasSplitRule = useAppSelector(state => Boolean(state.order.splitRule));
  const date = getFormattedDateString(useAppSelector(shownDeliveryDate));
  // Deposits are part of productsCount and are taken out here: 7 products with 2 deposits among
  // them are shown as 5.
  const count = useAppSelector(({ productCart }) => productCart.productsCount - productCart.depositCount);
  const gifts = useAppSelector(state => state.productCart.foodsProducts.freeProducts);
  const chosenGifts = useAppSelector(state => state.productCart.cartProducts.selectedFreeProductsFromYList);
  // A split rule is enough for the terms. Without one, a missing date leads to them only under the
  // mayLackDay flag; otherwise the plain estimate is drawn even with an empty date.
  const showsTerms = hasSplitRule || (mayLackDay && !date);

  return (
    <>
      <View style={styles.inset}>
        <Title title={Translate.CheckoutView_your_order} textStyle={styles.heading} testID="vw_title_your_order" />
      </View>
      {!showsTerms && !namesNoDay && (
        <EstimatedDelivery title={Translate.CheckoutView_Estimated_Delivery} date={date} style={styles.inset} />
      )}
      {namesNoDay && (
        <>
          <EstimatedDelivery
            title={Translate.CheckoutView_Estimated_Delivery_Msg}
            isCheckOutEstimatedDeliveryMsgVisible
            style={styles.message}
          />
          <View style={styles.rule} />
        </>
      )}
      {hasOrderPlaced && (
        <SystemInfoDescription
          source={images.WarningIconBlack}
          isSourceVisible
          imageStyle={styles.warningPicture}
          title={Translate.Checkout_toast_message_modal_title}
          titleStyle={isVanSales && styles.warningTitle}
          description={Translate.Checkout_toast_message_modal_subtitle}
          textStyle={isVanSales ? undefined : styles.warningText}
          numberOfLines={3}
          style={styles.warning}
          testID="order_already_placed"
        />
      )}
      {showsTerms && <DeliveryTerms warehouse={mayLackDay ? undefined : 'Internal'} />}
      <ProductCount count={count} />
      <Gifts gifts={gifts} />
      <Gifts gifts={chosenGifts ?? []} />
    </>
  );
}

/**
 * Deposits and returned products use the same component but have separate conditions: showDeposits
 * governs the first, the store's returnAllowed the second, and an empty list hides either. The
 * double negation matters, since a bare length of 0 would be rendered as text outside a Text,
 * which React Native refuses.
 */
function HandedBack({ showDeposits }: { showDeposits: boolean }) {
  const { Translate } = useTranslate();
  const { depositData, depositCount, returnableProducts, productReturnsCount } = useAppSelector(
    state => state.productCart,
  );
  const returnAllowed = useAppSelector(state => state.store.currentStore.returnAllowed);
  const returns = returnableProducts.cartproducts;
  return (
    <>
      {showDeposits && !!depositData?.length && (
        <YourDeposits isCheckout translate={Translate} deposits={depositData} depositCount={depositCount} />
      )}
      {returnAllowed && returns.length > 0 && (
        <YourDeposits
          isCheckout
          isProductReturn
          translate={Translate}
          deposits={returns}
          productReturnsCount={productReturnsCount}
        />
      )}
    </>
  );
}

/** An order for one warehouse as one list, with its summary at the end. `place` is how far it was scrolled. */
export function CheckoutProducts({ checkout, place }: { checkout: Checkout; place: { current: number } }) {
  const { Translate } = useTranslate();
  const { priceNoticeCheckoutTag } = useLocalFeatureFlag();
  const lines = useAppSelector(state => state.productCart.foodsProducts.cartproducts);
  const summary = useAppSelector(state => state.productCart.foodSummaryDataValue.checkoutSummary);
  // Until an estimate has arrived the empty object stands in for it, so hasOrderPlaced is false
  // and a press goes to the checkout's handler.
  const { hasOrderPlaced = false, routeType } =
    useAppSelector(state => state.order.estimatedDeliveryDate?.internal) ?? {};
  const { isRouteTypeVanSales } = salesRouteTypeBrazil(routeType, useEnv().API_SITE_ID);
  // Only a total of exactly 0 hides the deposits; a negative total still shows them when the
  // feature is on.
  const showDeposits = useFeatureFlagHook().Basket_Deposits && summary.depositTotal !== 0;
  // The ref and the listeners belong to the same FlatList: the hook follows its scrolling to
  // decide whether the button floats. The place object comes from the caller, so the position can
  // outlive this component.
  const { list, listeners, isFloating, lastOffset } = useFloatingButton<CartProduct>(place);
  const [isNoticeOpen, setNoticeOpen] = useState(false);

  // One set of properties for both buttons. With hasOrderPlaced a press sends nothing: it opens
  // the notice, and closing that doesn't place the order either.
  const button = {
    title: checkout.paymentMethod.hasDigitalPayments
      ? Translate.RewardOrderSummary_continue
      : Translate.CheckoutView_PlaceOrder,
    amount: summary.finalAmount,
    hasNotice: priceNoticeCheckoutTag,
    disabled: checkout.placeOrderDisabled,
    onPress: hasOrderPlaced ? () => setNoticeOpen(true) : checkout.handlePlaceOrder,
  };
  // Kept as an element and not as an inline component: a function created on each render would
  // count as a new component type, so React would remount the footer and a field in it would lose
  // its focus.
  const footer = (
    <View style={styles.end}>
      <HandedBack showDeposits={showDeposits} />
      <ProductSummaryList checkout={checkout} showDeposits={showDeposits} button={<PlaceOrderButton {...button} />} />
      <PrivacyPolicyFooter />
    </View>
  );

  // Without lines both the footer and the floating button are absent, so an empty basket offers no
  // way to order here. The arrow to the top stands higher while the button floats, at 14 instead
  // of -8, to stay clear of it.
  return (
    <>
      <FlatList
        {...listeners}
        ref={list}
        testID="checkout_list"
        data={lines}
        keyExtractor={keyOf}
        renderItem={renderLine}
        ListHeaderComponent={<OrderHeader hasOrderPlaced={hasOrderPlaced} isVanSales={isRouteTypeVanSales} />}
        ListFooterComponent={lines.length > 0 ? footer : null}
        scrollEventThrottle={50}
        windowSize={7}
        // Android would take the focus from the note when the keyboard pushes it out of sight.
        removeClippedSubviews={false}
        keyboardShouldPersistTaps="handled"
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      <ScrollToTop
        scrollRef={list}
        lastOffset={lastOffset}
        style={{ bottom: barHeight + share(isFloating ? 14 : -8) }}
      />
      {isFloating && lines.length > 0 && <PlaceOrderButton {...button} isFloating testID="place_order_button" />}
      <ToastMessageModal
        visible={isNoticeOpen}
        title={Translate.Checkout_toast_message_modal_title}
        message={Translate.Checkout_toast_message_modal_subtitle}
        isRouteTypeVanSales={isRouteTypeVanSales}
        onCloseModal={() => setNoticeOpen(false)}
      />
    </>
  );
}
