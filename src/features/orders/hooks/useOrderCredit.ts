/*
 * Gives a component the loader of the order credit, as the same object while dispatchApi stays the
 * same.
 */
import { useMemo } from 'react';

import { getOrderCreditAction } from '@/features/orders/orderCredit';
import { useReduxApi } from '@/hooks/useReduxApi';

export function useOrderCredit() {
  const { dispatchApi } = useReduxApi();
  return useMemo(() => ({ getOrderCredit: () => dispatchApi(getOrderCreditAction) }), [dispatchApi]);
}
