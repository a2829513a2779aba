/*
 * Draws a window outside the page that owns it. Elsewhere renders nothing itself: its effect puts
 * the children into a list shared by the module, wrapped in their page's navigation contexts, and
 * WindowsElsewhere draws that list.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { Fragment, type ReactNode, useContext, useEffect, useId, useSyncExternalStore } from 'react';

const listeners = new Set<() => void>();
let standing: { id: string; children: ReactNode }[] = [];

function change(next: typeof standing) {
  // The list is replaced, not altered, as useSyncExternalStore redraws only for a new identity.
  standing = next;
  for (const listener of [...listeners]) listener();
}

/** Draws what it holds beside the pages, since its own is not in sight. */
export function Elsewhere({ children }: { children: ReactNode }) {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const id = useId();

  useEffect(() => {
    const drawn = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    );
    const others = standing.filter(other => other.id !== id);
    change([...others, { id, children: drawn }]);
  }, [id, children, navigation, route]);
  // Apart from the effect above, so that new children replace the entry without a moment in which
  // the window is gone.
  useEffect(() => () => change(standing.filter(other => other.id !== id)), [id]);
  return null;
}

/** Stands once, after the pages. */
export function WindowsElsewhere() {
  const all = useSyncExternalStore(
    listener => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    () => standing,
  );
  return all.map(({ id, children }) => <Fragment key={id}>{children}</Fragment>);
}
