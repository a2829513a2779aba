import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useEffectEvent } from 'react';
import { shallowEqual } from 'react-redux';

import { useEnv } from '@/config/build';
import { ToastType } from '@/config/codes/toastTypes';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { views } from '@/config/routes/views';
import { useOrderCredit } from '@/features/orders/hooks/useOrderCredit';
import { isCreditBlocked } from '@/features/session/stores/credit';
import { isCreditOverdue } from '@/features/stores/credit/creditFigures';
import { type CreditStanding, creditToasts, toastsAboutStore } from '@/features/stores/credit/creditToasts';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { toasts } from '@/hooks/toasts/toasts';
import { useToast } from '@/hooks/toasts/useToast';
import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/types';

function standingOf({ store, order, user }: RootState): CreditStanding {
  const { storeId, salesBlockStatus, afhStore, showCredit } = store.currentStore;
  const { overdue, block, limit, used } = order.orderCredit ?? {};
  const { storeType } = store;
  const { loginstatus } = user;
  return { storeId, salesBlockStatus, afhStore, showCredit, storeType, overdue, block, limit, used, loginstatus };
}

/** Draws nothing: raises the toasts about the store's credit and blocks, each when its reason is new. */
export function CreditBlock() {
  const { API_SITE_ID } = useEnv();
  const { Translate } = useTranslate();
  const { showToast } = useToast();
  const { RedirectToView } = useNavigate();
  const { getOrderCredit } = useOrderCredit();
  const hasOrderCredit = useFeatureIsOn(growthBookFeatureFlags.CREDIT_MANAGEMENT);
  const standing = useAppSelector(standingOf, shallowEqual);
  const { storeId, salesBlockStatus, afhStore, showCredit, block, limit, used, loginstatus } = standing;
  const isOverdue = isCreditOverdue(standing, standing);

  const check = useEffectEvent((kind: keyof ReturnType<typeof creditToasts>) => {
    const toast = creditToasts(standing, API_SITE_ID, Translate)[kind];
    if (toast) showToast(toast);
  });
  const handleCreditBlock = useEffectEvent(async () => {
    if (!hasOrderCredit || !isCreditBlocked(await getOrderCredit())) return;
    showToast({
      type: ToastType.CREDIT_BLOCK_ERROR,
      customProps: { onReviewCreditPress: () => RedirectToView(views.myStores) },
    });
  });

  // A hidden Home misses the empty credit between two stores, so another store is a reason by itself.
  // biome-ignore-start lint/correctness/useExhaustiveDependencies: their changes are the signals.
  useEffect(() => check('usage'), [storeId, limit, used, block, salesBlockStatus, afhStore, showCredit]);
  useEffect(() => check('salesBlock'), [storeId, block, salesBlockStatus, loginstatus]);
  useEffect(() => check('overdue'), [storeId, isOverdue]);
  // biome-ignore-end lint/correctness/useExhaustiveDependencies: see above.
  useEffect(() => void handleCreditBlock(), []);
  // Some wait until they are closed, and the next user of the phone must not find them.
  useEffect(() => () => toasts.withdraw(toastsAboutStore), []);

  return null;
}
