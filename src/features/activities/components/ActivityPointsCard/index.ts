export { ActivityPointsCard } from './ActivityPointsCard';
