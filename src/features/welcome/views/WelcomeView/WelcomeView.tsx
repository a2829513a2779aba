import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { DefaultWelcomeView } from '@/features/welcome/views/DefaultWelcomeView';
import { MexicoWelcomeView } from '@/features/welcome/views/MexicoWelcomeView';

/** The first screen of a user who is not signed in, in the layout of the market. */
export const WelcomeView = () =>
  useLocalFeatureFlag().useNewWelcomeLayout ? <MexicoWelcomeView /> : <DefaultWelcomeView />;
