export { GameBackgroundView } from './GameBackgroundView';
