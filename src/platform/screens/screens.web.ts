// The package's index would load every kind of gesture, of which the first screens use none.
export { default as GestureRoot } from 'react-native-gesture-handler/lib/module/components/GestureHandlerRootView';

/** A browser has no screen containers that could freeze: the tab navigator does it for its tabs. */
export const freezeHiddenScreens = (): void => {};

/** A browser zooms by itself. */
export const followDisplaySize = (): void => {};
