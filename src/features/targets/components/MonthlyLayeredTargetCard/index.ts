export { MonthlyLayeredTargetCard } from './MonthlyLayeredTargetCard';
