/*
 * Draws a tag in the corner of an activity: the completed text with a check mark when it is done,
 * otherwise the points it earns. The number is formatted and joined with the caller's word, and
 * for Polish that text is handed to getPointTextForPoland, which can choose the fitting form.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { Tag } from '@/components/molecules/Tag';
import { LanguageCodes } from '@/config/constants/screens';
import { useLanguage } from '@/content/useLanguage';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { ContentItem } from '@/state/global/types';
import { color, share } from '@/theme';
import { getPointTextForPoland } from '@/translations/pointsTexts';

interface ActivityTagProps {
  item: ContentItem;
  pointsWord: string;
  completedText: string;
  testID: string | number;
}

/** Over the upper right corner of a video or a survey: what it earns, or that it is done. */
export function ActivityTag({ item, pointsWord, completedText, testID }: ActivityTagProps) {
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { pointFormat } = useCurrencyFormatter();
  // An item without points counts as 0 and still gets a tag.
  const { points = 0 } = item;
  const text = `${pointFormat(points)} ${pointsWord}`;
  // Tag receives this as a component. A new function on each render would be a new type to React
  // and would mount the icon afresh.
  const Check = useCallback(
    () => (
      <Icon
        type={Icon.Types.AntDesign}
        name="check"
        style={styles.check}
        testID={`vw_video_completed_icon_${testID}`}
      />
    ),
    [testID],
  );

  // Only an explicit true counts as done; an item without activity shows its points.
  return (
    <View style={styles.corner}>
      {item.activity?.activityCompleted === true ? (
        <Tag
          points={completedText}
          Icon={Check}
          containerStyle={styles.row}
          innerContainerStyle={styles.done}
          testID={testID}
        />
      ) : (
        <Tag
          points={
            currentLanguageCode === LanguageCodes.pl_PL ? getPointTextForPoland(String(points), texts, text) : text
          }
          containerStyle={styles.row}
          testID={testID}
        />
      )}
    </View>
  );
}

/**
 * The corner box spans the full width of the card, so pointerEvents 'none' is needed to let
 * touches reach what lies beneath.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  row: { marginHorizontal: share(4) },
  done: { backgroundColor: color._success },
  check: { fontSize: share(4.5), color: color._WHITE },
});
