export { followDisplaySize, freezeHiddenScreens, GestureRoot } from './screens';
