export { ChallengePage } from './ChallengePage';
export { LightButton } from './LightButton';
export { lightMarkup, onGradient } from './onGradient';
export { Gradient } from './parts';
