export { DepositInfoCard } from './DepositInfoCard';
