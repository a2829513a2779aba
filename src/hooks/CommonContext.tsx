import { createContext, type ReactNode, useMemo, useState } from 'react';

import type { views } from '@/config/routes/views';

/** What screens leave for each other, by the route that it concerns. It lasts until the app ends. */
interface CommonData {
  [views.games]?: { updateGameList?: boolean };
  /** The box to tick for a document that was opened, and whether it was accepted. */
  [views.placeRewardOrder]?: { index?: number; isSelected?: boolean };
  /** A new record at each save, after which the order goes to that address. */
  [views.addEditCustomAddress]?: { isSaved?: true };
}

const actionsOf = (change: (next: (data: CommonData) => CommonData) => void) => ({
  /** Replaces the whole record of each route that is named. */
  handleUpdateData: (partial: CommonData) => change(data => ({ ...data, ...partial })),
  /** Keeps what the route's record holds beside it. */
  extend: <Route extends keyof CommonData>(route: Route, partial: CommonData[Route]) =>
    change(data => ({ ...data, [route]: { ...data[route], ...partial } })),
});

function contextOf(commonData: CommonData, { handleUpdateData, extend }: ReturnType<typeof actionsOf>) {
  return {
    commonData,
    handleUpdateData,
    useCommonData: <Route extends keyof CommonData>(route: Route) => ({
      contextData: commonData[route],
      setContextData: (partial: CommonData[Route]) => extend(route, partial),
    }),
  };
}

export const CommonContext = createContext(
  contextOf(
    {},
    actionsOf(() => {}),
  ),
);

export function CommonProvider({ children }: { children: ReactNode }) {
  const [commonData, setCommonData] = useState<CommonData>({});
  const actions = useMemo(() => actionsOf(setCommonData), []);
  const context = useMemo(() => contextOf(commonData, actions), [commonData, actions]);
  return <CommonContext value={context}>{children}</CommonContext>;
}
