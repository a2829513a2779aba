export { EarnPointsModal } from './EarnPointsModal';
