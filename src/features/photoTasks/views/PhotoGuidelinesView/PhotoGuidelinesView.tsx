/*
 * Shows the photo guidelines for a task and, on continue, reports the start of the execution
 * before opening the detail screen. The same taskData travels in both directions, so going back to
 * the onboarding screen or on to the detail screen needs no reload here.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { FooterButton } from '@/features/photoTasks/components/FooterButton';
import { GuidelinesPage } from '@/features/photoTasks/components/GuidePages';
import { VistrelPhotoGuidelines } from '@/features/photoTasks/components/VistrelPhotoGuidelines';
import { useTaskWording } from '@/features/photoTasks/hooks/useTaskWording';
import { useVistrelHooks } from '@/features/photoTasks/hooks/useVistrelHooks';
import { useNavigate, useTranslate } from '@/hooks';

export function PhotoGuidelinesView() {
  const { taskData } = useRoute<RouteProp<RouteParameters, 'PhotoGuidelinesView'>>().params;
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  const { putStoreExecutionUpdateTask } = useVistrelHooks();
  const { title } = useTaskWording(taskData);

  // The redirect depends on the awaited update: with a falsy result the user stays on the
  // guidelines and can press continue again. Navigating before the await would open the detail
  // screen for an execution whose update had not succeeded.
  async function begin() {
    if (await putStoreExecutionUpdateTask(taskData.executionId))
      RedirectToView(views.executionVisualDetailView, { taskData });
  }

  return (
    <GuidelinesPage
      title={title}
      subtitle={texts.Vistrel_rewards_targets_photo_guidelines}
      onBack={() => RedirectToView(views.onboardingTaskView, { taskData })}
      footer={
        <FooterButton title={texts.Vistrel_rewards_targets_continue} onPress={begin} testID="btn_continue_text" />
      }
    >
      <VistrelPhotoGuidelines />
    </GuidelinesPage>
  );
}
