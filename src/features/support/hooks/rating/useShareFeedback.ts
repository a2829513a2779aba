import { useEffect, useState } from 'react';

import { useLanguage } from '@/content/useLanguage';
import { useSingleRequest } from '@/features/support/hooks/useSingleRequest';
import { processRatingsResponse } from '@/features/support/rating/ratingTiles';
import type { Id } from '@/pricing/products/types';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

import { useCustomerService } from './useCustomerService';

const noRating = 0;

export function useShareFeedback() {
  const dispatch = useAppDispatch();
  const service = useCustomerService();
  const { currentLanguageCode } = useLanguage();
  const ratings = useAppSelector(state => state.customerService.ratings);
  const ticketId = useAppSelector(state => state.customerService.pendingTicketId);
  const [selectedRatingId, setSelectedRatingId] = useState<Id>(noRating);
  const [comment, setComment] = useState('');
  const [isAcknowledged, setAcknowledged] = useState(false);

  useEffect(() => {
    service.getAllRatings();
  }, [service]);

  const { isRunning, run: postFeedback } = useSingleRequest(async () => {
    if (ticketId === null) return;
    if (await service.postFeedback({ ticketId, comments: comment, ratingId: selectedRatingId })) setAcknowledged(true);
    else dispatch(showOverlayAction());
  });

  return {
    tiles: processRatingsResponse(ratings, currentLanguageCode),
    setSelectedRatingId,
    comment,
    setComment,
    canSubmit: selectedRatingId !== noRating && !isRunning,
    isPosting: isRunning,
    postFeedback,
    isAcknowledged,
  };
}
