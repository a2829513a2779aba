/*
 * Lays out Home in two passes. The first render draws the header, the points, the suggested order
 * and the announcements; a deferred render then adds the lower sections and the popups, so their
 * loads don't compete with what the user sees first. One provider surrounds the scrolled sections,
 * so the points and the rewards follow the same points load. The popups stand outside the scroll
 * view and the provider, and so can't read that load from the context.
 */
import { memo, useDeferredValue } from 'react';
import { View } from 'react-native';

import { SafeView } from '@/components/atoms';
import { HelplineCard, PrivacyPolicyFooter } from '@/components/molecules';
import { Header, ScrollView } from '@/components/organisms';
import { ProductItem } from '@/features/catalogue/components/cards/ProductItem';
import { AnnouncementItem } from '@/features/home/components/AnnouncementItem';
import { HomeItems } from '@/features/home/components/HomeItems';
import { PromotionItemWrapper } from '@/features/home/components/PromotionItemWrapper';
import { RewardItem } from '@/features/home/components/RewardItem';
import { RewardPointsSection } from '@/features/home/components/RewardPointsSection';
import { WelcomeDiscountModal } from '@/features/home/components/WelcomeDiscountModal';
import { WrapperBonusRewardsModal } from '@/features/home/components/WrapperBonusRewardsModal';
import { WrapperSurveyModal } from '@/features/home/components/WrapperSurveyModal';
import { PointsLoadProvider } from '@/features/home/hooks/PointsLoad';
import { useHome } from '@/features/home/hooks/useHome';
import { WrapperTargetCompleteModal } from '@/features/storeExecution/components/WrapperTargetCompleteModal';
import { SuggestedOrderBannerItem } from '@/features/suggestedOrder/components/SuggestedOrderBannerItem';
import { HelpBottomSheet } from '@/features/support/components/HelpBottomSheet';

import { styles } from './styles';

/**
 * Kept outside the component so that the header gets the same object on each render; a literal in
 * the markup would look like a changed prop every time.
 */
const notifications = { enabled: true, callApi: true };

/** Where a signed-in shopkeeper arrives. Each section loads and shows what is its own. */
export const HomeView = memo(function HomeView() {
  // The footer's flag only adjusts the content's style here, as the footer itself is drawn without
  // a condition. WhatsApp contact takes the place of the helpline card, and a help button moves
  // the scroll-to-top button from the right to the centre.
  const { isPrivacyPolicyFooterVisible, isWhatsAPPEnabled, hasHelpButton } = useHome();
  // What lies below the first screen, and what opens by itself, waits until that one shows.
  const isSeen = useDeferredValue(true, false);

  // A section that reads the shared points load has to stay inside `PointsLoadProvider`, and
  // whatever may wait belongs behind `isSeen`.
  return (
    <SafeView avoidsKeyboard style={styles.screen}>
      <View style={styles.help}>
        <HelpBottomSheet style={styles.helpButton} />
      </View>
      <View testID="home_view_header" style={styles.header}>
        <Header isLeftContainer isHome isRightContainer notificationConf={notifications} showStoreSelector />
      </View>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.content, isPrivacyPolicyFooterVisible && styles.contentWithFooter]}
        showsScrollToTopButton
        scrollToTopPosition={hasHelpButton ? 'center' : 'right'}
        scrollToTopButtonStyle={styles.scrollToTop}
      >
        <PointsLoadProvider>
          <RewardPointsSection />
          <SuggestedOrderBannerItem />
          <AnnouncementItem />
          {isSeen && (
            <>
              <PromotionItemWrapper />
              <ProductItem />
              <RewardItem />
              {!isWhatsAPPEnabled && <HelplineCard />}
              <PrivacyPolicyFooter />
            </>
          )}
        </PointsLoadProvider>
      </ScrollView>
      {isSeen && (
        <>
          <WelcomeDiscountModal />
          <WrapperSurveyModal />
          <WrapperTargetCompleteModal />
          <HomeItems />
          <WrapperBonusRewardsModal />
        </>
      )}
    </SafeView>
  );
});
