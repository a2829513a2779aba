import { CommonActions } from '@react-navigation/native';

import type { ParametersOf, RouteName } from '@/config/routes/routeParameters';
import { navigateToScreen, navigationRef } from '@/hooks/navigation/navigationRef';
import { isIPhone } from '@/platform/isIPhone';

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

/**
 * Opens a screen in place of all others, and resolves when those are gone. On an iPhone it opens over them, as
 * everywhere in the app.
 */
export async function resetToScreen<Name extends RouteName>(
  name: Name,
  ...parameters: ParametersOf<Name>
): Promise<void> {
  if (!navigationRef.isReady()) return;
  const isOpen = nextScreen();
  if (isIPhone()) navigateToScreen(name, ...parameters);
  else navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params: parameters[0] ?? {} }] }));
  await isOpen;
}
