export { FirstPositionChallengeCarousel } from './FirstPositionChallengeCarousel';
