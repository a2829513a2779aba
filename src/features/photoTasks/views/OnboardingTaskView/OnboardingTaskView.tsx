/*
 * Introduces a photo task with its title, instructions and a picture, then leads on to the photo
 * guidelines. Everything shown comes from the taskData route parameter, which is passed along
 * unchanged to the next screen. Two further parameters, hideButtons and closeBtnLink, adapt the
 * page to where it was opened from.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { FastImage, Text } from '@/components/atoms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { FooterButton } from '@/features/photoTasks/components/FooterButton';
import { IntroductionPage } from '@/features/photoTasks/components/GuidePages';
import { useTaskWording } from '@/features/photoTasks/hooks/useTaskWording';
import { isCoolerTask } from '@/features/photoTasks/rules/status';
import { onGradient } from '@/features/sellMore/components/ChallengePage';
import { useGoToSellMore } from '@/features/sellMore/hooks/useGoToSellMore';
import { useNavigate, useTranslate } from '@/hooks';
import { images } from '@/resources/images';
import { shareOfHeight } from '@/theme';

export function OnboardingTaskView() {
  // Setting hideButtons removes both the back control and the footer, so closing is the way out
  // that remains. closeBtnLink is a key of views, and the screen it names receives only the
  // executionId; without it, closing goes to the same place as back.
  const { taskData, hideButtons, closeBtnLink } = useRoute<RouteProp<RouteParameters, 'OnboardingTaskView'>>().params;
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  const goToSellMore = useGoToSellMore();
  const { title, instructions } = useTaskWording(taskData);
  const { executionId, taskInstructionsImage } = taskData;
  // The cooler drawing is only a fallback: a task with its own instructions image never counts
  // here, so it also keeps the wider frame.
  const showsCooler = !taskInstructionsImage && isCoolerTask(taskData);

  return (
    <IntroductionPage
      title={title}
      hasBack={!hideButtons}
      onBack={goToSellMore}
      onClose={closeBtnLink ? () => RedirectToView(views[closeBtnLink], { executionId }) : goToSellMore}
      closeTestID="btn_onboarding_task_close"
      footer={
        !hideButtons && (
          <FooterButton
            isLight
            title={texts.Vistrel_rewards_targets_continue}
            onPress={() => RedirectToView(views.photoGuidelinesView, { taskData })}
            testID="btn_continue_text"
          />
        )
      }
    >
      <Text testID="title_label" style={onGradient.heading} value={instructions} />
      <FastImage
        imagePath={taskInstructionsImage}
        isSourceVisible={!taskInstructionsImage}
        source={showsCooler ? images.vistrel_onboarding_cooler : images.vistrel_onboarding_image}
        imageWrapperStyle={[styles.picture, showsCooler && styles.narrow]}
        testID="image_task"
      />
    </IntroductionPage>
  );
}

/**
 * Width follows from height through the aspect ratio. At a height of 400, picture is 320 wide and
 * narrow, applied after it, makes that 200.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', height: shareOfHeight(50), aspectRatio: 0.8 },
  narrow: { aspectRatio: 0.5 },
});
