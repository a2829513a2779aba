/*
 * Gives the list of surveys its entries, in the order of useTaggedActivities, and a way to open
 * one. The route gets the whole entry as item, not an id to look up.
 */
import { ContentTag } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { useTaggedActivities } from '@/features/activities/hooks/useTaggedActivities';
import type { SurveyEntry } from '@/features/activities/types';
import { useNavigate } from '@/hooks/navigation/useNavigate';

export function useActivitySurveys() {
  const { RedirectToView } = useNavigate();
  const { entries, loadState } = useTaggedActivities(ContentTag.SURVEY);
  return {
    surveyData: entries,
    loadState,
    redirectToSurveyView: (item: SurveyEntry) => RedirectToView(views.surveyWebView, { item }),
  };
}
