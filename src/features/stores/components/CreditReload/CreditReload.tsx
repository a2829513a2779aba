import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useEffectEvent, useRef } from 'react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useOrderCredit } from '@/features/orders/hooks/useOrderCredit';
import { useStoreCredit } from '@/features/stores/hooks/useStoreCredit';
import { useAppSelector } from '@/state/hooks';

/**
 * Draws nothing. A sign-in empties the credit record; after a silent one in the basket or the checkout the screens stay,
 * and this loads it again for them.
 */
export function CreditReload() {
  const { getOrderCredit } = useOrderCredit();
  const { reloadCredit } = useStoreCredit();
  const hasOrderCredit = useFeatureIsOn(growthBookFeatureFlags.CREDIT_MANAGEMENT);
  const resets = useAppSelector(({ order }) => order.resets);
  const known = useRef(resets);

  const reload = useEffectEvent(() => {
    if (hasOrderCredit) getOrderCredit();
    reloadCredit();
  });
  useEffect(() => {
    if (resets === known.current) return;
    known.current = resets;
    reload();
  }, [resets]);

  return null;
}
