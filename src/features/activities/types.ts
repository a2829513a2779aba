import type { Texts } from '@/pricing/products/types';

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

export interface MustHaveProductGroup {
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

/** Empty until it is loaded; anything else without the expected field is an answer that brought no data. */
interface Loaded<Target> {
  data?: Target[];
}

export interface ActivityState {
  isLoading: boolean;
  firstPositionData?: FirstPositionChallenge;
  isLoadingMustHave: boolean;
  mustHaveProducts?: Loaded<MustHaveTarget>;
  storeExecutionTarget?: Loaded<StoreExecutionTarget>;
  /** Completed targets that the store has not been told about. */
  notifyUsersTargetsCompleted?: StoreExecutionTarget[];
  isLoadingRacksCoolers: boolean;
  racksAndCoolersData?: Loaded<DisplayTarget>;
}
