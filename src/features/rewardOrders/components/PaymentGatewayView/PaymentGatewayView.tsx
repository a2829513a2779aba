import { useMemo } from 'react';

import { identified } from '@/components/atoms/identified';
import { type PaymentGatewayProps, usePaymentGateway } from '@/features/rewardOrders/hooks/order/usePaymentGateway';
import { pageAround } from '@/features/rewardOrders/order/paymentPage';
import { WebView } from '@/platform/webView';

/** The page on which missing points are paid in money. */
export function PaymentGatewayView(props: PaymentGatewayProps) {
  const { webViewRef, handleOnMessage } = usePaymentGateway(props);
  const source = useMemo(() => ({ html: pageAround(props.url) }), [props.url]);
  return (
    <WebView
      {...identified('webView_payment_gateway')}
      accessible
      ref={webViewRef}
      source={source}
      onMessage={handleOnMessage}
    />
  );
}
