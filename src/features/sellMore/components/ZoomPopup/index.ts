export { ZoomPopup } from './ZoomPopup';
