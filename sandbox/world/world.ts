import type { OneTimeCode } from '@sandbox/access/oneTimeCodes';

import type { Market } from '@/config/markets';
import type { StoreExecutionTarget } from '@/features/activities/types';
import type { OrderRecord } from '@/features/orders/types';
import type { WelcomeSurvey } from '@/features/session/account/surveys';
import type { FaqCategory } from '@/features/support/types';
import type { SplitRule } from '@/pricing/basket/types';

import { type Activities, createActivities } from './activities/progress';
import { type Catalogue, createCatalogue } from './catalogue/catalogue';
import { type Content, createContent } from './content/content';
import { createExperiments, type Experiments } from './flags/experiments';
import { createFeatureFlags, type FeatureFlags } from './flags/featureFlags';
import { createNotifications, type Notifications } from './notifications/notifications';
import { createDeliveryRounds, type DeliveryRound } from './orders/deliveries';
import { createOrdering, type Ordering, type RewardOrder } from './orders/orders';
import { createPayments, type Payments } from './orders/payments';
import { createSplitRules } from './orders/splitRules';
import { createWriteBack, type WriteBack } from './orders/writeBack';
import type { PhotoTask } from './photoTasks/tasks';
import { createPointsAccounts, type PointsAccounts } from './points/points';
import { createRewardOrders } from './rewards/rewardOrders';
import { createRewards, type Rewards } from './rewards/rewards';
import type { StoreChallenges } from './sellMore/challenges';
import { createIdentity, type Identity } from './session/identity';
import { createSurveys } from './session/surveys';
import { createGoogleAccounts, createNewcomers, createUsers, type Newcomer, type User } from './session/users';
import { createCredits, type StoreCredit } from './stores/credits';
import { createFaqs } from './support/faqs';
import { createSupport, type Support } from './support/support';
import { earlierTargetRewards, type StoreTarget } from './targets/targets';

/** Everything that the back ends of one market know. Endpoints read and change it and hold nothing themselves. */
export interface World {
  market: Market;
  featureFlags: FeatureFlags;
  experiments: Experiments;
  content: Content;
  faqs: FaqCategory[];
  support: Support;
  notifications: Notifications;
  users: User[];
  newcomers: Newcomer[];
  googleAccounts: User[];
  credits: Map<string, StoreCredit>;
  deliveryRounds: DeliveryRound[];
  rewards: Rewards;
  pointsAccounts: PointsAccounts;
  catalogue: Catalogue;
  splitRules: SplitRule[];
  /** Of the stores that have been asked about; `challengesOf` gives any store's. */
  challenges: Map<string, StoreChallenges>;
  /** Likewise, through `photoTasksOf` and `executionTargetsOf`. */
  photoTasks: Map<string, PhotoTask[]>;
  executionTargets: Map<string, StoreExecutionTarget[]>;
  /** From before the start, for the stores that have been asked about; `historyOf` gives all orders of a store. */
  pastOrders: Map<string, OrderRecord[]>;
  /** By store id, oldest first. */
  orders: Map<string, OrderRecord[]>;
  rewardOrders: Map<string, RewardOrder[]>;
  /** Of the stores that have been asked about; `targetsOf` gives any store's. */
  targets: Map<string, StoreTarget[]>;
  ordering: Ordering;
  payments: Payments;
  /** The question that every store is asked once. */
  surveys: WelcomeSurvey[];
  /** The last code that each user id was sent. */
  codes: Map<string, OneTimeCode>;
  /** The user ids of forgotten passwords, by the tokens that their recovery goes on with. */
  recoveries: Map<string, string>;
  /** What users have uploaded, as base64 by the name in its address. */
  photos: Map<string, string>;
  writeBack: WriteBack;
  identity: Identity;
  activities: Activities;
}

export function createWorld(market: Market): World {
  const featureFlags = createFeatureFlags(market);
  const users = createUsers(market, featureFlags['Config.MobileSuffix']);
  const rewards = createRewards(market, users);
  const rewardOrders = createRewardOrders(market, users, rewards);
  return {
    market,
    featureFlags,
    experiments: createExperiments(market),
    content: createContent(market),
    faqs: createFaqs(market),
    support: createSupport(market, users),
    notifications: createNotifications(market, users),
    users,
    newcomers: createNewcomers(market),
    googleAccounts: createGoogleAccounts(market),
    credits: createCredits(market, users),
    deliveryRounds: createDeliveryRounds(),
    catalogue: createCatalogue(),
    splitRules: createSplitRules(market),
    challenges: new Map(),
    photoTasks: new Map(),
    executionTargets: new Map(),
    pastOrders: new Map(),
    orders: new Map(),
    rewardOrders,
    targets: new Map(),
    ordering: createOrdering(market),
    payments: createPayments(market),
    rewards,
    pointsAccounts: createPointsAccounts(market, users, rewardOrders, earlierTargetRewards),
    surveys: createSurveys(market),
    codes: new Map(),
    recoveries: new Map(),
    photos: new Map(),
    writeBack: createWriteBack(market),
    identity: createIdentity(),
    activities: createActivities(),
  };
}
