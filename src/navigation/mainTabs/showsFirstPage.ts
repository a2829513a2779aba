import type { NavigationState, PartialState } from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState> | undefined;

const first = (state: AnyState) => {
  const [route] = state?.routes ?? [];
  return state?.index === 0 && route?.name === state.routeNames?.[0] ? route : undefined;
};

/** Whether a tab with this state shows the first row of top tabs, and in it the first page. */
export const showsFirstPage = (tab: AnyState): boolean => first(first(tab)?.state) !== undefined;
