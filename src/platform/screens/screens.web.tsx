import { type ReactNode, useEffect, useState } from 'react';

import { Freeze } from './Freeze';

// The package's index would load every kind of gesture, of which the first screens use none.
export { default as GestureRoot } from 'react-native-gesture-handler/lib/module/components/GestureHandlerRootView';

/** A browser has no screen containers that could freeze: `Tab` does it for the main tabs. */
export const freezeHiddenScreens = (): void => {};

/** A browser zooms by itself. */
export const followDisplaySize = (): void => {};

/** Freezes a hidden tab as a phone's screen container does, once its screens know that they have lost the focus. */
export function Tab({ isHidden, children }: { isHidden: boolean; children: ReactNode }) {
  const [wasHidden, setWasHidden] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setWasHidden(isHidden));
    return () => clearTimeout(timer);
  }, [isHidden]);
  return <Freeze freeze={isHidden && wasHidden}>{children}</Freeze>;
}
