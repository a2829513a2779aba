/*
 * Draws the rewards catalogue, either bare or as a page under a header whose back button leads
 * home. The checkout state is read in Bag, a sibling of the list, and goes down from there to the
 * points bar and the checkout. The list takes no props, so nothing that changes in the bag reaches
 * it from here.
 */
import { SafeView } from '@/components/atoms/SafeView';
import { Header } from '@/components/organisms/Header';
import { PointsAndBag } from '@/features/rewards/components/PointsAndBag';
import { RewardCheckout } from '@/features/rewards/components/RewardCheckout';
import { RewardList } from '@/features/rewards/components/RewardList';
import { useRewardCheckout } from '@/features/rewards/hooks/useRewardCheckout';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { navigateHome } from '@/hooks/navigation/navigationRef';

import { styles } from './styles';

/** Apart from the list, so that a change in the bag draws no card again. */
function Bag() {
  // One call serves both children, so the count on the bar and the checkout itself come from the
  // same result of the hook within a render.
  const checkout = useRewardCheckout();
  const { ClubLoyalty_Program } = useFeatureFlagHook();
  return (
    <>
      <PointsAndBag
        lineCount={checkout.cartRewards.length}
        onBagPress={checkout.handleShowRewardsBag}
        isClub={ClubLoyalty_Program}
      />
      <RewardCheckout
        checkout={checkout}
        onBrowse={checkout.handleCloseRewardsBag}
        limitTestID="vw_block_factor_container"
      />
    </>
  );
}

export function RewardsCatalogue() {
  return (
    <SafeView style={styles.screen}>
      <Bag />
      <RewardList />
    </SafeView>
  );
}

/** The catalogue as a link opens it, without the tabs and their header. */
export function RewardsCataloguePage() {
  const { Translate } = useTranslate();
  return (
    <>
      <Header
        isLeftContainer
        isTextContainer
        headerText={Translate.RewardView_header_text}
        onBackClick={navigateHome}
      />
      <RewardsCatalogue />
    </>
  );
}
