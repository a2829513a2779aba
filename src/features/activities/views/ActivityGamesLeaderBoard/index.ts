export { ActivityGamesLeaderBoard } from './ActivityGamesLeaderBoard';
