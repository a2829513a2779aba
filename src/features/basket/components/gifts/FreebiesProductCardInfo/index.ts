export { FreebiesProductCardInfo } from './FreebiesProductCardInfo';
