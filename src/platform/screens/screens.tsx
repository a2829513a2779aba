import { reloadAppAsync } from 'expo';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { enableFreeze } from 'react-native-screens';

/** Gestures are recognised below it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';

/** From now on a screen that is covered is not drawn again. */
export const freezeHiddenScreens = (): void => enableFreeze(true);

/**
 * All sizes are worked out once, for the display size in the phone's settings. With another one the app starts anew.
 * Texts don't follow the system's text size, and nothing is written in the system's language.
 */
export function followDisplaySize(): void {
  const { scale } = Dimensions.get('window');
  const listener = Dimensions.addEventListener('change', ({ window }) => {
    if (window.scale === scale) return;
    listener.remove();
    reloadAppAsync('Another display size');
  });
}

/** A phone's screen containers freeze hidden tabs by themselves. */
export const Tab = ({ children }: { isHidden: boolean; children: ReactNode }) => children;
