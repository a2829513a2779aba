import { inTab } from '@/config/tabPath';
import { stackViews, views } from '@/config/views';
import { useNavigate } from '@/hooks/useNavigate';

/** From a screen outside the tabs. */
export function useGoToSellMore() {
  const { RedirectToView } = useNavigate();
  return () => {
    const { route, params } = inTab(stackViews.activityTab, views.activity, views.sellMore);
    RedirectToView(route, params);
  };
}
