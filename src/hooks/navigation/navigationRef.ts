import { createNavigationContainerRef } from '@react-navigation/native';

import type { ParametersOf, RouteName, RouteParameters } from '@/config/routes/routeParameters';
import { inTab } from '@/config/routes/tabPath';
import { modalViews, stackViews, views } from '@/config/routes/views';
import { recorder } from '@/platform/recorder';

import { goTo } from './goTo';

/** The app's navigation container, for code outside screens. Not ready until it is drawn. */
export const navigationRef = createNavigationContainerRef<RouteParameters>();

/** The route that the user sees: inside the main tabs, the tab's own screen. */
export const getCurrentRoute = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

/** A popup about a tapped push message is open: what lies under it must not move. */
export function isNotificationPopupOnTop(): boolean {
  const params = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.params : undefined;
  return !!params && 'modalId' in params && params.modalId === modalViews.notificationModalView;
}

const gates = new Set<string>([views.loginTermsAndCondition, views.storeSelection]);

/**
 * New terms or the first choice of a store wait for the user, maybe under a document that was opened from there. On an
 * iPhone such a screen stays in the stack when it is done with, below the main tabs.
 */
export function isGateOpen(): boolean {
  const routes = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];
  const last = routes.findLast(({ name }) => gates.has(name) || name === views.MainTab);
  return last !== undefined && gates.has(last.name);
}

export function navigateToScreen<Name extends RouteName>(name: Name, ...[params]: ParametersOf<Name>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(goTo(name, params));
  recorder.startPage(name);
}

export function navigateHome(): void {
  const { route, params } = inTab(stackViews.homeTab, views.home);
  navigateToScreen(route, params);
}
