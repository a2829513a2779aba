import type { Texts } from '@/pricing/products/types';
import type { ContentItem } from '@/state/global/types';

/** One visit of the sales representative within the first-position challenge. */
export interface FirstPositionVisit {
  status?: string;
  pointAvailable?: number;
  pointAwarded?: number;
}

export interface FirstPositionChallenge {
  targetName?: Texts;
  targetDescription?: Texts;
  targetImage?: string;
  visits?: FirstPositionVisit[];
  totalVisit?: number;
  totalPointAvailable?: number;
  totalPointAwarded?: number;
}

/** The challenge's minimum and where it stands on the progress bar. */
interface TargetThreshold {
  minThresholdFlag?: boolean;
  minThreshold?: number;
  minThresholdPercentage?: number;
}

interface TargetTexts {
  targetName?: Texts;
  targetDescription?: Texts;
  targetImage?: string;
  mustHaveTargetType?: string;
}

/** One entry: a product's external id, and whether the store has bought it. */
export type BoughtProduct = Record<string, boolean>;

interface MustHaveProductGroup {
  productGroupName?: string;
  productGroupImage?: string;
  productList?: BoughtProduct[];
}

export interface MustHaveTarget extends TargetTexts, TargetThreshold {
  /** Products to buy, and those already bought. */
  targetAmount?: number;
  actualAmount?: number;
  isLayered?: boolean;
  tierTable?: { dollarTarget: number; pointsToAward: number }[];
  pointsToEarn?: number;
  maxPointsAwarded?: number;
  totalPointAvailable?: number;
  targetActiveStartDate?: string;
  targetProductFlag?: boolean;
  productList?: BoughtProduct[];
  targetProductGroupFlag?: boolean;
  productGroupList?: MustHaveProductGroup[];
}

/** A rack or cooler; its text and picture come under either name. */
export interface TargetRack {
  title?: Texts;
  imageText?: Texts;
  imageUrl?: string;
  image?: string;
  count?: number;
  productAvailableFlag?: boolean;
}

/** A target for racks, coolers, availability, cooler efficiency or the cooler shelf. */
export interface DisplayTarget extends TargetTexts, TargetThreshold {
  targetGoalStatus?: string;
  isLayered?: boolean;
  targetAmount?: number;
  actualAmount?: number;
  /** May exceed 100. */
  actualTargetAmountPercentage?: number;
  average?: number;
  /** A month without a figure is pending. */
  monthList?: { month: string; actualAmount?: number | null }[];
  estimatedPointsToAllocate?: number;
  pointsToEarn?: number;
  totalPointAvailable?: number;
  targetActiveEndDate?: string;
  targetDurationInMonth?: number;
  targetEfficiency?: number;
  /** The figure still missing. */
  actualEfficiency?: number;
  rackList?: TargetRack[];
}

export interface StoreExecutionImage {
  id: string;
  url: string;
  date?: string;
  time?: string;
}

/** A task's text stands under "taskName" and the task's position, counted from 1. */
export interface StoreExecutionTask {
  [taskName: `taskName${number}`]: Texts | undefined;
  status?: string;
  /** Why the task was rejected. */
  reason?: string;
  imageArray?: StoreExecutionImage[];
}

/** How far the store is with a photo target. */
export interface StoreExecution {
  /** Names the execution in every call. */
  id: string;
  status?: string;
  /** Whether the store was told that the target is completed. */
  notifyUserStatus?: boolean;
  /** Open the photo guideline before the target. */
  isRedirectToGuideline?: boolean;
  isImageUploaded?: boolean;
  totalPointAvailable?: number;
  totalPointAwarded?: number;
  tasks?: StoreExecutionTask[];
}

export interface StoreExecutionTarget {
  id: string;
  targetName?: Texts;
  targetImage?: string;
  /** Texts with markup. */
  targetDescriptionWithTags?: Texts;
  targetDetailWithTags?: Texts;
  mustHaveTargetType?: string;
  activeEndDate?: string;
  targetEndDate?: string;
  /** The last day for photos. */
  submissionDate?: string;
  store: StoreExecution;
}

/** A part is empty or absent until it is loaded; this marks a load that brought no data. */
export interface FailedPart {
  hasFailed?: true;
}

interface Loaded<Target> extends FailedPart {
  data?: Target[];
}

/** The parts of the slice that the Sell more tab loads. */
export type ChallengePart = 'firstPositionData' | 'mustHaveProducts' | 'racksAndCoolersData';

export interface ActivityState {
  /** How the last load of each challenge stands; "no challenge" is a good answer. Absent until it is asked for. */
  loads: { readonly [Part in ChallengePart]?: 'running' | 'answered' | 'failed' };
  /** The last load of the photo targets, a new record for each; absent until they are asked for. */
  targetsLoad?: { isLoading?: true; hasFailed?: boolean };
  isLoading: boolean;
  firstPositionData?: FirstPositionChallenge & FailedPart;
  isLoadingMustHave: boolean;
  mustHaveProducts?: Loaded<MustHaveTarget>;
  storeExecutionTarget?: Loaded<StoreExecutionTarget>;
  /** Completed targets that the store has not been told about. */
  notifyUsersTargetsCompleted?: StoreExecutionTarget[];
  isLoadingRacksCoolers: boolean;
  racksAndCoolersData?: Loaded<DisplayTarget>;
}

export type SurveyEntry = Pick<ContentItem, 'url' | 'activity'>;

export type GameId = string | number;

export interface QuizQuestion {
  Question?: string;
  answers?: string[] | null;
  correctAnswer?: string;
}

interface WheelSlice {
  Point?: number | string | null;
  SliceColor?: string;
  SliceText?: Texts | null;
}

export interface ActivityGame {
  Id: GameId;
  GameType?: string;
  Status?: string;
  Title?: Texts;
  Description?: Texts;
  Image?: string;
  /** Of the card's picture. */
  height?: number;
  DisplayStartDate?: string | null;
  DisplayEndDate?: string | null;
  /** Hours and minutes of every day. */
  StartTime?: string | null;
  EndTime?: string | null;
  /** In upper case, in the user's language. */
  DaysOfTheWeekUnavailable?: string[] | null;
  /** Plays left today. */
  AvailableDailyLimit?: number | string | null;
  GameSettings?: {
    Budget?: number | string | null;
    SliceSettings?: WheelSlice[] | null;
    /** By language code. */
    Quiz?: Record<string, QuizQuestion[] | null> | null;
  } | null;
  LogoImage?: string;
  LogoDescription?: Texts;
  HowToPlayRule?: Texts;
  Url?: string;
}

/** A game that is played in a web page, in the user's language. */
export interface GameLaunchParams {
  id: GameId;
  title: string;
  subTitle: string;
  logo?: string;
  /** The rules. */
  content: string;
  url?: string;
}

/** A prize has `points`, a place in a ranking the other two. */
export interface LeaderBoardEntry {
  points?: number | string;
  storeName?: string | null;
  value?: number | string;
}

export type LeaderBoardResponse = Partial<
  Record<
    `${'Weekly' | 'Monthly'}${'Prizes' | 'Ranking'}` | `WinnerOfPrevious${'Week' | 'Month'}`,
    LeaderBoardEntry[] | null
  >
>;

export interface LeaderBoardSection {
  id: number;
  list: LeaderBoardEntry[];
  title: string;
  type: 'Prizes' | 'Ranking';
}
