/*
 * Shows a split basket as a `SectionList` with one section per part, each with its own header,
 * lines and price summary. `splitOrderParts` turns the basket into those sections, and every
 * section object doubles as the props of its header and footer. Below the last part, a shared
 * footer holds the points, the single order button and the terms. The scroll offset is tracked
 * beside the list for the scroll-to-top button.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useMemo, useRef } from 'react';
import { SectionList, View } from 'react-native';

import { PriceWithVatBar, TermsConditions, Text } from '@/components/atoms';
import { PrivacyPolicyFooter, ScrollToTop, SplitOrderSummaryList } from '@/components/molecules';
import { SplitOrderType } from '@/config/constants/orders';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { CheckoutTag } from '@/features/checkout/components/CheckoutTag';
import { PlaceOrderButton } from '@/features/checkout/components/PlaceOrderButton';
import type { Checkout } from '@/features/checkout/hooks/useCheckout';
import { earnsPoints, estimatedPointsOf, splitPointsText } from '@/features/checkout/points';
import { type SplitOrderPart, splitOrderParts } from '@/features/checkout/summary';
import { isRewardsProductAdded } from '@/features/redeemedRewards/rewardCounts';
import { useCurrencyFormatter, useTranslate } from '@/hooks';
import { followScroll } from '@/hooks/scrolling/followScroll';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';
import type { CartProduct } from '@/pricing/basket/types';
import { useAppSelector } from '@/state/hooks';
import { barHeight, share } from '@/theme';

import {
  ContinueShopping,
  DeliveryTerms,
  Gifts,
  keyOf,
  ProductCount,
  renderLine,
  TermsLine,
  Wave,
  WelcomeTag,
} from './OrderPieces';
import { styles } from './styles';

/**
 * The part's type goes to `DeliveryTerms` as the warehouse, so each header shows the cut-off time
 * of its own part. Any order type other than snack gets the beverages title. The gifts listed here
 * belong to the part as a whole; those tied to one line are drawn with that line.
 */
function PartHeader({ orderType, type, quantity, freeProducts }: SplitOrderPart) {
  const { Translate } = useTranslate();
  return (
    <>
      <Text testID={`txt_split_order_title_${orderType}`} style={[styles.section, styles.partHeading]}>
        {orderType === SplitOrderType.snack
          ? Translate.Checkout_split_snack_order_title
          : Translate.Checkout_split_beverages_order_title}
      </Text>
      <DeliveryTerms warehouse={type} />
      <ProductCount count={quantity} />
      <View style={styles.inset}>
        <PriceWithVatBar title={Translate.HomeView_price_with_vat_text} style={styles.vatBar} />
      </View>
      <Gifts gifts={freeProducts} />
    </>
  );
}

/**
 * The summary is spread first, so the props named after it win. Two of its values are also handed
 * on under other names: `totalSave` as `totalDiscount` and `contractualDiscount` as
 * `totalContractualDiscount`.
 */
function PartSummary({ orderType, summary, data }: SplitOrderPart) {
  const { Translate } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  // Used twice: passed on as it is, and given to the check for reward products among this part's
  // lines.
  const freeGoodRewardFlag = useFeatureIsOn(growthBookFeatureFlags.FREE_GOOD_REWARD_PRODUCT);
  return (
    <SplitOrderSummaryList
      {...summary}
      totalDiscount={summary.totalSave}
      totalContractualDiscount={summary.contractualDiscount}
      orderType={orderType}
      translate={Translate}
      currencyFormat={currencyFormat}
      freeGoodRewardFlag={freeGoodRewardFlag}
      isFreeGoodsPresent={isRewardsProductAdded(freeGoodRewardFlag, data)}
    />
  );
}

function SplitFooter({ checkout }: { checkout: Checkout }) {
  const { Translate: texts } = useTranslate();
  const { pointFormat } = useCurrencyFormatter();
  // Read from the basket's checkout summary, not added up from the parts, because the one button
  // places both orders.
  const amount = useAppSelector(state => state.productCart.summaryDataValues.checkoutSummary.finalAmount);
  // An order that earns nothing yields 0, which the `points > 0` test below turns into no tag at
  // all.
  const points = useAppSelector(state => (earnsPoints(state) ? estimatedPointsOf(state) : 0));
  return (
    <View style={styles.end}>
      <WelcomeTag />
      {points > 0 && (
        <CheckoutTag
          kind="points"
          description={splitPointsText(points, { texts, pointFormat })}
          numberOfLines={2}
          testID="checkout_points"
        />
      )}
      <Wave />
      <PlaceOrderButton
        title={texts.CheckoutView_PlaceOrder}
        amount={amount}
        disabled={checkout.placeOrderDisabled}
        onPress={checkout.handlePlaceOrder}
        testID="btn_place_order"
      />
      <ContinueShopping onPress={checkout.handleContinueShopping} />
      <TermsConditions content={texts.Checkout_Terms_and_Conditions} style={styles.terms} />
      <TermsLine ending="." />
      <PrivacyPolicyFooter />
    </View>
  );
}

/** The two orders of a split basket, with one button for both. */
export function SplitOrderProducts({ checkout }: { checkout: Checkout }) {
  const { Translate } = useTranslate();
  const basket = useAppSelector(state => state.productCart);
  // Rebuilt only when the basket slice changes. Without the memo the list would get new section
  // objects on every render, scrolling state included, and would have to go through its rows
  // again.
  const parts = useMemo(() => splitOrderParts(basket), [basket]);
  // Shared with `ScrollToTop`, which is told that this is a section list: a `SectionList` scrolls
  // by `scrollToLocation`, not by the `scrollToOffset` of a `FlatList`.
  const list = useRef<SectionList<CartProduct, SplitOrderPart>>(null);
  const { lastOffset, onScroll } = useLastOffset();

  // `scrollEventThrottle` stands after the spread of `followScroll`, so 50 holds even if the
  // spread brings a value of its own. Sticky headers are switched off explicitly because iOS turns
  // them on by default. `ScrollToTop` comes after the list so that it is drawn over it.
  return (
    <>
      <SectionList
        ref={list}
        testID="checkout_split_list"
        sections={parts}
        keyExtractor={keyOf}
        renderItem={renderLine}
        renderSectionHeader={({ section }) => <PartHeader {...section} />}
        renderSectionFooter={({ section }) => <PartSummary {...section} />}
        ListHeaderComponent={
          <View style={styles.strip}>
            <CheckoutTag
              kind="delivery"
              description={Translate.Checkout_split_order_common_delivery_title_desc}
              numberOfLines={2}
              style={styles.dashed}
              testID="split_order"
            />
          </View>
        }
        ListFooterComponent={<SplitFooter checkout={checkout} />}
        {...followScroll(onScroll)}
        scrollEventThrottle={50}
        initialNumToRender={5}
        windowSize={5}
        stickySectionHeadersEnabled={false}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      <ScrollToTop isSectionList scrollRef={list} lastOffset={lastOffset} style={{ bottom: barHeight - share(8) }} />
    </>
  );
}
