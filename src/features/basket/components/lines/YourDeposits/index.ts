export { YourDeposits } from './YourDeposits';
