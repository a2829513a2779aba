/** Kinds of entries of the points history. */
export const ActivitySlugTypes = {
  VideoActivity: 'videoActivity',
  AddRewardActivity: 'add',
  SubtractRewardActivity: 'subtract',
  SurveyActivity: 'surveyActivity',
  LuckyGameActivity: 'luckyGameActivity',
  FreeKickGameActivity: 'freeKickGameActivity',
  BackgammonGameActivity: 'backgammonGameActivity',
  TransferIn: 'Transfer In',
  TransferOut: 'Transfer Out',
  StoreExecutionVistrel: 'storeExecutionVistrel',
} as const;

/**
 * Capitalised, unlike AppStates.Active, which is 'active'; the two do not compare equal.
 */
export const GameStatus = {
  Active: 'Active',
} as const;

/**
 * Readable names, not the slugs of ActivitySlugTypes: free kick is 'Free Kick' here and
 * 'freeKickGameActivity' there. The small w in 'Spin The wheel' counts in a strict comparison.
 */
export const GamesType = {
  FreeKick: 'Free Kick',
  SpinTheWheel: 'Spin The wheel',
  Backgammon: 'Backgammon',
} as const;

export const GameLeaderBoardType = {
  Prizes: 'Prizes',
  Ranking: 'Ranking',
} as const;

/**
 * Each value repeats its key, so a renamed key needs its value looked at separately: code that
 * compares the string sees only the value.
 */
export const VideoType = {
  ActivityVideo: 'ActivityVideo',
  ActivitySellMoreKeyTipsLearnVideo: 'ActivitySellMoreKeyTipsLearnVideo',
  AnnouncementVideo: 'AnnouncementVideo',
} as const;

/**
 * Ids of the sell-more sections. Six are lower case without spaces, while 'Cooler Shelf
 * Participation' and 'StoreExecution' keep their capitals, so lower-casing an id before comparing
 * would miss those two. The cooler shelf has no place in DefaultSellMoreDisplayOrderArr, which
 * orders the other seven.
 */
export const SellMoreType = {
  Vistrel: 'vistrel',
  Availability: 'availability',
  MustHaves: 'musthaves',
  FirstPositionChallenge: 'firstpositionchallenge',
  Recommendations: 'recommendations',
  RacksAndCoolersTarget: 'racksandcoolerstarget',
  CoolerShelfParticipation: 'Cooler Shelf Participation',
  StoreExecution: 'StoreExecution',
} as const;

/** The order of the sell-more sections until the remote content gives one. */
export const DefaultSellMoreDisplayOrderArr = [
  { id: SellMoreType.Vistrel, displayOrder: 1 },
  { id: SellMoreType.Availability, displayOrder: 2 },
  { id: SellMoreType.MustHaves, displayOrder: 3 },
  { id: SellMoreType.FirstPositionChallenge, displayOrder: 4 },
  { id: SellMoreType.Recommendations, displayOrder: 5 },
  { id: SellMoreType.RacksAndCoolersTarget, displayOrder: 6 },
  { id: SellMoreType.StoreExecution, displayOrder: 7 },
] as const;

/** States of a challenge that is judged when the sales representative visits. */
export const VisitStatus = {
  Yes: 'yes',
  No: 'no',
  Pending: 'pending',
  Completed: 'completed',
  Missed: 'missed',
  lastVisitPending: 'last_Visit_Pending',
  lastVisitMissed: 'last_Visit_Missed',
  lastToLastVisitMissed: 'last_To_Last_Visit_Missed',
  lastToLastVisitNo: 'last_To_Last_Visit_No',
} as const;

/** States of a photo task. */
export const storeExecutionStatus = {
  Pending: 'Pending',
  Submitted: 'Submitted',
  Approved: 'Approved',
  Rejected: 'Rejected',
  Completed: 'Completed',
} as const;

/**
 * Tells the examples of a good photo task from those of a bad one; the values are camel case,
 * unlike the capitalised storeExecutionStatus.
 */
export const StoreExecutionGuideTypes = {
  successGuidelines: 'successGuidelines',
  failureGuidelines: 'failureGuidelines',
} as const;
