/*
 * Shows the photo slots of a task with their guidelines, and the dialog that tells how an upload
 * or deletion ended. Slots take their content from the detail hook and pass presses to the upload
 * hook together with their place. The place comes back in the outcome, where it labels the dialog.
 * The dialog is a separate component because the section leaves the screen during loading while
 * the outcome must stay.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Button, Icon, Text } from '@/components/atoms';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { SortingTitle, SortingWrapper } from '@/components/molecules';
import { FailureModal, SuccessModal } from '@/components/organisms/ClearAllConfirmation';
import { PhotosUpload } from '@/features/photoTasks/components/PhotosUpload';
import { VistrelPhotoGuidelines } from '@/features/photoTasks/components/VistrelPhotoGuidelines';
import type { useExecutionVisualDetailView } from '@/features/photoTasks/hooks/useExecutionVisualDetailView';
import type { usePhotosUpload } from '@/features/photoTasks/hooks/usePhotosUpload';
import { useTaskWording } from '@/features/photoTasks/hooks/useTaskWording';
import { isPhotoApproved } from '@/features/photoTasks/rules/slots';
import { useTranslate } from '@/hooks';
import { useLostPhoto } from '@/hooks/device/lostPhoto';

import { styles } from './styles';

/**
 * Both types follow the hooks' return values, so a change to what a hook returns shows up here as
 * a type error.
 */
interface PhotoSectionProps {
  detail: ReturnType<typeof useExecutionVisualDetailView>;
  upload: ReturnType<typeof usePhotosUpload>;
}

/**
 * Slots are keyed by place and not by photo, because empty ones have no id. An empty slot can take
 * a photo, but its delete handler does nothing.
 */
export function PhotoSection({
  detail: { task, status, slots, isLocked, openInstructions },
  upload,
}: PhotoSectionProps) {
  const { Translate: texts } = useTranslate();
  // The title and last date are handed to each slot, while the formatter is applied to the
  // creation time of the slot's own photo.
  const { title, lastDate, dateTimeFormatter } = useTaskWording(task);
  const [showsGuidelines, setShowsGuidelines] = useState(false);
  const closeGuidelines = () => setShowsGuidelines(false);
  // The lost photo is looked up under the same photoOf text that takePhoto gives the camera. That
  // text holds the execution id but no place, so 0 is passed. This does not affect the upload,
  // which sends only the image and the execution id; the place merely labels the outcome.
  useLostPhoto(upload.photoOf, image => upload.send(image, 0));
  // Chooses between the heading for photos already sent and the request to take them. Whether a
  // slot reacts to presses is decided separately by isLocked.
  const isSent = status.taskSubmitted || status.taskFinished;

  return (
    <>
      <Text
        style={styles.heading}
        value={isSent ? texts.Vistrel_rewards_targets_submitted_photos : texts.Vistrel_rewards_targets_submit_3_photos}
      />
      {!isSent && (
        <Text style={styles.text} value={texts.Vistrel_rewards_targets_take_photo_rack_order_missing_product} />
      )}
      {task && (
        <Button
          isTextButton
          title={texts.Vistrel_rewards_targets_target_guidelines}
          onPress={openInstructions}
          textStyle={styles.link}
          testID="target_guidelines_link"
        />
      )}
      <WavyBorder style={styles.border} />
      <View style={styles.slots}>
        {[...slots.entries()].map(([place, slot]) => (
          <PhotosUpload
            key={place}
            imageURL={slot?.imageUrl}
            imageBase64={slot?.imageBase64}
            imageCreatedAt={dateTimeFormatter(slot?.imageCreatedAt)}
            lastDatePhotoSubmission={lastDate}
            taskTitle={title}
            taskFinished={status.taskFinished}
            photoApproved={isPhotoApproved(slot, task)}
            disableClickPhotos={isLocked}
            onTakePhoto={() => upload.takePhoto(place)}
            onDeleteImage={() => slot && upload.handleDeleteImage(slot.imageId, place)}
            testId={`task_photo_${place}`}
          />
        ))}
      </View>
      <Button
        isTextButton
        title={texts.Vistrel_rewards_targets_photo_guidelines}
        onPress={() => setShowsGuidelines(true)}
        textStyle={styles.link}
        testID="photo_guidelines_link"
      />
      <SortingWrapper visible={showsGuidelines} onCloseSortingContainer={closeGuidelines}>
        <View style={styles.sheet}>
          <SortingTitle
            title={texts.Vistrel_rewards_targets_photo_guidelines}
            closeIcon={<Icon type={Icon.Types.AntDesign} name="close" size={22} />}
            onCloseSortingContainerWithSetValues={closeGuidelines}
          />
          <WavyBorder style={styles.sheetBorder} />
          <ScrollView bounces={false}>
            <VistrelPhotoGuidelines />
          </ScrollView>
        </View>
      </SortingWrapper>
    </>
  );
}

/** How the last upload or deletion ended. */
export function OutcomeDialog({ upload: { outcome, requestCloseModal } }: Pick<PhotoSectionProps, 'upload'>) {
  const { Translate: texts } = useTranslate();
  // The kind picks the component, so it has to survive closing: without it, a failure dialog would
  // be swapped for the success one before it had gone. Before the first outcome the kind is unset
  // and the success dialog is mounted with show undefined.
  return outcome.kind === 'failed' ? (
    <FailureModal
      show={outcome.isShown}
      iconType={Icon.Types.Ionicons}
      iconName="close-circle-outline"
      title={texts.Vistrel_rewards_targets_please_try_again_later}
      primaryButtonText={texts.Profile_close}
      onClose={requestCloseModal}
      testID={`vw_error_modal_task_photo_${outcome.place}`}
    />
  ) : (
    <SuccessModal
      show={outcome.isShown}
      title={
        outcome.kind === 'deleted'
          ? texts.Vistrel_rewards_targets_deleted_successfully
          : texts.Vistrel_rewards_targets_photo_added_successfully
      }
      primaryBtnTitle={texts.Profile_close}
      onClose={requestCloseModal}
      testID={`vw_success_modal_task_photo_${outcome.place}`}
    />
  );
}
