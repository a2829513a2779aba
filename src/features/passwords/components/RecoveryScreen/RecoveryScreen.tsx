/*
 * Lays out a recovery screen: a header above a scrolling form, followed by help and the privacy
 * footer. Popups are placed after the scroll area, so they stay put while the form scrolls.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FormScroll } from '@/components/atoms/FormScroll';
import type { Recorded } from '@/components/atoms/recorded';
import { SafeView } from '@/components/atoms/SafeView';
import { HelplineCard } from '@/components/molecules/HelplineCard';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { Header } from '@/components/organisms/Header';
import { views } from '@/config/routes/views';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useNavigate } from '@/hooks/navigation/useNavigate';

import { styles } from './styles';

/**
 * The caller's onBackClick changes only the back button; the logo leads to the welcome screen
 * regardless.
 */
interface RecoveryScreenProps extends Recorded {
  /** In place of going back one screen. */
  onBackClick?: () => void;
  children: ReactNode;
  /** What lies over the screen. */
  popups?: ReactNode;
  /**
   * Marks the whole screen, while the two optional IDs below mark the header and the scroll area.
   */
  testID: string;
  headerTestID?: string;
  scrollTestID?: string;
}

/** A screen for who can't get in yet: its form, and who helps when that does not work. */
export function RecoveryScreen({ onBackClick, children, popups, testID, fsClass, ...parts }: RecoveryScreenProps) {
  const { RedirectToView } = useNavigate();
  const { isWhatsAPPEnabled } = useFeatureFlagHook();
  // With WhatsApp enabled, the helpline card gives way to an empty space, so that the floating
  // help button does not cover the footer.
  return (
    <SafeView testID={testID} fsClass={fsClass} style={styles.screen}>
      <View testID={parts.headerTestID}>
        <Header isLeftContainer onBackClick={onBackClick} onLogoClick={() => RedirectToView(views.welcome)} />
      </View>
      <FormScroll testID={parts.scrollTestID} contentContainerStyle={styles.content}>
        {children}
        {isWhatsAPPEnabled ? (
          <View style={styles.roomForHelpButton} />
        ) : (
          <View testID="vw_helpline">
            <HelplineCard />
          </View>
        )}
        <PrivacyPolicyFooter />
      </FormScroll>
      {popups}
    </SafeView>
  );
}
