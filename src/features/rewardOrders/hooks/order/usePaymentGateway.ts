/*
 * Links the web view of the payment page with the order flow. Messages from the page are read into
 * events, which open a document, end the checkout or, at the first load, send the order into the
 * page as a script call.
 */
import { useRef } from 'react';

import { readPageMessage } from '@/features/rewardOrders/order/paymentPage';
import type { OrderOutcome } from '@/features/rewardOrders/types';
import type { WebViewHandle, WebViewMessage } from '@/platform/webView';
import type { PaymentGatewayOrder } from '@/pricing/loyalty/paymentGatewayOrder';
import { asScript } from '@/utils/texts';

export interface PaymentGatewayProps {
  url: string;
  /** Asked once, when the page has loaded. */
  getOrderPayload: () => PaymentGatewayOrder;
  onCompleteCheckout: (outcome: OrderOutcome) => void;
  handleNavigation: (index: number, enableAcceptButton: boolean) => void;
  /** The phone has ended the page, with whatever stood in it. */
  onPageLost: () => void;
}

export function usePaymentGateway({ url, getOrderPayload, onCompleteCheckout, handleNavigation }: PaymentGatewayProps) {
  const webViewRef = useRef<WebViewHandle>(null);
  // A ref, as the mark must outlast renders without causing one. A newly mounted page starts
  // unmarked and gets its order again.
  const hasLoaded = useRef(false);

  function handleOnMessage(message: WebViewMessage) {
    // A message that yields no event passes through all three checks without effect.
    const event = readPageMessage(message, url);
    if (event?.kind === 'document') handleNavigation(event.index, false);
    if (event?.kind === 'ended') onCompleteCheckout(event.outcome);
    // Later loads are the page's own steps.
    if (event?.kind === 'loaded' && !hasLoaded.current) {
      // Marked before the order is asked for, so a further loaded message cannot start the page a
      // second time.
      hasLoaded.current = true;
      const order = getOrderPayload();
      webViewRef.current?.inject(`initiateWebView(${asScript(order)})`);
    }
  }

  return { webViewRef, handleOnMessage };
}
