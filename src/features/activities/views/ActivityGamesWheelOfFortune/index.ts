export { ActivityGamesWheelOfFortune } from './ActivityGamesWheelOfFortune';
