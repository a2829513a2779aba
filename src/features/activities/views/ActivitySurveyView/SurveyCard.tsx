/*
 * Draws one survey with its picture, texts, button and tag. Whether the survey is completed
 * decides the title's colour, the picture's look, the button's label and whether it can be
 * pressed.
 */
import { View } from 'react-native';

import { FastImage, Text } from '@/components/atoms';
import { AppImagesId } from '@/config/constants/images';
import { ActivityButton } from '@/features/activities/components/ActivityButton';
import { ActivityTag } from '@/features/activities/components/ActivityTag';
import { useAppImage, useCurrencyFormatter, useLanguage, useTranslate } from '@/hooks';
import type { ContentItem } from '@/state/global/types';
import { getMessageFromTemplate, textIn } from '@/utils/texts';

import { styles } from './styles';

interface SurveyCardProps {
  item: ContentItem;
  /**
   * Serves the test ids alone; the card does not show it.
   */
  index: number;
  onOpen: (item: ContentItem) => void;
}

export function SurveyCard({ item, index, onOpen }: SurveyCardProps) {
  const { SurveyViewTranslation: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { pointFormat } = useCurrencyFormatter();
  // One shared picture, looked up by id and not taken from the item. Without it the texts take the
  // whole width.
  const picture = useAppImage().getAppImagesById(AppImagesId.SurveyItemImage);
  // An item without an activity, or without the flag, counts as still open.
  const isCompleted = item.activity?.activityCompleted === true;
  // Missing points become an empty string, which skips the formatting. A 0 becomes '0', which is
  // not empty, so it is formatted like other numbers.
  const points = String(item.points ?? '') && pointFormat(item.points);
  // The title with points needs a number to fill in, so without one the plain completed wording is
  // used.
  const completedTitle = points
    ? getMessageFromTemplate(texts.Completed_Button_Title, { points })
    : texts.Surveys_completed_tag;

  return (
    <View style={styles.row}>
      <View style={styles.card}>
        {!!picture && (
          <FastImage
            imagePath={picture}
            outStock={isCompleted}
            imageWrapperStyle={styles.picture}
            testID={`img_survey_item_${index}`}
          />
        )}
        <View style={styles.texts}>
          <Text testID={`title_survey_item_${index}`} style={[styles.title, isCompleted && styles.completedTitle]}>
            {textIn(item.title, currentLanguageCode)}
          </Text>
          <Text testID={`content_survey_item_${index}`} style={styles.content}>
            {textIn(item.content, currentLanguageCode)}
          </Text>
          <ActivityButton
            title={isCompleted ? completedTitle : texts.Give_Feedback_Button_Title}
            disabled={isCompleted}
            onPress={() => onOpen(item)}
            testID={`btn_survey_item_${index}`}
          />
        </View>
      </View>
      <ActivityTag
        item={item}
        pointsWord={texts.Points_Tag}
        completedText={texts.Surveys_completed_tag}
        testID={item.id}
      />
    </View>
  );
}
