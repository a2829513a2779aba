export { PointsBreakdownView } from './PointsBreakdownView';
