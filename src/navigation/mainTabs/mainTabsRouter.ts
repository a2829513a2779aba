import type { BottomTabNavigatorProps } from '@react-navigation/bottom-tabs';

import { stackViews } from '@/config/routes/views';

const tabs = new Set<unknown>(Object.values(stackViews));

/** A message or a link can name a tab that the store in use does not have. It leads Home, not nowhere. */
export const mainTabsRouter: BottomTabNavigatorProps['UNSTABLE_router'] = router => ({
  getStateForAction(state, action, options) {
    const { type, payload } = action;
    const name = type === 'NAVIGATE' && payload && 'name' in payload ? payload.name : undefined;
    const isMissing = tabs.has(name) && options.routeNames.every(route => route !== name);
    const found = isMissing ? { ...action, payload: { name: stackViews.homeTab } } : action;
    return router.getStateForAction(state, found, options);
  },
});
