/*
 * Draws a bordered card that can be pressed, with a caption above a value and, unless turned off,
 * an arrows icon after them. It holds no state: the caller passes the texts and makes the choice
 * happen in `onPress`. Where a part has both a style of the card and one from the caller, the
 * caller's comes later in the array and wins.
 */
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface SelectionCardProps {
  /** Null leaves the caption's line out. */
  titleText?: string | null;
  /**
   * Any string is drawn, even an empty one; null and undefined leave the line out.
   */
  valueText?: string | null;
  /**
   * Called without the press event.
   */
  onPress: () => void;
  showSelectIcon?: boolean;
  /**
   * Ends the test ids of the parts. With `a` the outer box becomes
   * `vw_selection_card_container_a`, but the touchable `touchable_selection_card_containera`, with
   * no underscore before the ending.
   */
  testId?: string;
  containerStyle?: StyleProp<ViewStyle>;
  touchableContainerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** What is chosen, on a card that opens the choice. */
export function SelectionCard(props: SelectionCardProps) {
  const { titleText, valueText, onPress, showSelectIcon = true, testId = '' } = props;
  return (
    <View {...identified(`vw_selection_card_container_${testId}`)} style={props.containerStyle}>
      <TouchableOpacity
        {...identified(`touchable_selection_card_container${testId}`)}
        style={[styles.card, props.touchableContainerStyle]}
        onPress={() => onPress()}
      >
        <View
          {...identified(`vw_selected_card_inner_container${testId}`)}
          style={[styles.row, props.innerContainerStyle]}
        >
          <View
            {...identified(`vw_selected_card_text_container${testId}`)}
            style={[styles.texts, props.textContainerStyle]}
          >
            {titleText !== null && (
              <Text testID={`txt_title${testId}`} numberOfLines={2} style={[styles.caption, props.titleStyle]}>
                {titleText}
              </Text>
            )}
            {typeof valueText === 'string' && (
              <Text testID={`txt_value${testId}`} numberOfLines={2} style={styles.value}>
                {valueText}
              </Text>
            )}
          </View>
          {showSelectIcon && (
            <Icon
              type={Icon.Types.Entypo}
              name="select-arrows"
              style={[styles.arrows, props.iconStyle]}
              testID={`icon_select_arrows${testId}`}
            />
          )}
        </View>
      </TouchableOpacity>
    </View>
  );
}
