/*
 * Pairs the recommended items with a handler that picks a view by the pressed item's id. The key
 * tips and the racks and coolers each have one; an item with another id leads nowhere.
 */
import { ContentTag } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import type { ContentItem } from '@/state/global/types';

import { useActivitySellMoreData } from './useActivitySellMoreData';

export function useSellMoreRecommendations() {
  const { getSellMoreRecommendationData } = useActivitySellMoreData();
  const { RedirectToView } = useNavigate();

  return {
    recommendedSellMoreData: getSellMoreRecommendationData(),
    handleRedirectToView({ id }: ContentItem) {
      if (id === ContentTag.KEY_TIPS_ID) RedirectToView(views.sellMoreLearn);
      if (id === ContentTag.RACKS_AND_COOLER) RedirectToView(views.racksAndCooler);
    },
  };
}
