export { ActivityGamesQuizPointRedemption } from './ActivityGamesQuizPointRedemption';
