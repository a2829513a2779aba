import type { RouteParameters } from '@/config/routes/routeParameters';
import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';

/** The way back from a game, a video or a survey, which lie outside the tabs. */
export function useOpenActivityTab(page: typeof views.games | typeof views.videos | typeof views.surveys) {
  const { RedirectToView } = useNavigate();
  return (params?: RouteParameters['Games']) => {
    const path =
      page === views.games
        ? inTab(stackViews.activityTab, views.activity, page, params)
        : inTab(stackViews.activityTab, views.activity, page);
    RedirectToView(path.route, path.params);
  };
}
