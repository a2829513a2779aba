/*
 * Tells the user how long is left to send photos, as one line of text or as a DaysLeft row. The
 * checks run from ended to last day to a plain count, and the first that fits decides.
 */
import { Text } from '@/components/atoms';
import { DaysLeft } from '@/features/photoTasks/components/DaysLeft';
import { onGradient } from '@/features/sellMore/components/ChallengePage';
import { useTranslate } from '@/hooks';

export function StatusTaskHeaderComponent({
  taskFinished,
  daysRemaining: days,
}: {
  taskFinished: boolean;
  daysRemaining: number | 'lastDay';
}) {
  const { Translate: texts } = useTranslate();
  const line = (text: string) => <Text style={onGradient.centred} value={text} />;

  // Number('lastDay') is NaN, and NaN <= 0 is false, so that value falls through to the next
  // check.
  if (taskFinished || Number(days) <= 0) return line(texts.Vistrel_rewards_targets_challenge_ended);
  if (days === 'lastDay') return line(texts.Vistrel_rewards_targets_last_day_to_submit_photos);
  if (Number.isNaN(days)) return null;
  return (
    <DaysLeft
      days={`${days} ${days === 1 ? texts.Vistrel_rewards_targets_day : texts.Vistrel_rewards_targets_days}`}
      rest={texts.Vistrel_rewards_targets_left_to_submit_photos}
      iconTestID="clock_image"
    />
  );
}
