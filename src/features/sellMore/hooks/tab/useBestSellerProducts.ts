import { useEffect } from 'react';

import { views } from '@/config/routes/views';
import type { MustHaveTarget } from '@/features/activities/types';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

import { useActivitySellMoreData } from './useActivitySellMoreData';

export function useBestSellerProducts() {
  const { getMustHaveProduct } = useActivitySellMoreData();
  const { RedirectToView } = useNavigate();

  useEffect(() => {
    getMustHaveProduct();
  }, [getMustHaveProduct]);

  return {
    mustHaveList: useAppSelector(state => state.activity.mustHaveProducts?.data),
    handleBestSellerSelection: (heroSKUData: MustHaveTarget) => RedirectToView(views.heroSkuDetail, { heroSKUData }),
  };
}
