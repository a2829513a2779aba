/*
 * Shows the card form with the notice and the pay button inside its scrolling content, and a
 * second, floating button when `useStripePGView` asks for one. That hook holds the form's state
 * and gets the button's position through `measureButton`, which runs on layout and on scroll.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms';
import { PlaceOrderButton } from '@/features/checkout/components/PlaceOrderButton';
import { StripePaymentGateway } from '@/features/checkout/components/StripePaymentGateway';
import type { Checkout } from '@/features/checkout/hooks/useCheckout';
import { useStripePGView } from '@/features/checkout/hooks/useStripePGView';
import { useTranslate } from '@/hooks';

import { styles } from './styles';

/** Paying by card. It is no route: the checkout shows it in place of its list. */
export function StripePaymentGatewayView({ checkout }: { checkout: Checkout }) {
  const { PaymentMethodTranslations: texts } = useTranslate();
  const { gateway, amount, buttonRef, showFloatingButton, measureButton, handleSubmit, handleLinkClick } =
    useStripePGView(checkout);
  // Both buttons share these props, so amount, disabled state and handler cannot drift apart.
  const button = {
    title: texts.stripe_cta_label,
    amount,
    disabled: checkout.placeOrderDisabled,
    onPress: handleSubmit,
  };

  // `collapsable={false}` keeps the wrapping view in the native tree. Android may otherwise
  // flatten it away, and the ref would have nothing to measure.
  return (
    <>
      <StripePaymentGateway gateway={gateway} onScroll={measureButton}>
        <Text testID="txt_collection_notice" style={styles.notice}>
          {`${texts.read_and_accept_txt} `}
          <Text testID="link_for_collection_notice" style={styles.link} onPress={handleLinkClick}>
            {texts.link_txt}
          </Text>
        </Text>
        <View ref={buttonRef} collapsable={false} onLayout={measureButton}>
          <PlaceOrderButton {...button} />
        </View>
      </StripePaymentGateway>
      {showFloatingButton && <PlaceOrderButton {...button} isFloating />}
    </>
  );
}
