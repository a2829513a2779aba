/*
 * Reads the first-position challenge from the activity state and gives a handler that opens its
 * view without parameters.
 */
import { views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

export function useFirstPositionChallenge() {
  const { RedirectToView } = useNavigate();

  return {
    firstPositionData: useAppSelector(state => state.activity.firstPositionData),
    handleFirstPositionModal: () => RedirectToView(views.activitySellMoreFPChallenge),
  };
}
