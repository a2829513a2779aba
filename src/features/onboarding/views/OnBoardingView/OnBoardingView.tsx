/*
 * Chooses the onboarding by a local feature flag: the Mexico view for the new layout, the default
 * slides otherwise.
 */
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { DefaultOnBoardingView } from '@/features/onboarding/views/DefaultOnBoardingView';
import { MexicoOnBoardingView } from '@/features/welcome/components/MexicoOnBoardingView';

export function OnBoardingView() {
  return useLocalFeatureFlag().useNewOnboardingLayout ? <MexicoOnBoardingView /> : <DefaultOnBoardingView />;
}
