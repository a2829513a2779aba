/*
 * Draws the screen of one photo task, from its points and result to the photo slots, missing
 * products and submit button. The route's parameters become an opening, which the detail hook
 * turns into a task, its status and its load state. The upload hook works beside it and calls the
 * detail hook's reload after each successful upload or deletion. Pressing the submit button only
 * opens a confirmation; the submission itself starts when that is confirmed.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Icon, Loader, SafeView, Text } from '@/components/atoms';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EmptyList } from '@/components/molecules';
import { StackedConfirmation } from '@/components/organisms/ClearAllConfirmation';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { FooterButton } from '@/features/photoTasks/components/FooterButton';
import { LightStatusBar } from '@/features/photoTasks/components/GuidePages';
import { useExecutionVisualDetailView } from '@/features/photoTasks/hooks/useExecutionVisualDetailView';
import { useOpening } from '@/features/photoTasks/hooks/useOpening';
import { usePhotosUpload } from '@/features/photoTasks/hooks/usePhotosUpload';
import { useTaskWording } from '@/features/photoTasks/hooks/useTaskWording';
import { daysRemainingOf } from '@/features/photoTasks/rules/status';
import { Gradient } from '@/features/sellMore/components/ChallengePage';
import { PointsPill } from '@/features/sellMore/components/PointsPill';
import { useTranslate } from '@/hooks';
import { hasFailed } from '@/hooks/loading/loadState';

import { MissingProducts } from './MissingProducts';
import { OutcomeDialog, PhotoSection } from './PhotoSection';
import { ResultCard } from './ResultCard';
import { StatusTaskHeaderComponent } from './StatusTaskHeaderComponent';
import { styles } from './styles';

export function ExecutionVisualDetailView() {
  const { count, ...opening } = useOpening(useRoute<RouteProp<RouteParameters, 'ExecutionVisualDetailView'>>().params);
  // A new count makes React mount a fresh OpenedTask. State of the previous opening, such as an
  // open confirmation or the outcome of an upload, is dropped with it.
  return <OpenedTask key={count} {...opening} />;
}

function OpenedTask(opening: Parameters<typeof useExecutionVisualDetailView>[0]) {
  const { Translate: texts } = useTranslate();
  const detail = useExecutionVisualDetailView(opening);
  // Held here and not in PhotoSection, which is unmounted while the detail is loading.
  // OutcomeDialog is rendered outside that condition, so the result of an upload stays visible
  // during the reload it causes.
  const upload = usePhotosUpload(opening.executionId, detail.reloadPhotos);
  // The task can be undefined, so the values below must cope with that. The status object exists
  // regardless.
  const { task, status } = detail;
  const { title } = useTaskWording(task);
  // Only the confirmation depends on this flag. Submitting does not wait for anything else on this
  // screen, but the button that raises the flag is disabled until detail.canSubmit holds.
  const [isAsking, setIsAsking] = useState(false);
  // The last date passed before anything was submitted. The status text alone does not tell, since
  // it can still say InProgress.
  const isMissed = status.taskNeverSubmitted && status.taskExpired;
  // A rejected or missed task worth 50 points shows 0, while a running or approved one shows 50.
  // An unknown reward is left blank, because 0 would read as a result.
  const points = status.taskRejected || isMissed ? 0 : (task?.rewardPoints ?? '');
  // Decides whether the invitation to try again appears. Besides a rejection, it covers a task
  // that is marked as completed without being submitted or approved, for example one still
  // InProgress. A submitted task is left out because it has no verdict yet.
  const isLost = status.taskRejected || (status.taskCompleted && !status.taskSubmitted && !status.taskApproved);

  return (
    <SafeView avoidsKeyboard style={styles.page}>
      <LightStatusBar />
      <Gradient title={title} header={{ onBackClick: detail.goBack }} style={styles.band}>
        {task && (
          <View style={styles.prize}>
            <PointsPill
              badge={
                status.taskFinished || isMissed
                  ? texts.Vistrel_rewards_targets_youve_earned
                  : texts.Vistrel_rewards_targets_earn
              }
              points={`${points} ${texts.Vistrel_rewards_targets_points}`}
            />
            {!status.taskSubmitted && (
              <StatusTaskHeaderComponent taskFinished={status.taskFinished} daysRemaining={daysRemainingOf(task)} />
            )}
          </View>
        )}
      </Gradient>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Loader loading={detail.isLoading} withModal={false} type={Loader.Types.COMPACT} />
        <EmptyList isCompact loadState={detail.loadState} />
        {task && !detail.isLoading && (
          <>
            <ResultCard status={status} message={detail.message} />
            {!(status.taskCompleted && status.taskNeverSubmitted) && !hasFailed(detail.loadState) && (
              <PhotoSection detail={detail} upload={upload} />
            )}
            {isLost && (
              <>
                <WavyBorder style={styles.border} />
                <Text style={styles.heading} value={texts.Vistrel_rewards_targets_try_again_next_time} />
              </>
            )}
            {!!task.missingProducts?.length && <MissingProducts missing={task.missingProducts} />}
          </>
        )}
      </ScrollView>
      {!detail.isLocked && (
        <FooterButton
          title={texts.Vistrel_rewards_targets_submit}
          disabled={!detail.canSubmit}
          onPress={() => setIsAsking(true)}
          testID="btn_submit_text"
        />
      )}
      <OutcomeDialog upload={upload} />
      <StackedConfirmation
        show={isAsking}
        iconType={Icon.Types.MaterialIcons}
        iconName="info-outline"
        title={texts.Vistrel_rewards_targets_photo_submit_modal_title}
        description={texts.Vistrel_rewards_targets_photo_submit_modal_description}
        confirmTitle={texts.Vistrel_rewards_targets_photo_submit_modal_button_submit}
        cancelTitle={texts.Vistrel_rewards_targets_photo_submit_modal_button_cancel}
        onConfirm={detail.submit}
        onClose={() => setIsAsking(false)}
        testID="submit_photos"
      />
    </SafeView>
  );
}
