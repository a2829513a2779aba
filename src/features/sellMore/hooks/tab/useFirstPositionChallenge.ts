import { useEffect } from 'react';

import { views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

import { useActivitySellMoreData } from './useActivitySellMoreData';

export function useFirstPositionChallenge() {
  const { getFirstPositionPerfectStore } = useActivitySellMoreData();
  const { RedirectToView } = useNavigate();

  useEffect(() => {
    getFirstPositionPerfectStore();
  }, [getFirstPositionPerfectStore]);

  return {
    firstPositionData: useAppSelector(state => state.activity.firstPositionData),
    handleFirstPositionModal: () => RedirectToView(views.activitySellMoreFPChallenge),
  };
}
