/*
 * Builds the app's one root stack from the route lists and ties it to what lies outside React's
 * tree: the navigation ref, the hardware back button, links and the session recorder. The
 * container hands its ref to `holdNavigation`, through which code without a hook can navigate.
 * Each change of its state is reported to the recorder.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { CatalogueContext, type CatalogueLoadingHandle } from '@/features/catalogue/hooks/loading/CatalogueContext';
import { getCurrentRoute, holdNavigation, navigationRef } from '@/hooks/navigation/navigationRef';
import { hardwareBack } from '@/platform/hardwareBack';
import { startSession } from '@/state/instrumentation';
import { theme } from '@/theme';

import { leaveAfterWindows } from './leaveAfterWindows';
import { confirmationRoutes, notificationRoute } from './modalRoutes';
import { pages } from './pages';
import { rootRoutes } from './rootRoutes';
import { useLinks } from './useLinks';

/**
 * Made once, outside the component: a new navigator on each render would be a new component type,
 * and every screen would lose its state.
 */
const Stack = createNativeStackNavigator<RouteParameters>();

/**
 * Swiping back is off for pages, so they are left through their own controls or the hardware
 * button.
 */
const pageOptions = { headerShown: false, gestureEnabled: false };
const splashOptions = { headerShown: false };
/** Shows where a header has round corners. */
const kitTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: theme.PRIMARY_BG_COLOR } };

/** Tells the recorder which screen is seen now. */
const reportScreen = () => startSession(getCurrentRoute() ?? '');

/** Every full page and dialog. Links are ours alone: the kit would write routes and their parameters into the address bar. */
export function Navigation() {
  // A ref, not state: whoever fills or reads the handle through the context causes no redraw of
  // the stack.
  const catalogue = useRef<CatalogueLoadingHandle>(null);
  useLinks();
  useEffect(
    () =>
      hardwareBack.otherwise(() => {
        // On the first screen there is nothing to go back to, so the press does nothing there.
        if (navigationRef.canGoBack()) navigationRef.goBack();
      }),
    [],
  );

  // `onStateChange` is not called for the initial state, so `onReady` has to report the first
  // screen.
  return (
    <CatalogueContext value={catalogue}>
      <NavigationContainer
        ref={holdNavigation}
        theme={kitTheme}
        navigationInChildEnabled
        documentTitle={{ enabled: false }}
        onReady={reportScreen}
        onStateChange={reportScreen}
      >
        <Stack.Navigator
          {...pages}
          screenOptions={{ animation: 'slide_from_right' }}
          screenListeners={leaveAfterWindows}
        >
          {rootRoutes.map(({ name, getComponent }) => (
            <Stack.Screen
              key={name}
              name={name}
              getComponent={getComponent}
              options={name === views.splash ? splashOptions : pageOptions}
            />
          ))}
          {confirmationRoutes.map(route => (
            <Stack.Screen key={route.name} {...route} />
          ))}
          <Stack.Screen {...notificationRoute} />
        </Stack.Navigator>
      </NavigationContainer>
    </CatalogueContext>
  );
}
