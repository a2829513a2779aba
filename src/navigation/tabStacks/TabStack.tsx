import { createNativeStackNavigator, type NativeStackNavigatorProps } from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';

import { leaveAfterWindows } from '@/navigation/leaveAfterWindows';
import { Page, pages } from '@/navigation/pages';

const Stack = createNativeStackNavigator();

export interface StackScreen {
  name: string;
  getComponent: () => ComponentType;
  /** Screens without one draw their own. */
  header?: ReactElement;
  initialParams?: object;
}

/**
 * To go to a screen that is open in the stack returns to it, wherever the way there begins. The first screen never
 * stands on another one, not even where the tab was opened at a later screen.
 */
const returnToOpenScreens: NativeStackNavigatorProps['UNSTABLE_router'] = router => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options);
    const returning = { ...action, payload: { ...action.payload, pop: true } };
    const next = router.getStateForAction(state, returning, options);
    if (next?.stale !== false || next.routes.at(-1)?.name !== options.routeNames[0]) return next;
    return { ...next, index: 0, routes: next.routes.slice(-1) };
  },
});

const screenOptions = { animation: 'slide_from_right', gestureEnabled: false } as const;

/** The stack of a main tab, which starts with its first screen. */
export function TabStack({ screens }: { screens: StackScreen[] }) {
  return (
    <Stack.Navigator
      {...pages}
      screenOptions={screenOptions}
      UNSTABLE_router={returnToOpenScreens}
      screenListeners={leaveAfterWindows}
    >
      {screens.map(({ header, ...screen }) => (
        <Stack.Screen
          key={screen.name}
          {...screen}
          options={header ? { header: ({ route }) => <Page id={route.key}>{header}</Page> } : { headerShown: false }}
        />
      ))}
    </Stack.Navigator>
  );
}
