/*
 * Loads the reward catalogue and turns its items into priced rewards for the cart hook.
 * `getAllRewards` dispatches the load, tells of a failure and passes the formatted list on, while
 * `getReward` prices a single item for drawing. Both go through `format`, which mixes balance,
 * payment settings, language and texts.
 */
import { useCallback, useEffect, useRef } from 'react';

import { useLanguage } from '@/content/useLanguage';
import { selectBalance } from '@/features/rewards/bag/selectors';
import { getAllRewardsAction } from '@/features/rewards/catalogue';
import { isFilter } from '@/features/rewards/catalogueRequest';
import type { RewardCatalogueItem, RewardsRequest } from '@/features/rewards/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { getRewardFormattedData } from '@/pricing/loyalty/formattedReward';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

import { useRewardCart } from './useRewardCart';
import { useTopUpPaymentConfig } from './useTopUpPaymentConfig';

interface CatalogueOptions {
  request?: RewardsRequest;
  /** Leaves it to the caller to tell of a failure. */
  isQuiet?: boolean;
}

/** Loads the catalogue and prices its rewards. `getAllRewards` changes with the store alone. */
export function useRewardLoader() {
  const { dispatch, dispatchApi } = useReduxApi();
  const { getState } = useAppStore();
  const { handleFormattedRewards } = useRewardCart();
  const topUpPaymentConfig = useTopUpPaymentConfig();
  const { currentLanguageCode } = useLanguage();
  const { Translate } = useTranslate();
  const balance = useAppSelector(selectBalance);

  // The rate is a parameter because the two callers take it from different places: `getReward`
  // from the rendered settings, `getAllRewards` from the store right after a load.
  const format = useCallback(
    (reward: RewardCatalogueItem, pointsPerCurrencyUnit: number | null | undefined) => {
      const settings = { ...topUpPaymentConfig, pointsPerCurrencyUnit };
      return getRewardFormattedData(reward, balance, settings, currentLanguageCode, Translate);
    },
    [balance, topUpPaymentConfig, currentLanguageCode, Translate],
  );
  // Lets `getAllRewards` price with the newest balance and language without depending on `format`.
  // With `format` in its dependencies it would change with each new balance, and effects that list
  // it would run again.
  const latestFormat = useRef(format);
  useEffect(() => {
    latestFormat.current = format;
  }, [format]);

  const getReward = useCallback(
    (reward: RewardCatalogueItem) => format(reward, topUpPaymentConfig.pointsPerCurrencyUnit),
    [format, topUpPaymentConfig],
  );

  /** Resolves false when the load failed. */
  const getAllRewards = useCallback(
    async ({ request = {}, isQuiet = false }: CatalogueOptions = {}) => {
      const load = await dispatchApi(getAllRewardsAction, request);
      // Silent when the session is over, or when the caller asked for quiet.
      if (load.kind === 'failed' && !load.isSessionOver && !isQuiet) dispatch(showOverlayAction());
      // A filtered answer holds part of the catalogue, so it must not replace the formatted
      // rewards.
      if (load.kind === 'loaded' && !isFilter(request)) {
        // It came with this answer, and no component has been drawn with it yet.
        const { pointsPerCurrencyUnit } = getState().reward;
        const formatted = load.rewards.map(reward => latestFormat.current(reward, pointsPerCurrencyUnit));
        handleFormattedRewards(formatted, load.isBonusUnknown);
      }
      // Kinds other than 'failed' count as success, even where nothing was priced, as after a
      // filtered request.
      return load.kind !== 'failed';
    },
    [dispatch, dispatchApi, getState, handleFormattedRewards],
  );

  return { getAllRewards, getReward, topUpPaymentConfig };
}
