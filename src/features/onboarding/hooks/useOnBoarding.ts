/*
 * Gathers what an onboarding screen needs: the slides for this user, the texts and points to fill
 * them with, and the way out. It joins content with the store type, the feature flag and the
 * welcome points, and leaves the choice of slides to slidesFor. Being seen is recorded twice: with
 * the account when the screen mounts, and on the device when the user closes it.
 */
import { useCallback, useEffect, useEffectEvent, useMemo } from 'react';

import { shownOnboardingModal } from '@/config/constants/app';
import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { useContent } from '@/content/useContent';
import { useLanguage } from '@/content/useLanguage';
import { slidesFor } from '@/features/onboarding/slides';
import { useUser } from '@/features/session/hooks/useUser';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGoBackHandler, useNavigate } from '@/hooks/navigation/useNavigate';
import { useLastPresent } from '@/hooks/useLastPresent';
import { useAppSelector } from '@/state/hooks';
import { StorageService } from '@/state/storage/StorageService';

/** Content that comes without slides leaves those that the user is reading. */
function useSlideList() {
  const { handleContentData } = useContent();
  // Memoised so that the fallback array keeps its identity until the content handler changes.
  const found = useMemo(() => handleContentData(ContentTag.OnBoarding) ?? [], [handleContentData]);
  return useLastPresent(found, found.length > 0);
}

export function useOnBoarding(isDisableBackButton: boolean) {
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { ResetToInitial } = useNavigate();
  const { handleUpdateOnBoardingStatus } = useUser();
  const { updateOnBoardingScreenFlag } = useLocalFeatureFlag();
  // A missing flag counts as off, and then slidesFor hides no points slide.
  const hasSegment = Boolean(useFeatureFlagHook().Config_NewCustomerWelcomeSegmentEnabled);
  const storeType = useAppSelector(state => state.store.storeType);
  // Goes to slidesFor as it is, since unknown points and 0 differ there: only a number of 0 or
  // less hides the points slide. For the texts, unknown becomes an empty string.
  const welcomePoints = useAppSelector(state => state.user.welcomePointsEarned);
  const isInSegment = useAppSelector(state => state.user.newCustomerWelcomeSegmentFlag);
  const slides = useSlideList();

  // The handler answers with the flag itself; useCallback keeps it the same function until the
  // flag changes.
  useGoBackHandler(useCallback(() => isDisableBackButton, [isDisableBackButton]));

  // An effect event reads the current flag and handler without making them dependencies, so a
  // change in either does not send the update again.
  const tellAccount = useEffectEvent(() => {
    if (updateOnBoardingScreenFlag) handleUpdateOnBoardingStatus({ showOnBoardingScreen: false, hideLoading: true });
  });
  // Runs on mounting, not on closing: a user who leaves halfway has already been reported to the
  // account.
  useEffect(() => tellAccount(), []);

  return {
    Translate,
    currentLanguageCode,
    welcomePointsEarned: welcomePoints ?? '',
    // Filters and sorts anew on each call, so it follows the current points and segment.
    getOnBoardingContent: () => slidesFor(slides, { storeType, hasSegment, isInSegment, welcomePoints }),
    // The mark is set before the navigation is reset to the tabs. Skipping and finishing both end
    // here.
    closeModalAndMarkedShown() {
      StorageService.setLocalItem(shownOnboardingModal, true);
      ResetToInitial(views.MainTab);
    },
  };
}
