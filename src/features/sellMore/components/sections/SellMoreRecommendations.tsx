/*
 * Shows the recommendations as panels with a picture, a title, a text and a button, or nothing
 * when the list is empty. The button hands its whole entry to the hook's handler, which takes over
 * from there. The section's place among its neighbours settles its borders.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { Text } from '@/components/atoms/Text';
import { useSellMoreRecommendations } from '@/features/sellMore/hooks/tab/useSellMoreRecommendations';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { textIn } from '@/utils/texts';

import { Section } from './Section';
import { styles } from './styles';

/**
 * The first section has no border above and the last none below, so a section that is both has no
 * border at all.
 */
interface Place {
  isFirst: boolean;
  isLast: boolean;
}

export const SellMoreRecommendations = memo(function SellMoreRecommendations({ isFirst, isLast }: Place) {
  const { recommendedSellMoreData, handleRedirectToView } = useSellMoreRecommendations();
  const { texts, language } = useWording();
  // The list is read without a null check, so the hook has to return an array even when it has no
  // entries.
  if (recommendedSellMoreData.length === 0) return null;

  // An entry may have no pictures, in which case the path is undefined, but its images list itself
  // must exist. The picture is stretched to fill its box, while the placeholder keeps its
  // proportions. The ids of titles and descriptions end in the position, so the first title's ends
  // in "_0", whereas the text container and the button have the same id in each panel.
  return (
    <Section
      heading={texts.recommendedSellMoreHeader}
      headingTestID="sell_more_thumbnail_list_header"
      hasBorderAbove={!isFirst}
      hasBorderBelow={!isLast}
    >
      {recommendedSellMoreData.map((tip, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two entries may have the same id.
        <View key={index} style={styles.tip}>
          <View style={styles.tipPanel}>
            <FastImage
              imagePath={tip.images[0]?.image}
              resizeMode="stretch"
              placeholderResizeMode="contain"
              imageWrapperStyle={styles.tipPicture}
              testID={String(index)}
            />
          </View>
          <View
            testID="vw_recommended_sell_more_item"
            accessibilityLabel="vw_recommended_sell_more_item"
            style={styles.tipTexts}
          >
            <Text
              testID={`vw_recommended_item_title_${index}`}
              accessibilityLabel={`vw_recommended_item_title_${index}`}
              style={styles.tipTitle}
              value={textIn(tip.title, language)}
            />
            <Text
              testID={`vw_recommended_item_description_${index}`}
              style={styles.tipDescription}
              value={textIn(tip.content, language)}
            />
            <Button
              title={texts.recommendedFindOutMoreButtonTitle}
              onPress={() => handleRedirectToView(tip)}
              style={styles.tipButton}
              textStyle={styles.tipButtonText}
              testID="bt_recommendation_more"
            />
          </View>
        </View>
      ))}
    </Section>
  );
});
