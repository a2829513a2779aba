/*
 * Supplies TabStack with the activity screens, of which the first is itself a navigator with top
 * tabs.
 */
import { views } from '@/config/routes/views';
import { ActivitySellMoreLearn } from '@/features/sellMore/views/ActivitySellMoreLearn';
import { ActivitySellMoreLearnDetail } from '@/features/sellMore/views/ActivitySellMoreLearnDetail';
import { ActivityTopNavigator } from '@/navigation/topTabs/ActivityTopNavigator';

import { StackHeader } from './StackHeader';
import { type StackScreen, TabStack } from './TabStack';

/**
 * Built once at module level, so every render passes the same array. The title is a function of
 * the texts, which lets the header pick its words when it renders.
 */
const screens: StackScreen[] = [
  {
    name: views.activity,
    getComponent: () => ActivityTopNavigator,
    header: <StackHeader title={texts => texts.TabTranslation.Activity_label} showStoreSelector hideHeaderShadow />,
  },
  { name: views.sellMoreLearn, getComponent: () => ActivitySellMoreLearn },
  { name: views.activitySellMoreLearnDetail, getComponent: () => ActivitySellMoreLearnDetail },
];

export function ActivityStackNavigator() {
  return <TabStack screens={screens} />;
}
