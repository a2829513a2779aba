export { freezeHiddenScreens, GestureRoot } from './screens';
