export { ChallengePage } from './ChallengePage';
export { Gradient } from './parts';
