import { views } from '@/config/views';
import { NotBuiltView } from '@/navigation/NotBuiltView';
import { ActivityTopNavigator } from '@/navigation/topTabs/ActivityTopNavigator';

import { StackHeader } from './StackHeader';
import { type StackScreen, TabStack } from './TabStack';

const screens: StackScreen[] = [
  {
    name: views.activity,
    getComponent: () => ActivityTopNavigator,
    header: <StackHeader title={texts => texts.TabTranslation.Activity_label} showStoreSelector hideHeaderShadow />,
  },
  { name: views.sellMoreLearn, getComponent: () => NotBuiltView },
  { name: views.activitySellMoreLearnDetail, getComponent: () => NotBuiltView },
];

export function ActivityStackNavigator() {
  return <TabStack screens={screens} />;
}
