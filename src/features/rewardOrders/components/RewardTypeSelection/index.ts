export { RewardTypeSelection } from './RewardTypeSelection';
