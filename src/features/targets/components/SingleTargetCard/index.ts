export { SingleTargetCard } from './SingleTargetCard';
