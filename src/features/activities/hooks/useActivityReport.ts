/*
 * Sends the report of a finished activity and turns the outcome into a popup and its texts. The
 * call to report keeps out repeats and passes the slug to send, which turns to findEarned when it
 * gets no answer. What was earned is stored before the popup is chosen, so the texts have their
 * points when it appears. After a failure isTaken is free again and a later report can try once
 * more; after a success it stays set.
 */
import { useRef, useState } from 'react';

import type { ActivitySlugTypes } from '@/config/constants/activities';
import { AppImagesId } from '@/config/constants/images';
import { useContent } from '@/content/useContent';
import { getRewardPointsAction, handleWatchedActivityAction, type Points } from '@/features/session/stores/points';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useAppImage } from '@/hooks/useAppImage';
import { useGlobal } from '@/hooks/useGlobal';
import { useReduxApi } from '@/hooks/useReduxApi';
import { atMost, NEWS_WAIT } from '@/state/calls/atMost';
import { currentStoreId } from '@/state/currentStoreId';
import type { ContentItem } from '@/state/global/types';
import { useAppStore } from '@/state/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

type Tag = (typeof ActivitySlugTypes)['VideoActivity' | 'SurveyActivity'];

/** Reports a finished video or survey, once, and says which popup is due. */
export function useActivityReport(tag: Tag, helpline: string, onDone: () => void) {
  const { getState } = useAppStore();
  const { dispatchApi } = useReduxApi();
  const { handleAllContentWithToken } = useContent();
  const { handleLoadingStart, handleLoadingStop, onPressMobileNumberClick } = useGlobal();
  const { getAppImagesById } = useAppImage();
  const { pointFormat } = useCurrencyFormatter();
  const [popup, setPopup] = useState<'success' | 'failure'>();
  const [earned, setEarned] = useState<{ pointsAwarded?: Points; point?: Points }>({});
  /** A report is out, or was accepted. */
  const isTaken = useRef(false);

  /** The answer can have been lost, now or earlier: then the content has the activity as done. */
  async function findEarned(activitySlug: string): Promise<typeof earned | undefined> {
    // The content in the store dates from before the report and would still have the activity as
    // open, so it is loaded first.
    await atMost(handleAllContentWithToken());
    const items = getState().global.contentDataWithToken;
    const done = items.find(({ activity }) => activity?.activitySlug === activitySlug && activity.activityCompleted);
    if (!done) return undefined;
    // The content only tells what the activity earned, not the balance. If the balance doesn't
    // arrive in time, the next line takes the one that the store has.
    await atMost(dispatchApi(getRewardPointsAction, { storeId: currentStoreId(getState()) }), NEWS_WAIT);
    return { pointsAwarded: done.points, point: getState().user.userRewardPoints };
  }

  async function send(activitySlug: string): Promise<boolean> {
    handleLoadingStart();
    const answer = await dispatchApi(handleWatchedActivityAction, { activitySlug, tag });
    if (answer) await atMost(handleAllContentWithToken(), NEWS_WAIT);
    const result = answer ?? (await findEarned(activitySlug));
    if (result) setEarned(result);
    handleLoadingStop();
    return result !== undefined;
  }

  // Points are cut to whole ones, so 37.9 shows as 37. A missing value becomes NaN, which the
  // fallback turns into 0.
  const filled = (template: string, points: Points) =>
    getMessageFromTemplate(template, { points: pointFormat(Math.floor(Number(points)) || 0) });

  return {
    /** For `SuccessFailureModal`, beside its texts. */
    popups: {
      showSuccess: popup === 'success',
      showFailure: popup === 'failure',
      imgSourceUrl: getAppImagesById(AppImagesId.ActivitySuccessImage),
      onCloseSuccess(): void {
        setPopup(undefined);
        onDone();
      },
      onCloseFailure: () => setPopup(undefined),
      onContinueErrorModal: () => onPressMobileNumberClick(helpline),
    },
    earnedMessage: (template: string) => filled(template, earned.pointsAwarded),
    balanceMessage: (template: string) => filled(template, earned.point),
    async report(item: Pick<ContentItem, 'activity'> | undefined): Promise<void> {
      // Only an explicit false goes on. An activity that is done, or an item without one, ends
      // here and shows no popup.
      if (item?.activity?.activityCompleted !== false || isTaken.current) return;
      const { activitySlug } = item.activity;
      // Set before anything is awaited, so a second call in the same moment already finds it.
      isTaken.current = true;
      // Without a slug nothing is sent, and the failure popup is due at once.
      const isAccepted = !!activitySlug && (await send(activitySlug));
      isTaken.current = isAccepted;
      setPopup(isAccepted ? 'success' : 'failure');
    },
  };
}
