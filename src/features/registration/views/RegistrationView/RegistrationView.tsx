/*
 * Chooses the registration by market: Mexico has its own wizard, and all other markets share the
 * default view.
 */
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { DefaultRegistrationView } from '@/features/registration/views/DefaultRegistrationView';
import { MexicoRegistrationView } from '@/features/registration/views/MexicoRegistrationView';

export function RegistrationView() {
  return useLocalFeatureFlag().isMexico ? <MexicoRegistrationView /> : <DefaultRegistrationView />;
}
