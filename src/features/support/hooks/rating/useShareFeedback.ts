/*
 * Runs the feedback form: loads the ratings, holds the choice and the comment, posts them and
 * turns to the thanks on success. Ratings and ticket id come from the store; the rest is local
 * state.
 */
import { useEffect, useState } from 'react';

import { useLanguage } from '@/content/useLanguage';
import { processRatingsResponse } from '@/features/support/rating/ratingTiles';
import { onReturn } from '@/hooks/loading/useAskAgain';
import { useSingleRequest } from '@/hooks/timing/useSingleRequest';
import type { Id } from '@/pricing/products/types';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

import { useCustomerService } from './useCustomerService';

/**
 * canSubmit takes this id for no choice, so a real rating cannot have the id 0.
 */
const noRating = 0;

export function useShareFeedback() {
  const dispatch = useAppDispatch();
  const service = useCustomerService();
  const { currentLanguageCode } = useLanguage();
  const ratings = useAppSelector(state => state.customerService.ratings);
  const ticketId = useAppSelector(state => state.customerService.pendingTicketId);
  const [selectedRatingId, setSelectedRatingId] = useState<Id>(noRating);
  const [comment, setComment] = useState('');
  const [shown, setShown] = useState<'form' | 'thanks'>('form');

  const hasRatings = ratings.length > 0;
  useEffect(() => {
    service.getAllRatings();
  }, [service]);
  // Asks again through onReturn for as long as there are no ratings. Once some arrive, hasRatings
  // changes and the effect's cleanup ends that.
  useEffect(() => (hasRatings ? undefined : onReturn(service.getAllRatings)), [service, hasRatings]);

  const { isRunning, run: postFeedback } = useSingleRequest(async () => {
    // Without a pending ticket nothing is sent and the form stays.
    if (ticketId === null) return;
    const isTaken = await service.postFeedback({ ticketId, comments: comment, ratingId: selectedRatingId });
    // A post that is not taken leaves the choice and the comment in place for another try.
    if (!isTaken) return dispatch(showOverlayAction());
    setShown('thanks');
  });

  return {
    tiles: processRatingsResponse(ratings, currentLanguageCode),
    setSelectedRatingId,
    comment,
    setComment,
    canSubmit: selectedRatingId !== noRating && !isRunning,
    isPosting: isRunning,
    postFeedback,
    shown,
  };
}
