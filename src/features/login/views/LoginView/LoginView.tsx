/*
 * Picks one of three login layouts by market, asking the Mexico flag first, then the feature table
 * for the site id, with the default layout taking the rest.
 */
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { ChileLoginView } from '@/features/login/views/ChileLoginView';
import { DefaultLoginView } from '@/features/login/views/DefaultLoginView';
import { MexicoLoginView } from '@/features/login/views/MexicoLoginView';
import { useEnv } from '@/hooks';

/** Signs the user in, in the market's layout. */
export function LoginView() {
  const { isMexico } = useLocalFeatureFlag();
  const { API_SITE_ID } = useEnv();
  // Comes first, so Mexico keeps its own view even if its site id is listed for the new layout
  // too.
  if (isMexico) return <MexicoLoginView />;
  if (addFeatureForCountry(keysForFeatureAddition.showNewLoginLayout, API_SITE_ID)) return <ChileLoginView />;
  return <DefaultLoginView />;
}
