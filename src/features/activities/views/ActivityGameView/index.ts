export { ActivityGameView } from './ActivityGameView';
