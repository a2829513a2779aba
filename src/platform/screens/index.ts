export { followDisplaySize, freezeHiddenScreens, GestureRoot, Tab } from './screens';
