import type { NavigationState } from '@react-navigation/native';
import {
  createContext,
  type ReactElement,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react';

import { dialogs } from '@/config/routes/views';
import { Tab } from '@/platform/screens';
import { PageSight, PageWindows, type Sight, WindowsOfPage } from '@/platform/window';

type Routes = Pick<NavigationState, 'routes' | 'index'>;

/** Of the navigator round a page. */
const RoutesAround = createContext<Routes>({ routes: [], index: 0 });

function sightAmong({ routes, index }: Routes, key: string): Sight {
  const own = routes.findIndex(route => route.key === key);
  if (own === index) return 'shown';
  return own < index && routes.slice(own + 1, index + 1).every(({ name }) => dialogs.has(name)) ? 'covered' : 'hidden';
}

interface PageProps {
  /** The key of its route. */
  id: string;
  isTab?: boolean;
  children: ReactNode;
}

/** Tells the windows of a page whether it is in sight, or gone. */
export function Page({ id, isTab = false, children }: PageProps) {
  const around = useContext(PageSight);
  const outer = useContext(WindowsOfPage);
  const [windows] = useState(() => new PageWindows(outer));
  // Set before the windows' own effects end.
  useLayoutEffect(() => {
    windows.areGone = false;
    return () => {
      windows.areGone = true;
    };
  }, [windows]);
  const own = sightAmong(useContext(RoutesAround), id);
  const isLeft = own === 'hidden';
  // For a moment a page that comes back counts as hidden: what was asked for meanwhile closes before it can show.
  const [wasLeft, setWasLeft] = useState(isLeft);
  useEffect(() => setWasLeft(isLeft), [isLeft]);

  const sight = around === 'shown' ? own : around;
  return (
    <PageSight value={isLeft || wasLeft ? 'hidden' : sight}>
      <WindowsOfPage value={windows}>{isTab ? <Tab isHidden={isLeft}>{children}</Tab> : children}</WindowsOfPage>
    </PageSight>
  );
}

/** What every navigator gets: without it the windows of its pages would not know that their page is left. */
export const pages = {
  layout: ({ state, children }: { state: Routes; children: ReactNode }) => (
    <RoutesAround value={state}>{children}</RoutesAround>
  ),
  screenLayout: ({ route, children }: { route: { key: string }; children: ReactElement }) => (
    <Page id={route.key}>{children}</Page>
  ),
};

export const tabPages = {
  ...pages,
  screenLayout: ({ route, children }: { route: { key: string }; children: ReactElement }) => (
    <Page isTab id={route.key}>
      {children}
    </Page>
  ),
};
