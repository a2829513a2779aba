export { ActivityGamesLeaderBoardDetail } from './ActivityGamesLeaderBoardDetail';
