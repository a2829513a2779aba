/*
 * Shows one photo slot and runs what can follow a tap on it. A tap opens the picker sheet, and its
 * choices lead to the camera, the viewer or the confirmation of a deletion. A single `shown` state
 * names the overlay that is open, so two are never visible together. Taking and deleting the photo
 * are left to the caller's callbacks; the slot keeps no photo of its own.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Loader } from '@/components/atoms/Loader';
import { ImageViewerPhoto } from '@/components/molecules/ImageViewerPhoto';
import { VistrelImagePicker } from '@/components/molecules/VistrelImagePicker';
import { StackedConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { color } from '@/theme';

import { styles } from './styles';

interface PhotosUploadProps {
  /** Empty for a slot without a photo. */
  imageURL?: string;
  /** An address that is shown in its place. */
  imageBase64?: string;
  /** The two dates as they are to be shown. */
  imageCreatedAt: string;
  lastDatePhotoSubmission: string;
  taskTitle: string;
  taskFinished: boolean;
  /**
   * Has an effect only when the slot holds a picture and the task is finished.
   */
  photoApproved: boolean;
  /** No new photo and no deletion. */
  disableClickPhotos: boolean;
  onTakePhoto: () => void;
  onDeleteImage: () => void;
  testId: string;
}

/** One of a task's three places for a photo. */
export function PhotosUpload({ imageURL, disableClickPhotos, photoApproved, testId, ...props }: PhotosUploadProps) {
  const { Translate: texts } = useTranslate();
  // Undefined while no overlay is open.
  const [shown, setShown] = useState<'sheet' | 'viewer' | 'confirmation'>();
  const close = () => setShown(undefined);
  // Closes the sheet first and then takes the step. The order matters for steps that open another
  // overlay: `undefined` and then 'viewer' leaves the viewer open, while the reverse would close
  // it at once.
  const choose = (step: () => void) => () => {
    close();
    step();
  };
  // `||` and not `??`, so that an empty `imageBase64` also gives way to the URL.
  const picture = props.imageBase64 || imageURL;
  const verdict = photoApproved ? color._009639 : color._DA291C;
  // Without this check a photo in an unfinished task would be marked as rejected, since `verdict`
  // is red whenever `photoApproved` is false.
  const isJudged = !!picture && props.taskFinished;

  // A slot with an `imageURL` can be tapped even when changes are disabled, so that its photo can
  // still be viewed. The loader lies beneath the image, which covers it once drawn. The mark is a
  // sibling of the touchable area because that area clips whatever reaches past its edge.
  return (
    <View fsClass="fs-mask" nativeID="__FS_NATIVEID" style={styles.box}>
      <TouchableOpacity
        {...identified(`vw_camera_Container${testId}`)}
        disabled={disableClickPhotos && !imageURL}
        onPress={() => setShown('sheet')}
        style={[styles.area, isJudged && { borderWidth: 2, borderColor: verdict }]}
      >
        {picture ? (
          <>
            <Loader loading withModal={false} type={Loader.Types.COMPACT} />
            <Image testID={`vw_image_task${testId}`} source={{ uri: picture }} style={styles.photo} />
          </>
        ) : (
          <Icon
            type={Icon.Types.Feather}
            name="camera"
            size={37}
            color={color._C4CBD2}
            testID={`vw_camera_icon${testId}`}
          />
        )}
      </TouchableOpacity>
      {isJudged && (
        <View style={styles.mark}>
          <Icon
            type={Icon.Types.Ionicons}
            name={photoApproved ? 'checkmark-circle' : 'close-circle'}
            size={24}
            color={verdict}
            testID={`vw_status_photo_icon${testId}`}
          />
        </View>
      )}
      <VistrelImagePicker
        isVisible={shown === 'sheet'}
        imageURL={imageURL}
        enablePhotoLibrary={false}
        enablePreview
        disableTakePhoto={!disableClickPhotos}
        enableDelete={!disableClickPhotos}
        onRequestClose={close}
        chooseCameraImage={choose(props.onTakePhoto)}
        chooseImageViewer={choose(() => setShown('viewer'))}
        chooseImageDelete={choose(() => setShown('confirmation'))}
        testId={testId}
      />
      <ImageViewerPhoto
        isVisible={shown === 'viewer'}
        onClose={close}
        taskTitle={props.taskTitle}
        imageBase64={picture}
        imageCreatedAt={props.imageCreatedAt}
      />
      <StackedConfirmation
        show={shown === 'confirmation'}
        isDestructive
        iconType={Icon.Types.FontAwesome}
        iconName="trash-o"
        title={texts.Vistrel_rewards_targets_photo_delete_modal_title}
        description={`${texts.Vistrel_rewards_targets_photo_delete_modal_description} ${props.lastDatePhotoSubmission}.`}
        confirmTitle={texts.Vistrel_rewards_targets_photo_delete_modal_button_delete}
        cancelTitle={texts.Vistrel_rewards_targets_photo_delete_modal_button_cancel}
        onConfirm={props.onDeleteImage}
        onClose={close}
        testID={`vw_delete_modal_${testId}`}
      />
    </View>
  );
}
