/*
 * Draws a radio card for one delivery address, with the receiver, a greyed note, the address and
 * an optional edit link. The card holds no state: the caller says which address is chosen and
 * handles the presses.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { SecondaryLinkButton } from '@/components/atoms/SecondaryLinkButton';
import { Text } from '@/components/atoms/Text';
import { RadioCard } from '@/components/molecules/RadioCard';

import { styles } from './styles';

interface DeliveryAddressRadioCardProps {
  /** Who receives. */
  heading?: string;
  /** A greyed note. */
  disableText?: string;
  /** The address. */
  content?: string;
  /**
   * Also switches off the radio icon, while onPress is still handed to the card.
   */
  isSelected?: boolean;
  onPress?: () => void;
  /**
   * Shows the edit link, whether or not the address is chosen.
   */
  isEdit?: boolean;
  editTitle?: string;
  /**
   * Without it the link is still drawn, but a press does nothing.
   */
  onPressEdit?: () => void;
  style?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  disableTextStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  editButtonStyle?: StyleProp<ViewStyle>;
}

/** An address that a reward may be sent to. The chosen one can't be unchosen. */
export function DeliveryAddressRadioCard({ isSelected, ...props }: DeliveryAddressRadioCardProps) {
  // The three texts are drawn even when their values are missing, so their margins stay. The
  // caller's styles come after the card's own and win where both set a field.
  return (
    <RadioCard
      selected={isSelected}
      iconDisabled={isSelected}
      onPress={props.onPress}
      style={props.style}
      containerStyle={props.textContainerStyle}
    >
      <Text testID="text_heading" style={[styles.heading, props.headingStyle]}>
        {props.heading}
      </Text>
      <Text testID="text_disable" style={[styles.note, props.disableTextStyle]}>
        {props.disableText}
      </Text>
      <Text testID="text_sub_heading" style={[styles.address, props.contentStyle]}>
        {props.content}
      </Text>
      {props.isEdit && (
        <SecondaryLinkButton
          title={props.editTitle}
          onPress={() => props.onPressEdit?.()}
          style={[styles.link, props.editButtonStyle]}
          testID="edit_phone_number"
        />
      )}
    </RadioCard>
  );
}
