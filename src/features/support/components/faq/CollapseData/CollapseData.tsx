/*
 * Lists the question categories as cards, each with a pressable heading and, while open, its
 * sections below. It doesn't store which one is open: a press reports the category and its index
 * through `enableValue`, and the card changes once the caller passes data with a new
 * `enableTitle`. The sections of an open category go on to `FaqSectionList` with the language and
 * the test id.
 */
import { type StyleProp, type TextStyle, TouchableOpacity, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import type { FaqCategory } from '@/features/support/types';

import { FaqSectionList } from './FaqSectionList';
import { named } from './named';
import { styles } from './styles';

/**
 * Limits both icon props to names that the Entypo set has.
 */
type Glyph = keyof typeof Icon.Types.Entypo.glyphMap;

interface CollapseDataProps {
  /**
   * Each `id` serves as the React key, so ids must be unique within the list.
   */
  contentData: readonly FaqCategory[];
  /**
   * The key into each translated text, so it must match the codes used in the data.
   */
  currentLanguageCode: string;
  /** A heading was pressed. Whether its category is open says `enableTitle` alone. */
  enableValue: (category: FaqCategory, index: number) => void;
  iconDown: Glyph;
  iconUp: Glyph;
  /**
   * Applied after the component's own icon style, and so wins over it.
   */
  iconStyle?: StyleProp<TextStyle>;
  testId: string;
}

/** The categories of questions, as a column for the screen's own scroll view. */
export function CollapseData({
  contentData,
  currentLanguageCode: language,
  enableValue,
  iconDown,
  iconUp,
  iconStyle,
  testId,
}: CollapseDataProps) {
  // A closed category doesn't mount its sections, which saves rendering their answers and drops
  // any state below on closing. A title missing in this language leaves the heading blank but
  // still pressable, and a category without sections opens with an empty list.
  return (
    <View {...named(`vw_faq_container${testId}`)} style={styles.list}>
      <View testID={`vw_faq_flatlist${testId}`} accessibilityLabel={`vw_faq_flatList${testId}`}>
        {contentData.map((category, index) => (
          <View key={category.id} {...named('vw_faq_flatlist_container')} style={styles.category}>
            <TouchableOpacity
              {...identified(`vw_faq_open_subheading_${testId}`)}
              aria-expanded={!!category.enableTitle}
              style={styles.heading}
              onPress={() => enableValue(category, index)}
            >
              {!!category.image && (
                <View
                  testID={`vw_faq_open_heading_image${testId}`}
                  accessibilityLabel={`vw_faq_heading_image${testId}`}
                >
                  <FastImage imagePath={category.image} imageWrapperStyle={styles.picture} />
                </View>
              )}
              <Text {...identified(`vw_faq_heading${testId}`)} style={styles.title}>
                {category.title?.[language]}
              </Text>
              <Icon
                type={Icon.Types.Entypo}
                name={category.enableTitle ? iconUp : iconDown}
                style={[styles.icon, iconStyle]}
                testID={`vw_faq_heading_icon${testId}`}
              />
            </TouchableOpacity>
            {category.enableTitle && (
              <FaqSectionList sections={category.section ?? []} language={language} testId={testId} />
            )}
          </View>
        ))}
      </View>
    </View>
  );
}
