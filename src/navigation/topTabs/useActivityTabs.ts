import { useLocalFeatureFlag } from '@/config/featureFlags';
import { views } from '@/config/views';
import { ActivitySellMoreView } from '@/features/sellMore/views/ActivitySellMoreView';
import { useFeatureFlagHook } from '@/hooks/useFeatureFlagHook';
import { useTranslate } from '@/hooks/useTranslate';
import { NotBuiltView } from '@/navigation/NotBuiltView';

import type { TopTabScreen } from './TabNavigator';

/** The activities that the market has switched on. */
export function useActivityTabs() {
  const flags = useFeatureFlagHook();
  const { isIncreaseLineHeightForText } = useLocalFeatureFlag();
  const { ActivityTab: texts } = useTranslate();

  const tabs = [
    { name: views.sellMore, tabBarLabel: texts.activitySellMore, isVisible: flags.Activities_EnableSellMore },
    { name: views.games, tabBarLabel: texts.activityGame, isVisible: flags.Activities_EnableGame },
    { name: views.videos, tabBarLabel: texts.activityVideo, isVisible: flags.Activities_EnableVideo },
    { name: views.surveys, tabBarLabel: texts.activitySurvey, isVisible: flags.Activities_EnableSurvey },
  ];
  const activityTopTabArray: TopTabScreen[] = tabs
    .filter(tab => tab.isVisible)
    .map(({ name, tabBarLabel }) => ({
      name,
      tabBarLabel,
      getComponent: () => (name === views.sellMore ? ActivitySellMoreView : NotBuiltView),
    }));
  return { activityTopTabArray, isIncreaseLineHeightForText };
}
