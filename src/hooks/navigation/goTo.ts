import { CommonActions, type NavigationState } from '@react-navigation/native';

import { views } from '@/config/routes/views';

/** A navigator follows each record of a way down once only, so a way that is kept in a table would work one time. */
function anew(params: unknown): object | undefined {
  if (typeof params !== 'object' || params === null) return undefined;
  if (!('screen' in params)) return params;
  return 'params' in params ? { ...params, params: anew(params.params) } : { ...params };
}

/** Opens a route, or returns to it when it is open already. */
export const goTo = (name: string, params?: object) => CommonActions.navigate(name, anew(params), { pop: true });

/** They load when they open, and the back end adds to them while they stand. */
const histories = new Set<string>([views.orderHistory, views.pointsBreakdown, views.yourRewardsView]);

/**
 * The same for a way on that begins outside the screens, as with a message about an order. What it is about may be newer
 * than a history that is open already, so that one begins anew in its place.
 */
export const goToNews = (name: string, params?: object) => (state: NavigationState) => {
  const place = histories.has(name) ? state.routes.findLastIndex(route => route.name === name) : -1;
  if (place < 0) return goTo(name, params);
  return CommonActions.reset({ ...state, index: place, routes: [...state.routes.slice(0, place), { name, params }] });
};
