export { PointsAndBag } from './PointsAndBag';
