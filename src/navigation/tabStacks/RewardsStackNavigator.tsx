/*
 * Gives TabStack the screens of the rewards tab: the page with the top tabs at the bottom, and the
 * proofs, target products, search and loyalty details that open over it. TabStack draws the header
 * of the two entries that have one; the other screens appear without it.
 */
import { views } from '@/config/routes/views';
import { ProductProofView } from '@/features/catalogue/views/ProductProofView';
import { SearchProductView } from '@/features/catalogue/views/SearchProductView';
import { LoyaltyDetailView } from '@/features/offers/views/LoyaltyDetailView';
import { RewardProofView } from '@/features/rewards/views/RewardProofView';
import { CampaignTargetProducts } from '@/features/targets/views/CampaignTargetProducts';
import { RewardsTopNavigator } from '@/navigation/topTabs/RewardsTopNavigator';

import { StackHeader } from './StackHeader';
import { type StackScreen, TabStack } from './TabStack';

/**
 * Keep views.rewards first: TabStack's router takes the first name as the bottom of the stack and
 * drops whatever lies under it.
 */
const screens: StackScreen[] = [
  {
    name: views.rewards,
    getComponent: () => RewardsTopNavigator,
    header: <StackHeader title={texts => texts.Translate.RewardView_header_text} showStoreSelector hideHeaderShadow />,
  },
  { name: views.rewardProof, getComponent: () => RewardProofView },
  { name: views.campaignTargetProducts, getComponent: () => CampaignTargetProducts },
  { name: views.searchProduct, getComponent: () => SearchProductView },
  { name: views.productProof, getComponent: () => ProductProofView },
  {
    name: views.loyaltyDetail,
    getComponent: () => LoyaltyDetailView,
    header: <StackHeader title={texts => texts.OffersViewTranslation.Loyalty_Header} isLeftContainer />,
  },
];

export function RewardsStackNavigator() {
  return <TabStack screens={screens} />;
}
