export { FreebiesProductDrawer } from './FreebiesProductDrawer';
