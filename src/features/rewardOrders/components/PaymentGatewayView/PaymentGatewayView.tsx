/*
 * Shows the payment page inside a web view. The address is wrapped into HTML by pageAround, and
 * messages from the page go to the handler of usePaymentGateway.
 */
import { useMemo } from 'react';

import { CustomKeyboardAvoidingView } from '@/components/atoms/CustomKeyboardAvoidingView';
import { identified } from '@/components/atoms/identified';
import { type PaymentGatewayProps, usePaymentGateway } from '@/features/rewardOrders/hooks/order/usePaymentGateway';
import { pageAround } from '@/features/rewardOrders/order/paymentPage';
import { isIPhone } from '@/platform/isIPhone';
import { WebView } from '@/platform/webView';

/** The page on which missing points are paid in money. */
export function PaymentGatewayView(props: PaymentGatewayProps) {
  const { webViewRef, handleOnMessage } = usePaymentGateway(props);
  // Keeps the same source object while the address is unchanged; a new one on each render could
  // load the page again in the middle of a payment.
  const source = useMemo(() => ({ html: pageAround(props.url) }), [props.url]);
  return (
    <CustomKeyboardAvoidingView enabled={!isIPhone()}>
      <WebView
        {...identified('webView_payment_gateway')}
        accessible
        ref={webViewRef}
        source={source}
        onRestart={props.onPageLost}
        onMessage={handleOnMessage}
      />
    </CustomKeyboardAvoidingView>
  );
}
