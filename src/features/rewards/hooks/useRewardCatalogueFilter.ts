import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import type { RouteProp } from '@react-navigation/native';
import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { isCatalogueMissing, leaveFilter, selectCatalogueStatus } from '@/features/rewards/catalogue';
import { defaultRewardsRequest, isFilter, isSameRequest, requestOf } from '@/features/rewards/catalogueRequest';
import type { RewardsRequest } from '@/features/rewards/types';
import { FilterConst } from '@/filters/filterOptions';
import { RewardsCatalogueSortArr } from '@/filters/sorting';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { LoadState } from '@/hooks/loading/loadState';
import { type Occasion, useAskAgain } from '@/hooks/loading/useAskAgain';
import { useGlobal } from '@/hooks/useGlobal';
import { useStableHandler } from '@/hooks/useStableHandler';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { useRewardKindFilter } from './useRewardKindFilter';
import { useRewardLoader } from './useRewardLoader';

/** Lets the sheet close before the loading indicator opens. */
const requestPause = 400;

/** Asks for the catalogue, and knows what was last asked for. */
function useCatalogueRequests() {
  const { dispatch, getState } = useAppStore();
  const { getAllRewards } = useRewardLoader();
  const { handleLoadingStart, handleLoadingStop } = useGlobal();
  const applied = useRef(defaultRewardsRequest);
  const waiting = useRef(0);

  async function load(request: RewardsRequest, occasion: Occasion = 'visit') {
    handleLoadingStart();
    await getAllRewards({ request, isQuiet: occasion === 'return' });
    handleLoadingStop();
  }

  const isMissing = () => isCatalogueMissing(getState()) && waiting.current === 0;

  /** What the list shows, or is about to. Others load the catalogue too, and always all of it. */
  function requestInForce(): RewardsRequest | undefined {
    if (waiting.current > 0) return applied.current;
    return isCatalogueMissing(getState()) ? undefined : (getState().reward.filtered?.request ?? defaultRewardsRequest);
  }

  return {
    apply(request: RewardsRequest) {
      const inForce = requestInForce();
      if (inForce && isSameRequest(request, inForce)) return;
      applied.current = request;
      waiting.current++;
      setTimeout(async () => {
        await load(request);
        waiting.current--;
        // The user may have left before the answer came.
        if (!isFilter(applied.current)) dispatch(leaveFilter());
      }, requestPause);
    },
    /** Says whether a filter was applied. */
    forget() {
      const wasFiltered = isFilter(applied.current);
      applied.current = defaultRewardsRequest;
      dispatch(leaveFilter());
      return wasFiltered;
    },
    /** After a failed load, or where the app was opened here and nobody has asked yet. */
    loadIfMissing(occasion: Occasion) {
      if (!isMissing()) return;
      // No filter outlives a visit.
      if (occasion === 'visit') applied.current = defaultRewardsRequest;
      load(applied.current, occasion);
    },
    tryAgain: () => load(applied.current),
    /** Without the loading indicator: the store picker is still closing. */
    loadForNewStore() {
      if (isMissing()) getAllRewards({ request: defaultRewardsRequest });
    },
  };
}

/** The catalogue's filter sheet, when the screen resets it, and how its load stands. */
export function useRewardCatalogueFilter() {
  const navigation = useNavigation<MaterialTopTabNavigationProp<RouteParameters, 'RewardsCatalogue'>>();
  const resetToDefault = useRoute<RouteProp<RouteParameters, 'RewardsCatalogue'>>().params?.resetToDefault;
  const storeId = useAppSelector(state => state.store.currentStore.storeId);
  const { Translate: texts } = useTranslate();
  const kinds = useAppSelector(state => state.reward.rewardTypes);
  const requests = useCatalogueRequests();

  const filter = useRewardKindFilter(kinds, {
    listBy: groups => requests.apply(requestOf(groups)),
    radio: { list: RewardsCatalogueSortArr(texts) },
    calendar: { enabled: false },
    switchComp: {
      enabled: true,
      list: [
        {
          id: FilterConst.InStockOnly,
          title: texts.Rewards_Catalogue_filter_status_available,
          desc: texts.Rewards_Catalogue_filter_status_show_only_inStock_items,
          isSelected: false,
          defaultValue: false,
        },
      ],
    },
    checkbox: { title: texts.Rewards_Catalogue_filter_reward_types },
  });

  const leave = useEffectEvent(() => {
    filter.onClearAll();
    requests.forget();
  });
  const reset = useEffectEvent(() => {
    filter.onClearAll();
    requests.apply(defaultRewardsRequest);
    requests.loadIfMissing('visit');
  });
  const followStore = useEffectEvent(() => {
    if (requests.forget()) filter.onClearAll();
    // Home, which loads each store's catalogue, is frozen while this screen shows.
    if (navigation.isFocused()) requests.loadForNewStore();
  });

  useAskAgain(useStableHandler(requests.loadIfMissing));
  useFocusEffect(useCallback(() => () => leave(), []));
  useEffect(() => navigation.addListener('tabPress', () => reset()), [navigation]);
  useEffect(() => {
    if (!resetToDefault) return;
    reset();
    navigation.setParams({ resetToDefault: false });
  }, [resetToDefault, navigation]);
  useEffect(() => {
    if (storeId) followStore();
  }, [storeId]);

  const status = useAppSelector(selectCatalogueStatus);
  const loadState: LoadState = status === 'failed' ? { tryAgain: requests.tryAgain } : status;
  return { ...filter, loadState };
}
