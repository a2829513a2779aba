import { views } from '@/config/views';
import { HomeView } from '@/features/home/views/HomeView';
import { NotBuiltView } from '@/navigation/NotBuiltView';

import { type StackScreen, TabStack } from './TabStack';

const screens: StackScreen[] = [
  { name: views.home, getComponent: () => HomeView },
  { name: views.productProof, getComponent: () => NotBuiltView },
  { name: views.rewardProof, getComponent: () => NotBuiltView },
];

export function HomeStackNavigator() {
  return <TabStack screens={screens} />;
}
