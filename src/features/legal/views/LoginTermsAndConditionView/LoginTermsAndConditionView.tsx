import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { DefaultLoginTermsAndConditionView } from '@/features/legal/views/DefaultLoginTermsAndConditionView';
import { MexicoLoginTermsAndConditionView } from '@/features/legal/views/MexicoLoginTermsAndConditionView';

/** Comes before everything else while a document has to be accepted again. */
export function LoginTermsAndConditionView() {
  const { isMexico } = useLocalFeatureFlag();
  return isMexico ? <MexicoLoginTermsAndConditionView /> : <DefaultLoginTermsAndConditionView />;
}
