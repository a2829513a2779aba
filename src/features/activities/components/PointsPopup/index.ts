export { PointsPopup } from './PointsPopup';
