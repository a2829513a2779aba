import { useLocalFeatureFlag } from '@/config/featureFlags';
import { DefaultOnBoardingView } from '@/features/onboarding/views/DefaultOnBoardingView';
import { MexicoOnBoardingView } from '@/features/welcome/components/MexicoOnBoardingView';

export function OnBoardingView() {
  return useLocalFeatureFlag().useNewOnboardingLayout ? <MexicoOnBoardingView /> : <DefaultOnBoardingView />;
}
