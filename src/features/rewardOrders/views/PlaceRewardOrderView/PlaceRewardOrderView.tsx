/*
 * Shows a reward order from its summary to the result. useRewardOrder holds the whole state, and
 * the view switches on it: while there is a payment gateway its page takes the place of the
 * summary, and the popups and the loader lie over either. Summary and Footer receive the same
 * order object, so they decide nothing about the order themselves.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon, Loader, PaymentGatewayView, SafeView } from '@/components/atoms';
import { CustomKeyboardAvoidingView } from '@/components/atoms/CustomKeyboardAvoidingView';
import { Banner, PrivacyPolicyFooter } from '@/components/molecules';
import { Header } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { RewardOrderSummary } from '@/features/rewardOrders/components/RewardOrderSummary';
import { StepIndicatorView } from '@/features/rewardOrders/components/StepIndicatorView';
import { SubmitButton } from '@/features/rewardOrders/components/SubmitButton';
import { type RewardOrderScreen, useRewardOrder } from '@/features/rewardOrders/hooks/order/useRewardOrder';
import { shareOfHeight } from '@/theme';

import { FailurePopup, SuccessPopup } from './Popups';
import { styles } from './styles';

export function PlaceRewardOrderView() {
  const order = useRewardOrder(useRoute<RouteProp<RouteParameters, 'PlaceRewardOrder'>>().params);
  // Popups and loader stand outside the choice, so a result can appear while the payment page is
  // still open. Switching to that page unmounts the summary, and its scroll state starts anew
  // afterwards.
  return (
    <SafeView style={styles.screen}>
      <Header
        isLeftContainer
        isTextContainer
        headerText={order.texts.RewardOrderSummary_header_title}
        onBackClick={order.onBack}
      />
      {order.paymentGateway ? (
        <>
          <StepIndicatorView index={1} />
          <PaymentGatewayView {...order.paymentGateway} />
        </>
      ) : (
        <Summary {...order} />
      )}
      <SuccessPopup visible={order.hasSucceeded} {...order.confirmationDelivery} />
      <FailurePopup {...order.failure} />
      <Loader loading={order.placingOrder} withModal={false} />
    </SafeView>
  );
}

/** While the end of a long summary is out of sight, a copy of its footer floats at the bottom. */
function Summary(order: RewardOrderScreen) {
  // Set from two sides: a change of content compares the full length with the window, before
  // anyone has scrolled, and scrolling then measures what is left below. With 1500 of content, 700
  // visible and 300 scrolled, 500 remain.
  const [isFloating, setFloating] = useState(false);
  const { height } = useWindowDimensions();
  // Keeps the floating copy clear of the system area at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  // The copy comes after the scrolling part and outside it, so it stays in place while the summary
  // moves. Both footers get the same order, so their buttons are enabled and disabled together.
  return (
    <>
      <CustomKeyboardAvoidingView>
        <RewardOrderSummary
          order={order}
          header={order.isStepperVisible && <StepIndicatorView index={order.stepIndex} />}
          footer={<Footer {...order} />}
          onContentSizeChange={(_, contentHeight) => setFloating(contentHeight > height)}
          onScroll={({ nativeEvent: { contentSize, layoutMeasurement, contentOffset } }) =>
            setFloating(contentSize.height - layoutMeasurement.height - contentOffset.y > shareOfHeight(2))
          }
        />
      </CustomKeyboardAvoidingView>
      {isFloating && (
        <View style={[styles.floating, { bottom }]}>
          <Footer {...order} />
        </View>
      )}
    </>
  );
}

/**
 * Defined once at the top level because Banner takes a component: one created inside Footer would
 * be a new type on each render and be mounted again.
 */
const Information = () => (
  <Icon type={Icon.Types.MaterialIcons} name="error-outline" style={styles.information} testID="error-outline" />
);

/**
 * The top-up banner appears only with money still due; an amount of zero leaves just the button
 * and the privacy footer.
 */
function Footer({ texts, canPlace, placeOrder, moneyDue }: RewardOrderScreen) {
  return (
    <>
      <View style={styles.footer}>
        <SubmitButton
          title={texts.RewardOrderSummary_Order_label}
          disabled={!canPlace}
          onPress={placeOrder}
          testID="place_reward_Order_Button"
        />
        {moneyDue > 0 && <Banner Icon={Information} title={texts.RewardOrderSummary_topup_description} />}
      </View>
      <PrivacyPolicyFooter />
    </>
  );
}
