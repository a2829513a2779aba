import { isSessionOver, outcome } from '@/api/outcome';
import { RewardAPI } from '@/api/services/RewardAPI';
import type { RequestConfig } from '@/api/types';
import { RewardsType } from '@/config/codes/rewardTypes';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';
import type { AppThunk, RootState } from '@/state/types';

import {
  REWARDS_BONUS_DATA_RESET,
  REWARDS_BONUS_DATA_SUCCESS,
  REWARDS_ERROR,
  REWARDS_FILTER_LEFT,
  REWARDS_SUCCESS,
} from './actionTypes';
import { isFilter } from './catalogueRequest';
import {
  type BonusRewards,
  type RewardCatalogueItem,
  type RewardsRequest,
  type RewardsResponse,
  rewardsShape,
} from './types';
import { wasUnanswered } from './wasUnanswered';

const loaded = (rewardsData: RewardCatalogueItem[], answer: RewardsResponse, request: RewardsRequest) => ({
  type: REWARDS_SUCCESS,
  payload: {
    filter: isFilter(request) ? request : undefined,
    rewardsData,
    rewardTypeCount: answer.rewardTypeCount,
    pointsPerCurrencyUnit: answer.PointsPerCurrencyUnit,
    rewardTypes: answer.rewardType ?? [],
    maxRedeemableCurrency: answer.maxRedeemableCurrency,
    maxRedeemableRewardPercent: answer.maxRedeemableRewardPercent,
  },
});
const failed = () => ({ type: REWARDS_ERROR });
const bonusLoaded = (bonusRewards: BonusRewards) => ({ type: REWARDS_BONUS_DATA_SUCCESS, payload: { bonusRewards } });

/** Brings back the whole catalogue. */
export const leaveFilter = () => ({ type: REWARDS_FILTER_LEFT });
export const resetBonusRewardData = () => ({ type: REWARDS_BONUS_DATA_RESET });

export type RewardCatalogueAction = ReturnType<
  typeof loaded | typeof failed | typeof bonusLoaded | typeof leaveFilter | typeof resetBonusRewardData
>;

type CatalogueLoad =
  | {
      kind: 'loaded';
      rewards: RewardCatalogueItem[];
      /** The bonus request had no good answer, so a bonus reward that the list lacks may still be there. */
      isBonusUnknown: boolean;
    }
  | { kind: 'failed'; isSessionOver: boolean }
  /** A later load, another store or another user came in between: nothing was changed or shown. */
  | { kind: 'dropped' };

const askForBonusRewards = (showAlert: boolean, config: RequestConfig) =>
  outcome(
    RewardAPI.getRewards<BonusRewards>({ rewardType: RewardsType.BonusProducts, showAlert }, config),
    rewardsShape,
  );

let loadsStarted = 0;
let running: RequestConfig | undefined;

/** No good answer for the whole stands, and none is on its way. One for another store doesn't count: it will be dropped. */
export const isCatalogueMissing = (state: RootState) =>
  !(state.reward.isCatalogueLoaded && state.reward.rewards) && !(running && isStillWanted(running, state));

/** How the last load ended. Before the first one there is no list, after a failure an empty one. */
export const selectCatalogueStatus = ({ reward: { isCatalogueLoaded, rewards, filtered } }: RootState) => {
  if (isCatalogueLoaded && (filtered || rewards)) return 'loaded';
  return rewards ? 'failed' : 'pending';
};

/** Loads the catalogue, with the bonus rewards in front where the market has them. Its caller tells of a failure. */
export const getAllRewardsAction =
  ({ showAlert = false, ...request }: RewardsRequest, config: RequestConfig): AppThunk<Promise<CatalogueLoad>> =>
  async (dispatch, getState) => {
    const load = ++loadsStarted;
    running = config;
    dispatch(resetBonusRewardData());
    const mainCall = outcome(RewardAPI.getRewards<RewardsResponse>(request, config), rewardsShape);
    const { enableBonusReward } = useFeatureFlags(config.API_SITE_ID);
    const bonusCall = enableBonusReward ? askForBonusRewards(showAlert, config) : undefined;

    const main = await mainCall;
    const bonus = main.ok ? await bonusCall : undefined;
    if (load === loadsStarted) running = undefined;
    if (load !== loadsStarted || !isStillWanted(config, getState())) return { kind: 'dropped' };
    if (!main.ok) {
      dispatch(failed());
      return { kind: 'failed', isSessionOver: isSessionOver(main) };
    }

    const bonusItems = (bonus?.ok && bonus.data.items) || [];
    if (bonus?.ok && bonusItems.length > 0) dispatch(bonusLoaded(bonus.data));
    if (bonus?.ok === false && wasUnanswered(bonus)) dispatch(showOverlayAction());
    const rewards = [...bonusItems, ...(main.data.items ?? [])];
    dispatch(loaded(rewards, main.data, request));
    return { kind: 'loaded', rewards, isBonusUnknown: bonus?.ok === false };
  };
