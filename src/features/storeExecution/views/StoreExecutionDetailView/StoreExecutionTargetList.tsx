/*
 * Draws the introduction of a target, a card for each of its tasks and the two overlays that the
 * cards share. A card reports a tapped photo or an image id, which lands in local state here and
 * opens the viewer or the delete confirmation. Uploads and confirmed deletions go on to the detail
 * hook's result, whose tasks come back as props for the cards.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button, Icon, Text } from '@/components/atoms';
import { useAppInBackground } from '@/components/atoms/useAppInBackground';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { NoFilterResult } from '@/components/molecules';
import { ImageViewerPhoto } from '@/components/molecules/ImageViewerPhoto';
import { StackedConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { views } from '@/config/routes/views';
import type { useStoreExecutionDetail } from '@/features/storeExecution/hooks/useStoreExecutionDetail';
import { useDateTime, useNavigate, useTranslate } from '@/hooks';
import { DateFormat } from '@/utils/dateTime';
import { getMessageFromTemplate, textIn } from '@/utils/texts';

import { description, styles } from './styles';
import { TaskCard, type ViewedPhoto } from './TaskCard';

/** The tasks of a target, with the one photo view and the one delete confirmation that serve them all. */
export function StoreExecutionTargetList({ detail }: { detail: ReturnType<typeof useStoreExecutionDetail> }) {
  const { storeExecutionId, target, tasks, language } = detail;
  const { SellMoreViewTranslation: texts, Translate } = useTranslate();
  const { OpenOnTop } = useNavigate();
  const { dateTime } = useDateTime();
  // Holds the photo itself together with its task's name, so the viewer needs no lookup in the
  // tasks. Undefined means closed.
  const [viewed, setViewed] = useState<ViewedPhoto>();
  // Compared with undefined rather than tested for truth, so any string given as an id opens the
  // confirmation.
  const [idToDelete, setIdToDelete] = useState<string>();
  const closeView = () => setViewed(undefined);
  // Active just while a photo is open; it shares closeView with the viewer's own close button.
  useAppInBackground(!!viewed, closeView);
  // A null or empty end date is passed on as undefined. The text fills the lastDate slot of the
  // delete warning.
  const lastDate = dateTime(target?.targetEndDate || undefined).format(DateFormat.DDMMYYYY);

  // Task names sit under numbered keys that start at 1, so index 0 reads taskName1. The label is
  // left out for a single task. The state setters go to the cards unwrapped because React keeps
  // their identity; an inline arrow function in their place would defeat the card's memo and
  // redraw every row on each change, and the same goes for onUploadImage.
  return (
    <View testID="vw_flatList_product_catalogue" style={styles.list}>
      <View testID="vw_list_header_component" style={styles.block}>
        <Text testID="vw_herosku_product_list_header" style={styles.heading} value={texts.storeExecutionHeader} />
        <Text
          isHtml
          testID="vw_herosku_product_list_description"
          textStyle={description}
          value={textIn(target?.targetDescriptionWithTags, language)}
        />
        <Button
          isTextButton
          title={texts.storeExecution_Photo_Guidelines}
          onPress={() => OpenOnTop(views.storeExecutionGuideDetails, { storeExecutionId })}
          textStyle={styles.link}
          testID="vw_store_execution_photo_guidelines"
        />
        <WavyBorder style={styles.border} />
      </View>
      {[...tasks.entries()].map(([index, task]) => (
        <TaskCard
          key={index}
          targetId={storeExecutionId}
          task={task}
          index={index}
          name={textIn(task[`taskName${index + 1}`], language)}
          hasLabel={tasks.length > 1}
          isExpired={detail.daysLeft < 1}
          showSubmitBtn={!!detail.header?.showSubmitBtn}
          onUploadImage={detail.onUploadImage}
          onView={setViewed}
          onDelete={setIdToDelete}
        />
      ))}
      {detail.hasNoTasks && <NoFilterResult noResultTitle={Translate.PointsBreakdownView_NoDataFound_Message} />}
      {viewed && (
        <ImageViewerPhoto
          isVisible
          onClose={closeView}
          taskTitle={viewed.taskName}
          imageBase64={viewed.url}
          imageCreatedAt={[viewed.date, viewed.time].filter(Boolean).join(', ')}
          closeTestID="btn_modal_close_racks_and_coolers"
          pictureTestID="vw_zoom_image"
        />
      )}
      <StackedConfirmation
        show={idToDelete !== undefined}
        isDestructive
        iconType={Icon.Types.AntDesign}
        iconName="warning"
        title={texts.delete_photo_confirmation}
        description={getMessageFromTemplate(texts.delete_photo_confirmation_desc, { lastDate })}
        confirmTitle={texts.delete_photo}
        cancelTitle={texts.close_pop_up}
        onConfirm={() => idToDelete !== undefined && detail.handleDelete(idToDelete)}
        onClose={() => setIdToDelete(undefined)}
        testID="seis_ClearAllConfirmation"
      />
    </View>
  );
}
