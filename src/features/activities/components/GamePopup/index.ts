export { GamePopup } from './GamePopup';
