export { OverlayBox } from './OverlayBox';
