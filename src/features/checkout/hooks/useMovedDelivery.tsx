import { useEffect, useEffectEvent, useRef, useState } from 'react';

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

interface Situation {
  isLoading: boolean;
  /** The confirmation shows: it is told there only what the user has not heard yet. */
  isConfirmed: boolean;
  /** Where the press has moved the order. */
  movedTo?: string;
}

/** Tells of a delivery that a passed cut-off has moved, each time the screen's loader goes. */
export function useMovedDelivery({ isLoading, isConfirmed, movedTo }: Situation): void {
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

  const date = movedTo ?? (hasMoved ? estimate?.internal?.deliveryDate : undefined);
  const told = useRef<string>(undefined);
  const tell = useEffectEvent(() => {
    if (!date || (isConfirmed && told.current === date)) return;
    told.current = date;
    const message = (
      <Text>
        {`${Translate.DeliveryDate_has_changed_to} `}
        <Text style={bold}>{getFormattedDateString(date)}</Text>
      </Text>
    );
    showToast({ type: ToastType.NEWDELIVERYDATE, customProps: { message } });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another date is told again.
  useEffect(() => {
    if (!isLoading) tell();
  }, [date, isLoading]);
}
