import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useEffect, useMemo } from 'react';

import type { ParametersOf, RouteName, RouteParameters } from '@/config/routes/routeParameters';
import { stackViews, views } from '@/config/routes/views';
import { hardwareBack } from '@/platform/hardwareBack';
import { isClosingLeft } from '@/platform/window';
import { useAppStore } from '@/state/hooks';

import { goTo } from './goTo';
import { isAlone, isGateOpen, isNotificationPopupOnTop } from './navigationRef';

interface Route {
  name: RouteName;
  params?: object;
}

/** The first screen of a tab and its first page, which a press on the tab's button opens again. */
const firstPages: Partial<Record<string, { screen: string; page: string }>> = {
  [stackViews.rewardsTab]: { screen: views.rewards, page: views.target },
  [stackViews.orderTab]: { screen: views.order, page: views.browseBrands },
  [stackViews.activityTab]: { screen: views.activity, page: views.sellMore },
};

interface TabNavigation {
  getState(): Pick<NavigationState, 'routes'>;
}

/** The navigation of the screen that calls it; all functions stay the same while the screen does. */
export function useNavigate() {
  const navigation = useNavigation<NavigationProp<RouteParameters>>();
  const { getState } = useAppStore();

  return useMemo(() => {
    const navigate = (name: string, params?: object) => {
      if (!isNotificationPopupOnTop() && !isClosingLeft()) navigation.dispatch(goTo(name, params));
    };
    const reset = (index: number, routes: Route[]) => {
      if (!isClosingLeft()) navigation.dispatch(CommonActions.reset({ index, routes }));
    };

    return {
      RedirectToView: <Name extends RouteName>(name: Name, ...[params]: ParametersOf<Name>) => navigate(name, params),

      /** On top of this screen, even where the route lies further down already: its way back leads here. */
      OpenOnTop<Name extends RouteName>(name: Name, ...[params]: ParametersOf<Name>) {
        // A second tap comes when this screen is covered.
        if (!isNotificationPopupOnTop() && navigation.isFocused()) navigation.dispatch(StackActions.push(name, params));
      },

      /** A screen that started the app has nothing to go back to, so it leads to the tabs, or to the landing page. */
      GoBack() {
        if (isClosingLeft()) return;
        if (navigation.canGoBack()) {
          navigation.goBack();
        } else if (isAlone() && navigation.isFocused()) {
          const state = getState();
          reset(0, [{ name: state.user.loginstatus && !isGateOpen(state) ? views.MainTab : views.welcome }]);
        }
      },

      ResetToInitial<Name extends RouteName>(name: Name, ...[params]: ParametersOf<Name>) {
        try {
          reset(0, [{ name, params: params ?? {} }]);
        } catch {
          // A sign-in or sign-out must not fail on the way to its screen.
        }
      },

      ResetStack: reset,

      /** Listeners that the tab bar gives to each of its tabs. */
      resetTabStacksOnPress: ({ navigation: tabs }: { navigation: TabNavigation }) => ({
        tabPress({ target }: { target?: string }) {
          const tab = tabs.getState().routes.find(route => route.key === target);
          const first = tab && firstPages[tab.name];
          if (!tab || !first) return;
          // A row that stands knows its first page: once snacks or beverages are chosen, that is the product list.
          const page = tab.state?.routes[0]?.state?.routeNames?.[0] ?? first.page;
          navigate(tab.name, { screen: first.screen, params: { screen: page } });
        },
      }),
    };
  }, [navigation, getState]);
}

/** Lets a screen answer the hardware back button: true means that it used the press. */
export function useGoBackHandler(handler: () => boolean): void {
  useEffect(() => hardwareBack.listen(handler), [handler]);
}
