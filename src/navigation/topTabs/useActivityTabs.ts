/*
 * Builds the list of activity tabs from the market's flags and the texts in the user's language.
 * The components are kept apart, by view name, and joined to the tabs that pass the filter. The
 * line height flag is handed on for the labels.
 */
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { ActivityGameView } from '@/features/activities/views/ActivityGameView';
import { ActivitySurveyView } from '@/features/activities/views/ActivitySurveyView';
import { ActivityVideosView } from '@/features/activities/views/ActivityVideosView';
import { ActivitySellMoreView } from '@/features/sellMore/views/ActivitySellMoreView';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';

import type { TopTabScreen } from './TabNavigator';

/** Each is loaded when it is first opened. */
const screens = {
  // A tab below finds its component by this name, so a new activity needs an entry in both places.
  [views.sellMore]: () => ActivitySellMoreView,
  [views.games]: () => ActivityGameView,
  [views.videos]: () => ActivityVideosView,
  [views.surveys]: () => ActivitySurveyView,
};

/** The activities that the market has switched on. */
export function useActivityTabs() {
  const flags = useFeatureFlagHook();
  const { isIncreaseLineHeightForText } = useLocalFeatureFlag();
  const { ActivityTab: texts } = useTranslate();

  // This is also the order on the screen, as filtering keeps it. With sell more switched off and
  // games on, the games are open at the start.
  const tabs = [
    { name: views.sellMore, tabBarLabel: texts.activitySellMore, isVisible: flags.Activities_EnableSellMore },
    { name: views.games, tabBarLabel: texts.activityGame, isVisible: flags.Activities_EnableGame },
    { name: views.videos, tabBarLabel: texts.activityVideo, isVisible: flags.Activities_EnableVideo },
    { name: views.surveys, tabBarLabel: texts.activitySurvey, isVisible: flags.Activities_EnableSurvey },
  ];
  // A flag that is undefined hides its tab like false does. With all of them off the list is
  // empty.
  const activityTopTabArray: TopTabScreen[] = tabs
    .filter(tab => tab.isVisible)
    .map(({ name, tabBarLabel }) => ({ name, tabBarLabel, getComponent: screens[name] }));
  return { activityTopTabArray, isIncreaseLineHeightForText };
}
