import { enableFreeze } from 'react-native-screens';

/** Gestures are recognised below it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';

/** From now on a screen that is covered is not drawn again. */
export const freezeHiddenScreens = (): void => enableFreeze(true);
