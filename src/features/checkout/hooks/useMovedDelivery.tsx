import { useEffect, useEffectEvent, useState } from 'react';

import { Text } from '@/components/atoms/Text';
import { ToastType } from '@/config/codes/toastTypes';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { categoriesConfigurationLoadedAction } from '@/features/catalogue/products/actions';
import { withMovedDelivery } from '@/features/checkout/delivery';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useToast } from '@/hooks/toasts/useToast';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { SourceSansProBold } from '@/theme';
import { getFormattedDateString } from '@/utils/dates';

const bold = { fontFamily: SourceSansProBold, fontWeight: '700' } as const;

/** Tells of a delivery that a passed cut-off has moved, each time the screen's loader goes. */
export function useMovedDelivery(isLoading: boolean): void {
  const { getState, dispatch } = useAppStore();
  const { showToast } = useToast();
  const { Translate } = useTranslate();
  const { isCutoffTimePassedCountry } = useLocalFeatureFlag();
  const estimate = useAppSelector(state => state.order.estimatedDeliveryDate);
  const [hasMoved, setMoved] = useState(false);

  useEffect(() => {
    const categories = isCutoffTimePassedCountry && estimate && !hasMoved && withMovedDelivery(getState());
    if (!categories) return;
    setMoved(true);
    dispatch(categoriesConfigurationLoadedAction(categories));
  }, [isCutoffTimePassedCountry, estimate, hasMoved, getState, dispatch]);

  const tell = useEffectEvent(() => {
    const message = (
      <Text>
        {`${Translate.DeliveryDate_has_changed_to} `}
        <Text style={bold}>{getFormattedDateString(estimate?.internal?.deliveryDate)}</Text>
      </Text>
    );
    showToast({ type: ToastType.NEWDELIVERYDATE, customProps: { message } });
  });
  useEffect(() => {
    if (hasMoved && !isLoading) tell();
  }, [hasMoved, isLoading]);
}
