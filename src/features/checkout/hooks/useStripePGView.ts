import { useMemo, useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ContentTag } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { orderTotal } from '@/features/orders/placing/requestList';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { barHeight } from '@/theme';

import type { Checkout } from './useCheckout';
import { useStripePaymentGateway } from './useStripePaymentGateway';

export function useStripePGView({ payAndOrder, onBackClick }: Pick<Checkout, 'payAndOrder' | 'onBackClick'>) {
  const gateway = useStripePaymentGateway(onBackClick);
  const { RedirectToView } = useNavigate();
  const { getState } = useAppStore();
  const productCart = useAppSelector(state => state.productCart);
  const amount = useMemo(() => orderTotal({ ...getState(), productCart }), [getState, productCart]);
  const buttonRef = useRef<View>(null);
  const [isButtonInView, setButtonInView] = useState(false);
  const tabBarTop = useWindowDimensions().height - useSafeAreaInsets().bottom - barHeight;

  return {
    gateway,
    amount,
    buttonRef,
    showFloatingButton: gateway.isReady && !isButtonInView,
    /** After a scroll, and when the form's own button has found its place. */
    measureButton: () =>
      buttonRef.current?.measureInWindow((_x, y, _width, height) =>
        setButtonInView(height > 0 && y + height <= tabBarTop),
      ),
    async handleSubmit() {
      if (await gateway.validate()) await payAndOrder(() => gateway.authorise(amount));
    },
    handleLinkClick: () =>
      RedirectToView(views.htmlContent, {
        contentTag: ContentTag.TERMS_AND_CONDITION,
        isCheckBoxVisible: false,
        checkBoxValue: false,
      }),
  };
}
