/*
 * Reads the must-have targets from the activity state, undefined while there are none, and opens
 * the detail view with the whole pressed target as its parameter.
 */
import { views } from '@/config/routes/views';
import type { MustHaveTarget } from '@/features/activities/types';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

export function useBestSellerProducts() {
  const { RedirectToView } = useNavigate();

  return {
    mustHaveList: useAppSelector(state => state.activity.mustHaveProducts?.data),
    handleBestSellerSelection: (heroSKUData: MustHaveTarget) => RedirectToView(views.heroSkuDetail, { heroSKUData }),
  };
}
