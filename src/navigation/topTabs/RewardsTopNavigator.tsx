/*
 * Shows the targets and the rewards catalogue as tabs, and the offers as a third one where the
 * flag allows them. The list is built again on each render, so a changed flag adds or removes that
 * tab.
 */
import { views } from '@/config/routes/views';
import { OffersView } from '@/features/offers/views/OffersView';
import { RewardsCatalogue } from '@/features/rewards/views/RewardsCatalogue';
import { TargetView } from '@/features/targets/views/TargetView';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { TabNavigator, type TopTabScreen } from './TabNavigator';

export function RewardsTopNavigator() {
  const { Rewards_Offers: hasOffers } = useFeatureFlagHook();
  const { Translate: texts, OffersViewTranslation: offerTexts } = useTranslate();

  const screens: TopTabScreen[] = [
    { name: views.target, getComponent: () => TargetView, tabBarLabel: texts.RewardView_tab_target_tab },
    {
      name: views.rewardsCatalogue,
      getComponent: () => RewardsCatalogue,
      tabBarLabel: texts.RewardView_tab_catalogue_tab,
    },
  ];
  // Added at the end, so that the targets remain the tab that is open at the start.
  if (hasOffers) {
    screens.push({ name: views.offers, getComponent: () => OffersView, tabBarLabel: offerTexts.Offers_Tab_Name });
  }
  return <TabNavigator screens={screens} />;
}
