import { CommonActions } from '@react-navigation/native';
import { Platform } from 'react-native';

import type { ParametersOf, RouteName } from '@/config/routeParameters';
import { navigateToScreen, navigationRef } from '@/hooks/navigationRef';

/** Opens a screen in place of all others. On an iPhone it opens over them, as everywhere in the app. */
export function resetToScreen<Name extends RouteName>(name: Name, ...parameters: ParametersOf<Name>): void {
  if (!navigationRef.isReady()) return;
  if (Platform.OS === 'ios') navigateToScreen(name, ...parameters);
  else navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params: parameters[0] ?? {} }] }));
}
