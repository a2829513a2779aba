/*
 * Draws the card of one photo task and decides which screen its button opens. `statusHandling`
 * turns the task into a button text, a step position and a step class; the class then colours the
 * progress steps, the tag and the tag's mark, so the three agree. A card whose button text is
 * `start_here` has no progress bar, a shorter picture panel and a filled button; the others show
 * the bar, a taller panel and a white button.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { StepIndicatorControl } from '@/components/atoms/StepIndicatorControl';
import { Text } from '@/components/atoms/Text';
import { Tag } from '@/components/molecules/Tag';
import { views } from '@/config/routes/views';
import { useTaskWording } from '@/features/photoTasks/hooks/useTaskWording';
import { needsOnboarding, statusHandling } from '@/features/photoTasks/rules/card';
import { isCoolerTask } from '@/features/photoTasks/rules/status';
import type { VistrelTask } from '@/features/photoTasks/types';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { color } from '@/theme';

import { stepLook, styles } from './styles';

/**
 * Keyed by the values of `stepClass`. The empty class stands for a task without a verdict and has
 * no mark.
 */
const marks = {
  '': undefined,
  completed: () => <Icon type={Icon.Types.Ionicons} name="checkmark-circle-outline" size={20} color={color._WHITE} />,
  error: () => <Icon type={Icon.Types.Ionicons} name="close-circle-outline" size={20} color={color._WHITE} />,
};

/** A photo task and how far the store is with it. */
export function TargetVistrel({ item, index }: { item: VistrelTask; index: number }) {
  const { Translate: texts } = useTranslate();
  const { pointFormat } = useCurrencyFormatter();
  const { RedirectToView } = useNavigate();
  const { title, lastDate } = useTaskWording(item);
  // `stepText` names the third step and falls back to `check_result` when the status gives no
  // other.
  const { buttonText, stepClass, stepIndex, stepLevel, stepText = 'check_result' } = statusHandling(item);
  const showsProgress = buttonText !== 'start_here';
  // A task that ended in error shows 0 whatever its reward was. Otherwise a missing reward is
  // formatted as 0.
  const points = stepClass === 'error' ? '0' : pointFormat(item.rewardPoints ?? 0);
  // The tuple is `as const` so that each built key stays a literal type. With the fallback the
  // labels come from the keys ending in `take_photo`, `submit_photo` and `check_result`, in that
  // order.
  const steps = (['take_photo', 'submit_photo', stepText] as const).map(step => ({
    label: texts[`Vistrel_rewards_targets_vistrel_list_progressbar_${step}`],
  }));
  // The detail view gets the whole task along with its id, so that useExecutionVisualDetailView
  // can use the record as given instead of loading it again.
  const open = () =>
    needsOnboarding(item)
      ? RedirectToView(views.onboardingTaskView, { taskData: item })
      : RedirectToView(views.executionVisualDetailView, { executionId: item.executionId, taskData: item });

  // The tag stands outside the card because the card clips its overflow and the tag reaches past
  // the top and right edges. It comes after the card so that it is drawn over it. The empty step
  // class has no entry in `styles`, hence the check before the lookup.
  return (
    <View style={styles.block}>
      <View style={styles.card}>
        <View style={[styles.panel, showsProgress && styles.tall, isCoolerTask(item) && styles.amber]}>
          <FastImage
            isVistrelThumbnail
            imagePath={item.taskImage}
            imageWrapperStyle={styles.picture}
            testID={String(index)}
          />
        </View>
        <View testID="vw_vistrel_item" style={styles.texts}>
          <Text testID={`vw_vistrel_item_title_${index}`} numberOfLines={2} style={styles.title} value={title} />
          <Text
            testID={`vw_vistrel_item_description_${index}`}
            numberOfLines={1}
            style={styles.date}
            value={`${texts.Vistrel_rewards_targets_vistrel_list_until_date} ${lastDate}`}
          />
          {showsProgress && (
            <View testID="step_indicator_control">
              <StepIndicatorControl
                stepIcon
                customLabel={false}
                stepData={steps}
                stepIndex={stepIndex}
                activeStep={stepLevel}
                stepperClass={stepClass}
                customStyles={stepLook(stepClass)}
              />
            </View>
          )}
          <Button
            title={texts[`Vistrel_rewards_targets_vistrel_list_button_${buttonText}`]}
            onPress={open}
            mainContainer={styles.buttonRow}
            style={[styles.button, showsProgress && styles.white]}
            textStyle={showsProgress ? styles.blueText : styles.whiteText}
            testID="bt_vistrel_start"
          />
        </View>
      </View>
      <View style={styles.tag}>
        <Tag
          points={`${points} ${texts.Vistrel_rewards_targets_vistrel_list_points}`}
          Icon={marks[stepClass]}
          containerStyle={styles.tagRow}
          innerContainerStyle={stepClass ? styles[stepClass] : undefined}
          textStyle={!!stepClass && styles.whiteText}
          testID={index}
        />
      </View>
    </View>
  );
}
