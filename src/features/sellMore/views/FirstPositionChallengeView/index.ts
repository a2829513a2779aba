export { FirstPositionChallengeView } from './FirstPositionChallengeView';
