export { FloatingEarnPointPopup } from './FloatingEarnPointPopup';
