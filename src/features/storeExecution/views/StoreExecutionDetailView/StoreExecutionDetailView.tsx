/*
 * Lays out the screen of one target: a panel with points and time, the list of tasks, and a footer
 * that leads to submission. All data and actions come from one hook result, which is also passed
 * whole to the list. The only state kept here is whether the submit confirmation is open.
 */
import { useState } from 'react';

import { Icon, Text } from '@/components/atoms';
import { StackedConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { DaysLeft } from '@/features/photoTasks/components/DaysLeft';
import { FooterButton } from '@/features/photoTasks/components/FooterButton';
import { ChallengePage, onGradient } from '@/features/sellMore/components/ChallengePage';
import { PointsPill } from '@/features/sellMore/components/PointsPill';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { pointsText } from '@/features/sellMore/pointsTexts';
import { useStoreExecutionDetail } from '@/features/storeExecution/hooks/useStoreExecutionDetail';
import { useTranslate } from '@/hooks';

import { StoreExecutionTargetList } from './StoreExecutionTargetList';

export function StoreExecutionDetailView() {
  const detail = useStoreExecutionDetail();
  const { header, daysLeft } = detail;
  const { SellMoreViewTranslation: texts, StoreExecutionTranslation: own, Translate } = useTranslate();
  const wording = useWording();
  const [showSubmitModal, setShowSubmitModal] = useState(false);

  // Without a header there is neither panel nor footer. A submitted target has an undefined
  // timeLine and shows the points alone; a pending one with 0 days left shows 0 points and the
  // ended text.
  const panel = header && (
    <>
      <PointsPill
        badge={header.isStillToEarn ? texts.earn_label : own.you_have_earned}
        points={pointsText(header.points, wording)}
      />
      {header.timeLine === 'daysLeft' && (
        <DaysLeft days={`${daysLeft} ${texts.days}`} rest={texts.StoreExecution_left_Days} iconTestID="vw_timer_icon" />
      )}
      {header.timeLine === 'ended' && <Text style={onGradient.centred} value={own.challenge_ended} />}
    </>
  );
  // The button is present while submission is open but stays disabled until canSubmit holds.
  // Pressing it just opens the confirmation; handleSubmitAction runs from there.
  const footer = header?.showSubmitBtn && (
    <FooterButton
      title={own.storeexecution_submit}
      disabled={!detail.canSubmit}
      onPress={() => setShowSubmitModal(true)}
      testID="vw_btn_reward_proof"
    />
  );

  return (
    <ChallengePage title={detail.title} panel={panel} footer={footer} testID="scv_storeExecution_details">
      <StoreExecutionTargetList detail={detail} />
      <StackedConfirmation
        show={showSubmitModal}
        iconType={Icon.Types.Feather}
        iconName="info"
        title={texts.submit_photos}
        description={texts.submit_confirm_alert}
        isDescriptionHtml
        confirmTitle={texts.confirm_submit}
        cancelTitle={Translate.AccountView_confirmation_cancel}
        onConfirm={detail.handleSubmitAction}
        onClose={() => setShowSubmitModal(false)}
        testID="transferPoint_view"
      />
    </ChallengePage>
  );
}
