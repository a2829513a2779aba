/*
 * Draws one onboarding slide from a content item: title, excerpt, picture and body, from top to
 * bottom. Each part is left out when the item has nothing for it, so a slide may consist of a
 * picture alone. Title and body are templates that take the user's points.
 */
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { H6 } from '@/components/atoms/H6';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import type { ContentItem } from '@/state/global/types';
import { getMessageFromTemplate } from '@/utils/texts';

import { bodyText, styles } from './styles';

interface OnBoardingSlideProps {
  slide: ContentItem;
  /**
   * The key under which the item's texts are looked up.
   */
  language: string;
  /**
   * An empty string stands for points that are not known.
   */
  points: number | string;
}

export function OnBoardingSlide({ slide, language, points }: OnBoardingSlideProps) {
  // Without a text in this language the lookup gives undefined, and the check on the result below
  // then skips the title.
  const title = getMessageFromTemplate(slide.title?.[language], { points });
  const body = getMessageFromTemplate(slide.content?.[language], { points });
  // Shown as it is written: points are not filled in here.
  const excerpt = slide.excerpt?.[language];
  // Only the first picture is used. An empty list gives undefined, which hides the picture, but
  // images itself must be present.
  const [picture] = slide.images;

  return (
    <View style={styles.slide}>
      {!!title && (
        <View {...identified('vw_title_view')}>
          <H6 testID="txt_title" style={styles.title}>
            {title}
          </H6>
        </View>
      )}
      {!!excerpt && (
        <View {...identified('vw_discounted_view')}>
          <Text testID="txt_discount" numberOfLines={2} style={styles.excerpt}>
            {excerpt}
          </Text>
        </View>
      )}
      {picture && (
        <FastImage imagePath={picture.image} imageWrapperStyle={styles.picture} testID="img_onboarding_image" />
      )}
      {!!body && <Text isHtml value={body} textStyle={bodyText} testID="txt_onboarding_text" />}
    </View>
  );
}
