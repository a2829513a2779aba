/*
 * Lays out the part of the checkout that follows the products: prices, savings, discounts, points,
 * payment choice, order note and the closing links. The figures come ready from
 * `useProductSummaryList`, while the payment state and the handlers come from the `checkout`
 * object passed in. Country flags decide which blocks appear and where the payment selector
 * stands.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ProductPriceSummary, RewardPointsLabel, Text, Title, WavyBorder } from '@/components/atoms';
import { useEnv } from '@/config/build';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { CheckoutTag } from '@/features/checkout/components/CheckoutTag';
import { OrderNoteField } from '@/features/checkout/components/OrderNoteField';
import { PaymentMethod } from '@/features/checkout/components/PaymentMethod';
import { PaymentMethodSelector } from '@/features/checkout/components/PaymentMethodSelector';
import type { Checkout } from '@/features/checkout/hooks/useCheckout';
import { useProductSummaryList } from '@/features/checkout/hooks/useProductSummaryList';
import { useTranslate } from '@/hooks';

import { ContinueShopping, TermsLine, Wave, WelcomeTag } from './OrderPieces';
import { styles } from './styles';

interface ProductSummaryListProps {
  checkout: Checkout;
  /**
   * Passed straight to `useProductSummaryList`, which builds the price rows.
   */
  showDeposits: boolean;
  /**
   * The caller supplies the finished button, so this component knows nothing of what pressing it
   * does.
   */
  button: ReactNode;
}

/** What the order costs and earns, how it is paid, and the way on. */
export function ProductSummaryList({ checkout, showDeposits, button }: ProductSummaryListProps) {
  const { Translate } = useTranslate();
  const { isPoland, priceNoticeCheckoutTag } = useLocalFeatureFlag();
  const takesNote = addFeatureForCountry('orderNote', useEnv().API_SITE_ID);
  // `saving` and `onlineDiscount` are turned into booleans before they guard their blocks: a bare
  // 0 or empty string would itself be rendered, and React Native fails on text outside a `Text`.
  const { rows, saving, onlineDiscount, pointsTag } = useProductSummaryList(showDeposits);
  const { offersCard, hasDigitalPayments, mode, setMode } = checkout.paymentMethod;
  // Built once and placed at one of two spots: before the welcome tag, or for Poland after the
  // offers card between two bands. The two conditions are opposites, so it appears exactly once.
  const selector = <PaymentMethodSelector {...checkout.paymentMethodSelector} isPlain={isPoland} />;

  return (
    <View style={styles.summary}>
      <View style={styles.inset}>
        <Title title={Translate.CheckoutView_Summary} textStyle={styles.heading} testID="vw_title_checkout_summary" />
        <WavyBorder style={styles.border} />
        <ProductPriceSummary data={rows} />
      </View>
      {!!saving && (
        <RewardPointsLabel
          title={`${Translate.Product_You_Save}:`}
          value={saving}
          style={styles.saving}
          textStyle={styles.savingText}
        />
      )}
      {!!onlineDiscount && (
        <CheckoutTag
          kind="discount"
          isHtml
          description={onlineDiscount}
          numberOfLines={3}
          testID="checkout_fixed_online_discount"
        />
      )}
      {!isPoland && selector}
      <WelcomeTag />
      {pointsTag && <CheckoutTag kind="points" {...pointsTag} testID="checkout_points" />}
      {offersCard && <PaymentMethod selectedPaymentMode={mode} setSelectedPaymentMode={setMode} />}

      {isPoland && <View style={styles.band} />}
      {isPoland && selector}
      {!hasDigitalPayments && <Wave />}
      {takesNote && <OrderNoteField />}
      {isPoland && <View style={styles.band} />}

      {button}
      <ContinueShopping onPress={checkout.handleContinueShopping} />
      {priceNoticeCheckoutTag && (
        <Text testID="txt_price_notice_text" style={styles.notice}>
          {Translate.checkout_price_notice}
        </Text>
      )}
      <TermsLine />
    </View>
  );
}
