/*
 * Draws the campaign cards under a heading, together with one product sheet and one popup for
 * conditions. A card hands its target to showProducts or showTerms; these set the state held here,
 * and the popups are drawn from it. A join goes straight to the parent. The two handlers keep
 * their identity, so opening a popup draws this component again without giving the cards new ones.
 */
import { Text } from '@/components/atoms/Text';
import { stackViews, views } from '@/config/routes/views';
import { isCEStore } from '@/features/catalogue/loading/nextStep';
import { productIdsOf } from '@/features/targets/cards/campaigns';
import { Campaign } from '@/features/targets/components/Campaign';
import { CampaignTCModal } from '@/features/targets/components/CampaignTCModal';
import { DiscoverProducts } from '@/features/targets/components/DiscoverProducts';
import { useCampaignProducts } from '@/features/targets/hooks/useCampaignProducts';
import { useTargetContentView } from '@/features/targets/hooks/useTargetContentView';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useStableHandler } from '@/hooks/useStableHandler';
import type { Id } from '@/pricing/products/types';
import type { TargetModel } from '@/pricing/targets/types';
import { useAppSelector } from '@/state/hooks';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

/** The carousel, and the two popups that all its cards share: a phone presents one window at a time. */
export function CampaignSection({ campaigns, onJoin }: { campaigns: TargetModel[]; onJoin: (id: Id) => void }) {
  const { texts, language } = useTargetWording();
  const { RedirectToView } = useNavigate();
  const isCEStoreType = useAppSelector(isCEStore);
  // The state of the sheet belongs to this call of the hook. The product screen makes its own call
  // and shares just the ids in the Redux state.
  const products = useCampaignProducts();
  // The terms are narrowed to one language when the popup is drawn, so an open popup follows a
  // change of language.
  const { termsModalVisible, setTermsModalVisible, terms, showTerms } = useTargetContentView();

  // The cards receive this function, so it has to stay the same. The products object is new on
  // each render, and a useCallback that depended on it would change just as often.
  const showProducts = useStableHandler((target: TargetModel) => {
    // These stores stay on the tab and get the sheet. The return keeps them from the navigation
    // below.
    if (isCEStoreType) return products.getDiscoverProducts(productIdsOf(target));
    // The ids are stored before the navigation, because the screen reads them from the Redux state
    // and gets none in its parameters.
    products.getCampaignProducts(productIdsOf(target));
    RedirectToView(stackViews.rewardsTab, { screen: views.campaignTargetProducts });
  });

  return (
    <>
      <Text testID="tx_product_campaigns" style={styles.heading}>
        {texts.product_campaigns}
      </Text>
      <Campaign
        testID="vw_campaign"
        targetToShow={campaigns}
        onJoinCampaign={onJoin}
        onShowProducts={showProducts}
        onShowTerms={showTerms}
      />
      <DiscoverProducts
        visible={products.showDiscoverProduct}
        discoverProducts={products.discoverProducts}
        loadState={products.loadState}
        onCloseModal={products.closeDiscoverProductPopup}
        findOutMoreHandler={products.redirectToFindMore}
      />
      <CampaignTCModal
        isVisible={termsModalVisible}
        handleModal={() => setTermsModalVisible(false)}
        htmlContent={textIn(terms, language)}
        title={texts.JoinCampaign_single_category_campaign_conditions}
        buttonTitle={texts.close_label}
      />
    </>
  );
}
