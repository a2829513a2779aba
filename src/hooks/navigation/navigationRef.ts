import { createNavigationContainerRef, type NavigationContainerRef } from '@react-navigation/native';

import type { ParametersOf, RouteName, RouteParameters } from '@/config/routes/routeParameters';
import { inTab } from '@/config/routes/tabPath';
import { modalViews, stackViews, views } from '@/config/routes/views';
import { recorder } from '@/platform/recorder';
import { isClosingLeft } from '@/platform/window';
import { StorageService } from '@/state/storage/StorageService';
import type { RootState } from '@/state/types';

import { goToNews } from './goTo';

/** The app's navigation container, for code outside screens. Not ready until it is drawn. */
export const navigationRef = createNavigationContainerRef<RouteParameters>();

const replaced = new WeakSet<NavigationContainerRef<RouteParameters>>();

/**
 * For the container, which hands itself out at every drawing. A phone can draw the app anew before the old screens have
 * gone: those never take the navigation back, and take away only their own.
 */
export function holdNavigation(container: NavigationContainerRef<RouteParameters> | null): () => void {
  const { current } = navigationRef;
  if (!container || replaced.has(container)) return () => {};
  if (current && current !== container) replaced.add(current);
  navigationRef.current = container;
  return () => {
    if (navigationRef.current === container) navigationRef.current = null;
  };
}

/** The route that the user sees: inside the main tabs, the tab's own screen. */
export const getCurrentRoute = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

/** A popup about a tapped push message is open: what lies under it must not move. */
export function isNotificationPopupOnTop(): boolean {
  const params = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.params : undefined;
  return !!params && 'modalId' in params && params.modalId === modalViews.notificationModalView;
}

const gates = new Set<string>([views.loginTermsAndCondition, views.storeSelection]);

const rootRoutes = () => (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];

/** The main tabs are open, maybe under other pages. */
export const areTabsOpen = (): boolean => rootRoutes().some(({ name }) => name === views.MainTab);

/** New terms or the first choice of a store wait for the user, maybe under a document that was opened from there. */
export function isGateOpen({ user, store }: Pick<RootState, 'user' | 'store'>): boolean {
  const last = rootRoutes().findLast(({ name }) => gates.has(name) || name === views.MainTab);
  if (last) return gates.has(last.name);
  // The way back from the choice leads to the log-in, and the user is still signed in.
  return user.loginstatus && store.stores.length > 1 && StorageService.getLocalItem('storeSelector') === true;
}

/** A link can start the app on a screen outside the tabs. Nothing lies below it then. */
export function isAlone(): boolean {
  const [only, ...others] = rootRoutes();
  return only !== undefined && others.length === 0 && only.name !== views.MainTab;
}

export function navigateToScreen<Name extends RouteName>(name: Name, ...[params]: ParametersOf<Name>): void {
  if (isClosingLeft()) return;
  if (navigationRef.isReady()) navigationRef.dispatch(goToNews(name, params));
  recorder.startPage(name);
}

export function navigateHome(): void {
  const { route, params } = inTab(stackViews.homeTab, views.home);
  navigateToScreen(route, params);
}
