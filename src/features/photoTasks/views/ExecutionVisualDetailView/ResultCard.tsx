/*
 * Picks one of two notices for a photo task and hands it to a single SystemInfoDescription. A
 * submitted task gets the amber validation notice; otherwise a message, if there is one, becomes a
 * green or red card depending on taskApproved. With neither, nothing is drawn.
 */
import { SystemInfoDescription } from '@/components/molecules';
import { views } from '@/config/routes/views';
import type { ResultMessage } from '@/features/photoTasks/rules/result';
import type { TaskStatus } from '@/features/photoTasks/rules/status';
import { useNavigate, useTranslate } from '@/hooks';
import { images } from '@/resources/images';

import { styles } from './styles';

/** The verdict, or that it is still to come. */
export function ResultCard({ status, message }: { status: TaskStatus; message?: ResultMessage }) {
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  const waiting = status.taskSubmitted && {
    title: texts.Vistrel_rewards_targets_system_validation,
    description:
      texts.Vistrel_rewards_targets_your_photo_is_under_validation_you_ll_receive_a_response_within_the_next_24_hours,
    source: images.WarningIconBlack,
    style: [styles.card, styles.amber],
  };
  // The message is spread first, so the icon and style set after it win over fields of the same
  // name.
  const verdict = message && {
    ...message,
    source: status.taskApproved ? images.CheckIconBlack : images.CancelIconBlack,
    style: [styles.card, status.taskApproved ? styles.green : styles.red],
  };
  // Waiting comes first: a message that arrives while taskSubmitted is still set stays hidden.
  const card = waiting || verdict;
  if (!card) return null;

  return (
    <SystemInfoDescription
      {...card}
      isSourceVisible
      numberOfLines={3}
      titleStyle={styles.bold}
      hasLink={status.taskApproved}
      linkAction={() => RedirectToView(views.pointsBreakdown)}
      linkStyle={styles.cardLink}
      testID="task_result"
    />
  );
}
