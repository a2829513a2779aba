export {
  getGamesListData,
  getGameWOFSpinResultAction,
  getLeaderBoardData,
  getPointsAction,
  submitGameScore,
  submitQuizRedemption,
} from './games/actions';
export { activityReducer as default } from './reducer';
export {
  getFirstPositionData,
  getMustHaveProductsData,
  getRacksAndCoolersData,
  resetActivityDataAction,
} from './targets/challenges';
export {
  getStoreExecutionTargetData,
  storeExecutionImageDeleteAction,
  storeExecutionImageUploadAction,
  storeExecutionUpdateNotificationAction,
  submitStoreExecutionTargetData,
  updateExecutionTargetRedirectionFlag,
} from './targets/storeExecution';
