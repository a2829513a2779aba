export { UnverifiedPopup } from './UnverifiedPopup';
