import { useState } from 'react';

import { lastRewardChoices } from '@/features/orders/placing/sentOrders';
import { useAppStore } from '@/state/hooks';

/** A try after one that got no answer opens with what was chosen for that one. */
export function useLastChoices() {
  const { getState } = useAppStore();
  const [choices] = useState(() => lastRewardChoices(getState()));
  return choices;
}
