/*
 * Draws a right-aligned ribbon from plain views: a fold, then a column with the coloured label
 * above a second fold. The label holds the text and, after it, either the given icon component or
 * the medal picture. No state is kept here.
 */
import type { ComponentType } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { images } from '@/resources/images';

import { styles } from './styles';

interface TagProps {
  /**
   * Drawn as it comes, so the caller formats the number and adds any unit.
   */
  points?: string;
  /** In place of the medal. */
  Icon?: ComponentType;
  /** The end of every id inside. */
  testID?: string | number;
  /**
   * Goes on the row around both folds and the label, after its own style, so it can change the
   * side margins.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on the label alone; a new background here leaves the folds in their own colour.
   */
  innerContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The ribbon in a card's corner that says how many points it gives. */
export function Tag({ points, Icon, testID = '', containerStyle, innerContainerStyle, textStyle }: TagProps) {
  return (
    <View testID={`points_tag_container_${testID}`} accessibilityLabel={`points_tag_${testID}`} style={styles.tag}>
      <View {...identified(`points_tag_middle_container_${testID}`)} style={[styles.row, containerStyle]}>
        <View {...identified(`points_tag_left_contianer${testID}`)}>
          <View style={styles.upperFold} />
        </View>
        <View {...identified(`points_tag_right_container${testID}`)} style={styles.column}>
          <View {...identified(`points_tag_innerContent_${testID}`)} style={[styles.label, innerContainerStyle]}>
            <Text testID={`points_tag_text_${testID}`} style={[styles.text, textStyle]}>
              {points}
            </Text>
            {Icon ? (
              <Icon />
            ) : (
              <FastImage
                isSourceVisible
                source={images.medalIconImage}
                imageWrapperStyle={styles.medal}
                testID={`points_tag_right_icon${testID}`}
              />
            )}
          </View>
          <View style={styles.lowerFold} />
        </View>
      </View>
    </View>
  );
}
