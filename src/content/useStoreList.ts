import { useLastPresent } from '@/hooks/useLastPresent';
import { currentStoreId } from '@/state/currentStoreId';
import type { ContentItem } from '@/state/global/types';
import { useAppSelector } from '@/state/hooks';

/** The current store's content. While the list is empty, as after a refused reload, what this store had stays. */
export function useStoreList(): readonly ContentItem[] {
  const storeId = useAppSelector(currentStoreId);
  const list = useAppSelector(state => state.global.contentDataWithToken);
  return useLastPresent(list, list.length > 0, storeId);
}
