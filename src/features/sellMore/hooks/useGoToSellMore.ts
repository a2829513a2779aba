/*
 * Returns a function that builds the path to the sell-more view inside the activity tab and goes
 * there when called.
 */
import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';

/** From a screen outside the tabs. */
export function useGoToSellMore() {
  const { RedirectToView } = useNavigate();
  return () => {
    const { route, params } = inTab(stackViews.activityTab, views.activity, views.sellMore);
    RedirectToView(route, params);
  };
}
