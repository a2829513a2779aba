import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import type { RouteProp } from '@react-navigation/native';
import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { FilterConst } from '@/config/filterOptions';
import type { RouteParameters } from '@/config/routeParameters';
import { RewardsCatalogueSortArr } from '@/config/sorting';
import type { RewardsRequest } from '@/features/rewards/catalogue';
import { isCatalogueLoading } from '@/features/rewards/catalogue';
import { defaultRewardsRequest, isSameRequest, requestOf } from '@/features/rewards/catalogueRequest';
import { useMultiFilter } from '@/hooks/multiFilter/useMultiFilter';
import { useGlobal } from '@/hooks/useGlobal';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { RewardView } from '@/translations/keys/rewards';

import { useRewardLoader } from './useRewardLoader';

/** Lets the sheet close before the loading indicator opens. */
const requestPause = 400;

/** The kinds of the first answer that names some: a later answer does not shift the ticks. */
function useRewardKinds() {
  const latest = useAppSelector(state => state.reward.rewardTypes);
  const [kinds, setKinds] = useState(latest);
  if (kinds.length === 0 && latest.length > 0) setKinds(latest);
  return kinds;
}

/** Asks for the catalogue, and knows what was last asked for. */
function useCatalogueRequests() {
  const { getState } = useAppStore();
  const { getAllRewards } = useRewardLoader();
  const { handleLoadingStart, handleLoadingStop } = useGlobal();
  const applied = useRef(defaultRewardsRequest);
  const waiting = useRef(0);

  async function load(request: RewardsRequest) {
    handleLoadingStart();
    await getAllRewards({ request, isFilter: !isSameRequest(request, defaultRewardsRequest) });
    handleLoadingStop();
  }

  return {
    apply(request: RewardsRequest) {
      if (isSameRequest(request, applied.current)) return;
      applied.current = request;
      waiting.current++;
      setTimeout(() => {
        waiting.current--;
        load(request);
      }, requestPause);
    },
    /** Says whether a filter was applied. */
    forget() {
      const wasFiltered = !isSameRequest(applied.current, defaultRewardsRequest);
      applied.current = defaultRewardsRequest;
      return wasFiltered;
    },
    /** After a failed load, or where the app was opened here and nobody has asked yet. */
    loadIfMissing() {
      if (getState().reward.isCatalogueLoaded || isCatalogueLoading() || waiting.current > 0) return;
      applied.current = defaultRewardsRequest;
      load(defaultRewardsRequest);
    },
  };
}

/** The catalogue's filter sheet, and when the screen resets it. */
export function useRewardCatalogueFilter() {
  const navigation = useNavigation<MaterialTopTabNavigationProp<RouteParameters, 'RewardsCatalogue'>>();
  const resetToDefault = useRoute<RouteProp<RouteParameters, 'RewardsCatalogue'>>().params?.resetToDefault;
  const storeId = useAppSelector(state => state.store.currentStore.storeId);
  const { Translate: texts, translateTo } = useTranslate();
  const kinds = useRewardKinds();
  const requests = useCatalogueRequests();

  const filter = useMultiFilter({
    listBy: groups => requests.apply(requestOf(groups)),
    isDynamicCheckBoxList: true,
    checkBoxList: kinds.map((kind, index) => ({
      id: index + 1,
      title: translateTo(RewardView.reward_type + kind),
      filterType: kind,
      isSelected: false,
      chipTitle: '',
      chipCloseIcon: true,
    })),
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

  const clear = useEffectEvent(() => filter.onClearAll());
  const recover = useEffectEvent(requests.loadIfMissing);
  const reset = useEffectEvent(() => {
    filter.onClearAll();
    requests.apply(defaultRewardsRequest);
    requests.loadIfMissing();
  });
  const followStore = useEffectEvent(() => requests.forget() && filter.onClearAll());

  useFocusEffect(
    useCallback(() => {
      recover();
      return () => void clear();
    }, []),
  );
  useEffect(() => navigation.addListener('tabPress', () => reset()), [navigation]);
  useEffect(() => {
    if (!resetToDefault) return;
    reset();
    navigation.setParams({ resetToDefault: false });
  }, [resetToDefault, navigation]);
  useEffect(() => {
    if (storeId) followStore();
  }, [storeId]);

  // A single kind is no choice.
  const filterArray = filter.filterArray.map(group =>
    group.type === 'checkbox' ? { ...group, enabled: kinds.length !== 1 } : group,
  );
  return {
    badgeCount: filter.badgeCount,
    onShowFilterModal: filter.onShowFilterModal,
    sheet: { ...filter.sheet, filterArray },
  };
}
