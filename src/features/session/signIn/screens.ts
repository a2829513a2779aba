import { CommonActions } from '@react-navigation/native';

import type { ParametersOf, RouteName } from '@/config/routes/routeParameters';
import { dialogs, views } from '@/config/routes/views';
import { navigateToScreen, navigationRef } from '@/hooks/navigation/navigationRef';
import { forgetWaysOn, leavePlaces } from '@/platform/window';

/** Nothing tells of a change that was refused, so it waits a second at most. */
const nextScreen = () =>
  new Promise<void>(resolve => {
    function end() {
      stopListening();
      clearTimeout(timer);
      resolve();
    }
    const stopListening = navigationRef.addListener('state', end);
    const timer = setTimeout(end, 1000);
  });

/** Opens a screen in place of all others, and resolves when those are gone. */
export async function resetToScreen<Name extends RouteName>(
  name: Name,
  ...parameters: ParametersOf<Name>
): Promise<void> {
  if (!navigationRef.isReady()) return;
  leavePlaces();
  const isOpen = nextScreen();
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params: parameters[0] ?? {} }] }));
  await isOpen;
}

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/**
 * Takes away what lies below the page that is shown, which keeps all that it holds, and what would have led on from
 * there. A dialog may lie over it.
 */
export function closeScreensBelow(): void {
  forgetWaysOn();
  const state = rootState();
  if (!state) return;
  const routes = state.routes.slice(state.routes.findLastIndex(({ name }) => !dialogs.has(name)));
  navigationRef.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
}

/** The way back from a screen for who is not signed in. After a sign-out nothing may lie below it. */
export function leaveSignedOut(): void {
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else resetToScreen(views.welcome);
}

/** Opens what stands between a sign-in and the tabs. The way back from there must not lead to those of the last one. */
export function openGate<Name extends RouteName>(name: Name, ...parameters: ParametersOf<Name>): void {
  if (rootState()?.routes.some(route => route.name === views.MainTab)) resetToScreen(name, ...parameters);
  else navigateToScreen(name, ...parameters);
}
