/*
 * Puts the welcome text and an optional video teaser on one card, with the login and register
 * buttons below it. It holds no state: translations and press handlers come in as props and go
 * down to the children, and the site id is used only to look up whether this market needs smaller
 * button labels.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { SiteId } from '@/config/markets';
import { WelcomeText, type WelcomeTextProps } from '@/features/welcome/components/WelcomeText';
import { WelcomeTextButton } from '@/features/welcome/components/WelcomeTextButton';
import { WelcomeVideoSection } from '@/features/welcome/components/WelcomeVideoSection';

import { styles } from './styles';

/**
 * Extends the props of WelcomeText, so translate and welcomeImage are declared there and pass
 * through here.
 */
interface WelcomeSectionProps extends WelcomeTextProps {
  API_SITE_ID: SiteId;
  /** Of the registration video; without one there is no teaser. */
  videoId?: string;
  onVideoClick: () => void;
  onLoginClick: () => void;
  onRegisterClick: () => void;
}

/** What the app is for, and the ways into it. */
export function WelcomeSection({
  translate,
  API_SITE_ID,
  welcomeImage,
  videoId,
  onVideoClick,
  onLoginClick,
  onRegisterClick,
}: WelcomeSectionProps) {
  // The double negation turns a missing or empty id into false, which React skips; an empty string
  // left as it is would be a raw string inside a View. The id itself isn't passed on, as the
  // teaser only needs the press handler.
  return (
    <View {...identified('welcome_section')} style={styles.section}>
      <View style={styles.card}>
        <WelcomeText translate={translate} welcomeImage={welcomeImage} />
        {!!videoId && (
          <WelcomeVideoSection
            instructionsTitle={translate.WelcomeView_registration_video_title}
            onVideoClick={onVideoClick}
          />
        )}
      </View>
      <WelcomeTextButton
        onLoginClick={onLoginClick}
        onRegisterClick={onRegisterClick}
        separatorText={translate.WelcomeView_Or_Separator}
        isReduceRegisterButtonFontSize={addFeatureForCountry(
          keysForFeatureAddition.reduceRegisterButtonFontSize,
          API_SITE_ID,
        )}
      />
    </View>
  );
}
