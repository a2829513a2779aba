/*
 * Supplies the key-tips carousel with its entries, its current position and the view that a
 * pressed card opens. Loading ends once the store's content has stayed the same for 700 ms.
 */
import { useEffect, useState } from 'react';

import { VideoType } from '@/config/constants/activities';
import { ContentTag } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { kindOf } from '@/features/sellMore/tips';
import type { LearnItem } from '@/features/sellMore/types';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

import { useStoreContent } from './useStoreContent';

export function useActivitySellMoreLearn() {
  const { RedirectToView } = useNavigate();
  const content = useAppSelector(state => state.global.contentDataWithToken);
  const { entries: announcementsContent } = useStoreContent(ContentTag.KEY_TIPS_LEARN_MORE);
  const [snapItemIndex, setSnapItemIndex] = useState(0);
  const [settledContent, setSettledContent] = useState<typeof content>();

  // Gives the cards' pictures a moment.
  useEffect(() => {
    // The content travels as the timer's argument, so what settles is the very array this effect
    // ran for.
    const timer = setTimeout(setSettledContent, 700, content);
    // A new array within the 700 ms cancels the running timer, and the wait starts over.
    return () => clearTimeout(timer);
  }, [content]);

  // Content is compared by reference: a new array counts as loading even with equal entries. Empty
  // content is never loading.
  return {
    loading: content.length > 0 && content !== settledContent,
    announcementsContent,
    snapItemIndex,
    setSnapItemIndex,
    handleOnPressCarouselItem({ item }: { item: LearnItem }) {
      const kind = kindOf(item);
      if (kind !== 'video') RedirectToView(views.activitySellMoreLearnDetail, { item, isFile: kind === 'file' });
      else
        RedirectToView(views.videoInfo, { videoId: item.id, videoType: VideoType.ActivitySellMoreKeyTipsLearnVideo });
    },
  };
}
