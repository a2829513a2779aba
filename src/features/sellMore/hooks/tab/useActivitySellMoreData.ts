import { useMemo } from 'react';

import { DefaultSellMoreDisplayOrderArr } from '@/config/constants/activities';
import { ContentTag } from '@/config/content/contentTags';
import {
  getFirstPositionData,
  getMustHaveProductsData,
  getRacksAndCoolersData,
  getStoreExecutionTargetData,
  resetActivityDataAction,
} from '@/features/activities';
import type { OrderEntry } from '@/features/sellMore/sections';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/**
 * The content and the loaders of the tab. The loaders change with the store and with nothing else, and resolve whether
 * there was a good answer. Each section selects its own part of the slice.
 */
export function useActivitySellMoreData() {
  const dispatch = useAppDispatch();
  const { dispatchApi } = useReduxApi();
  const storeId = useAppSelector(state => state.store.currentStore.storeId) ?? '';
  const content = useAppSelector(state => state.global.contentDataWithToken);

  const loaders = useMemo(
    () => ({
      resetActivityData: () => dispatch(resetActivityDataAction()),
      getFirstPositionPerfectStore: () => dispatchApi(getFirstPositionData, { storeId }),
      getMustHaveProduct: () => dispatchApi(getMustHaveProductsData, { storeId }),
      getAvailabilityData: () => dispatchApi(getRacksAndCoolersData, { storeId }),
      getPhotoTargets: () => dispatchApi(getStoreExecutionTargetData, { storeId }),
    }),
    [dispatch, dispatchApi, storeId],
  );

  const entries = useMemo(() => {
    const tagged = (tag: string) => content.filter(({ tags }) => tags.includes(tag));
    return {
      /** Empty while the store has no content. */
      getSellMoreDisplayOrder(): readonly OrderEntry[] {
        const own = tagged(ContentTag.SELL_MORE_DISPLAY_ORDER);
        return own.length > 0 || content.length === 0 ? own : DefaultSellMoreDisplayOrderArr;
      },
      getSellMoreRecommendationData: () => tagged(ContentTag.RECOMMENDATIONS_TO_SELL_MORE),
    };
  }, [content]);

  return { ...loaders, ...entries };
}
