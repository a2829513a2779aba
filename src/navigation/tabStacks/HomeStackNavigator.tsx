/*
 * Supplies TabStack with the home screen and the two proof screens.
 */
import { views } from '@/config/routes/views';
import { ProductProofView } from '@/features/catalogue/views/ProductProofView';
import { HomeView } from '@/features/home/views/HomeView';
import { RewardProofView } from '@/features/rewards/views/RewardProofView';

import { type StackScreen, TabStack } from './TabStack';

/**
 * The product proof is also listed in the order stack and among the root routes; this entry serves
 * the home stack alone.
 */
const screens: StackScreen[] = [
  { name: views.home, getComponent: () => HomeView },
  { name: views.productProof, getComponent: () => ProductProofView },
  { name: views.rewardProof, getComponent: () => RewardProofView },
];

export function HomeStackNavigator() {
  return <TabStack screens={screens} />;
}
