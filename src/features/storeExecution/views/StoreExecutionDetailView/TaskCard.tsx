/*
 * Draws one task of a target: an optional label, its photo slots, a hint once three photos are in,
 * and a box with the state of the task. The card keeps no state; taps go up through callbacks with
 * the task's index, the photo or the image id. The rules module decides the number of slots and
 * the wording of the box, and the tables here add icon and colour.
 */
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { Icon, Text } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { TextWithIcon } from '@/components/molecules';
import { ImageUpload } from '@/components/organisms';
import { storeExecutionStatus } from '@/config/constants/activities';
import { AppImagesId } from '@/config/constants/images';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import type { StoreExecutionImage, StoreExecutionTask } from '@/features/activities/types';
import { getImageArray, getStoreExecutionTaskStatus } from '@/features/storeExecution/rules';
import { useAppImage, useTranslate } from '@/hooks';
import { images } from '@/resources/images';
import { color } from '@/theme';

import { styles } from './styles';

/**
 * Carries the task name along, since the photo does not know its task once the viewer has it.
 */
export interface ViewedPhoto extends StoreExecutionImage {
  taskName: string;
}

interface TaskCardProps {
  targetId: string;
  task: StoreExecutionTask;
  /**
   * Counts from 0 and is handed back on upload; the label shows it plus 1.
   */
  index: number;
  name: string;
  hasLabel: boolean;
  /**
   * Reaches the upload slots as well, and brings up the status box even for a task without a
   * status.
   */
  isExpired: boolean;
  showSubmitBtn: boolean;
  /**
   * Gets the index of the task but not the slot, so a photo tapped in at place 2 does not have to
   * stay there.
   */
  onUploadImage: (imageBase64: string, taskIndex: number) => void;
  onView: (photo: ViewedPhoto) => void;
  onDelete: (imageId: string) => void;
}

/**
 * Memoised with the shallow comparison of React: the parent has to pass the same task object and
 * the same callbacks for a row to be skipped.
 */
export const TaskCard = memo(function TaskCard(props: TaskCardProps) {
  const { task, index } = props;
  const { SellMoreViewTranslation: texts } = useTranslate();
  // The hint needs exactly three photos and an open submission. The status box is absent just for
  // a task that has no status and has not expired.
  return (
    <View style={styles.block}>
      {props.hasLabel && (
        <Text style={styles.label} value={`[${texts.store_execution_task_label} ${index + 1}: ${props.name}]`} />
      )}
      <StoreExecutionImageSection {...props} />
      {task.imageArray?.length === 3 && props.showSubmitBtn && (
        <TextWithIcon
          iconType={Icon.Types.Feather}
          iconName="info"
          title={texts.add_photo_alert}
          style={[styles.box, styles.hint]}
        />
      )}
      {(props.isExpired || !!task.status) && <StatusBox task={task} />}
      <WavyBorder style={styles.border} />
    </View>
  );
});

/** A tap on any slot, also a filled one, adds a photo. */
function StoreExecutionImageSection({ task, index, name, ...props }: TaskCardProps) {
  // When this flag is on, enablePhotoLibrary becomes false.
  const { photoLibraryForTarget: isCameraOnly } = useLocalFeatureFlag();
  // An empty result falls back to the bundled placeholder below.
  const camera = useAppImage().getAppImagesById(AppImagesId.CameraImage);

  // No photos give three empty slots, and four photos give four. The magnifier needs a url and a
  // task that was not rejected. The cross needs a photo and an open submission but no url, so a
  // photo that cannot be viewed can still be deleted.
  return (
    <View style={styles.slots}>
      {[...getImageArray(task.imageArray ?? []).entries()].map(([place, photo]) => (
        <View key={place} style={styles.slot}>
          <ImageUpload
            photoOf={`target ${props.targetId} ${index} ${place}`}
            imageURL={photo?.url}
            placeholderImage={camera ? { uri: camera } : images.placeholder}
            enablePhotoLibrary={!isCameraOnly}
            isImageUploadDateExpired={props.isExpired}
            onUploadImage={data => props.onUploadImage(data, index)}
            uploadImageContainer={styles.field}
            placeholderStyle={styles.placeholder}
            testId={`task_${index}_photo_${place}`}
          />
          {!!photo?.url && task.status !== storeExecutionStatus.Rejected && (
            <TouchableOpacity
              {...identified(`btn_view_task_${index}_photo_${place}`)}
              hitSlop={8}
              style={[styles.mark, styles.magnifier]}
              onPress={() => props.onView({ ...photo, taskName: name })}
            >
              <Icon type={Icon.Types.Feather} name="zoom-in" size={16} color={color._0073DA} />
            </TouchableOpacity>
          )}
          {photo && props.showSubmitBtn && (
            <TouchableOpacity
              {...identified(`btn_delete_task_${index}_photo_${place}`)}
              hitSlop={8}
              style={[styles.mark, styles.cross]}
              onPress={() => props.onDelete(photo.id)}
            >
              <Icon type={Icon.Types.Feather} name="x" size={16} color={color._DA291C} />
            </TouchableOpacity>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The keys are the infoClass values of getStoreExecutionTaskStatus, and the styles of the same
 * names colour the box. A new class needs an entry in both.
 */
const signs = {
  error: { iconType: Icon.Types.Octicons, iconName: 'stop', iconStyle: styles.errorIcon },
  review: { iconType: Icon.Types.Ionicons, iconName: 'warning', iconStyle: styles.reviewIcon },
  success: { iconType: Icon.Types.AntDesign, iconName: 'checkcircleo', iconStyle: styles.successIcon },
};

function StatusBox({ task: { status, reason } }: { task: StoreExecutionTask }) {
  const { StoreExecutionTranslation: texts } = useTranslate();
  // A task without a status ends up here after expiry and gets notify_no_photos in the error
  // style.
  const { infoText, infoClass } = getStoreExecutionTaskStatus(status);
  // The reason goes on a line of its own in brackets: 'blurred' becomes [blurred] below the text.
  // Other statuses ignore a reason.
  const why = status === storeExecutionStatus.Rejected && reason ? `\n[${reason}]` : '';
  return (
    <TextWithIcon<string> {...signs[infoClass]} title={texts[infoText] + why} style={[styles.box, styles[infoClass]]} />
  );
}
