/*
 * Congratulates the user on a completed photo target. `useTargetCompleteModal` supplies the target
 * and both ways out, closing and continuing; this code fills in the texts and the picture. The
 * popup is there as long as the hook gives a target.
 */
import { StyleSheet } from 'react-native';

import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { AppImagesId } from '@/config/constants/images';
import { useLanguage } from '@/content/useLanguage';
import { useTargetCompleteModal } from '@/features/storeExecution/hooks/useTargetCompleteModal';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { share } from '@/theme';
import { getMessageFromTemplate, textIn } from '@/utils/texts';

/**
 * The flag is checked in a component of its own, so that with the flag off the hooks of the inner
 * one don't run at all. A hook can't be put behind a condition within one component.
 */
export function WrapperTargetCompleteModal() {
  return useFeatureFlagHook().Activities_StoreExecutionEnabled ? <TargetCompleteModal /> : null;
}

function TargetCompleteModal() {
  const { targetData, closeConfirmationModal, continueConfirmationModal } = useTargetCompleteModal();
  const { StoreExecutionTranslation: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { getAppImagesById } = useAppImage();
  // `visible` is constant below, so this line is what shows and hides the popup.
  if (!targetData) return null;

  // The two texts are joined before the template is filled, so the points may be named in either
  // line. Without awarded points the number is 0.
  const header = `${texts.storeExecutionTargetCompleted}\n${texts.storeExecutionCompletedPoints}`;
  const targetName = textIn(targetData.targetName, currentLanguageCode);
  return (
    <ConfirmationModalPopup
      visible
      headerText={getMessageFromTemplate(header, { points: targetData.store.totalPointAwarded ?? 0 })}
      titleLines={4}
      imgSourceUrl={getAppImagesById(AppImagesId.TargetAchievedImage) ?? undefined}
      imageStyle={styles.picture}
      messageText={getMessageFromTemplate(texts.storeExecutionTargetCompletedDesc, { targetName })}
      buttonWithRightArrow
      confirmationText={texts.storeExecutionShowPoints}
      onConfirm={continueConfirmationModal}
      onCloseModal={closeConfirmationModal}
      // To close it tells the back end that it was seen.
      onLeave={null}
      testID="vw_confirmation_modal_popup"
    />
  );
}

const styles = StyleSheet.create({ picture: { width: share(90) } });
