/*
 * Shows a link to the privacy policy where a local feature flag asks for it, and nothing
 * elsewhere. The exported component reads the flag and mounts Footer only when it is on, so the
 * translation and navigation hooks run only where the link is drawn. Because of memo, a parent's
 * new render is skipped while the props are shallowly equal; a style object built anew each time
 * defeats that.
 */
import { memo } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';

import { styles } from './styles';

interface PrivacyPolicyFooterProps {
  /**
   * True when left out. False removes the wavy line and also the link's extra top margin, which is
   * there to clear it.
   */
  isBorderVisible?: boolean;
  footerContainerStyle?: StyleProp<ViewStyle>;
}

function Footer({ isBorderVisible = true, footerContainerStyle }: PrivacyPolicyFooterProps) {
  const { Translate } = useTranslate();
  const { RedirectToView } = useNavigate();
  // Opens the html view with the GDPR content tag, and tells it that the visit began in this
  // footer.
  const openPolicy = () =>
    RedirectToView(views.htmlContent, { contentTag: ContentTag.GDPR, redirectedFromPrivacyFooter: true });

  return (
    <View testID="vw_privacy_policy_footer_container" style={[styles.container, footerContainerStyle]}>
      {isBorderVisible && <WavyBorder style={styles.border} />}
      <Pressable
        {...identified('vw_privacy_policy_button')}
        style={[styles.link, isBorderVisible && styles.belowBorder]}
        onPress={openPolicy}
      >
        <Text style={styles.text}>{Translate.AccountView_privacy_policy}</Text>
      </Pressable>
    </View>
  );
}

/** The last line of a screen in markets whose privacy policy must always be at hand. */
export const PrivacyPolicyFooter = memo((props: PrivacyPolicyFooterProps) =>
  useLocalFeatureFlag().privacyPolicyFooter ? <Footer {...props} /> : null,
);
