export { PointsCard } from './PointsCard';
