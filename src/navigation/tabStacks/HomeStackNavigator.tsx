import { views } from '@/config/views';
import { ProductProofView } from '@/features/catalogue/views/ProductProofView';
import { HomeView } from '@/features/home/views/HomeView';
import { NotBuiltView } from '@/navigation/NotBuiltView';

import { type StackScreen, TabStack } from './TabStack';

const screens: StackScreen[] = [
  { name: views.home, getComponent: () => HomeView },
  { name: views.productProof, getComponent: () => ProductProofView },
  { name: views.rewardProof, getComponent: () => NotBuiltView },
];

export function HomeStackNavigator() {
  return <TabStack screens={screens} />;
}
