/*
 * Shows the activities that are switched on as a row of tabs; when none is, TabNavigator puts an
 * empty result with the video title there.
 */
import { useTranslate } from '@/hooks/formats/useTranslate';

import { TabNavigator } from './TabNavigator';
import { useActivityTabs } from './useActivityTabs';

export function ActivityTopNavigator() {
  const { activityTopTabArray, isIncreaseLineHeightForText } = useActivityTabs();
  const { ActivityTab: texts } = useTranslate();
  return (
    <TabNavigator
      screens={activityTopTabArray}
      noResultTitle={texts.activityVideoTitle}
      isIncreaseLineHeightForText={isIncreaseLineHeightForText}
    />
  );
}
