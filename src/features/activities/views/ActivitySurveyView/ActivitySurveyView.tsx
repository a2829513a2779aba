/*
 * Lists the surveys as cards, with a picture, title and text for when there are none. The hook
 * supplies the surveys, their load state and the handler that opens one.
 */
import { AppImagesId } from '@/config/constants/images';
import { ActivityList } from '@/features/activities/components/ActivityList';
import { useActivitySurveys } from '@/features/activities/hooks/surveys/useActivitySurveys';
import { useTranslate } from '@/hooks';

import { SurveyCard } from './SurveyCard';

export function ActivitySurveyView() {
  const { surveyData, loadState, redirectToSurveyView } = useActivitySurveys();
  const { SurveyViewTranslation: texts, ActivityTab } = useTranslate();

  // The card gets the open handler as it is and calls it with its own item.
  return (
    <ActivityList
      testID="fl_survey"
      data={surveyData}
      title={texts.Header_Title}
      loadState={loadState}
      empty={{
        image: AppImagesId.ActivitySurveyImage,
        title: ActivityTab.activitySurveyTitle,
        text: ActivityTab.activitySurveyContent,
      }}
      renderItem={({ item, index }) => <SurveyCard item={item} index={index} onOpen={redirectToSurveyView} />}
    />
  );
}
