/*
 * Draws a card with free content on the left and a radio mark on the right. Card and mark receive
 * the same onPress, so either can make the choice. The choice itself lives with the caller, who
 * passes it back through selected.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { RadioButton } from '@/components/atoms/RadioButton';
import type { Recorded } from '@/components/atoms/recorded';

import { styles } from './styles';

interface RadioCardProps extends Recorded {
  selected?: boolean;
  /**
   * Without it the card is disabled, even when iconDisabled is false.
   */
  onPress?: () => void;
  /** The card takes no press. */
  iconDisabled?: boolean;
  /** Draws the shadow. */
  withCard?: boolean;
  children?: ReactNode;
  /**
   * Of the card itself. It comes last, so it can override the shadow and the border of a selected
   * card.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Of the box round the children, which otherwise takes all the width the mark leaves.
   */
  containerStyle?: StyleProp<ViewStyle>;
  radioContainerStyle?: StyleProp<ViewStyle>;
}

/** One of several choices that say more than a line. */
export function RadioCard({
  selected = false,
  onPress,
  iconDisabled = false,
  withCard = true,
  fsClass,
  children,
  style,
  containerStyle,
  radioContainerStyle,
}: RadioCardProps) {
  return (
    <Pressable
      {...identified('vw_radio_card_main_container')}
      disabled={iconDisabled || !onPress}
      onPress={onPress}
      fsClass={fsClass}
      style={[styles.card, withCard && styles.raised, selected && styles.selected, style]}
    >
      <View {...identified('vw_radio_card_child_container')} style={[styles.content, containerStyle]}>
        {children}
      </View>
      <RadioButton
        value={selected}
        onPress={onPress}
        iconDisabled={iconDisabled}
        containerStyle={radioContainerStyle}
        testID="rb_selection"
      />
    </Pressable>
  );
}
