/*
 * Shows a calendar icon with either a label and its date, or a message, depending on one flag. In
 * message mode the dot is left out and the date takes the label's style, so both texts read as
 * one.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Dot } from '@/components/atoms/Dot';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface EstimatedDeliveryProps {
  title?: string;
  date?: string;
  /** A message in place of a label with its date. */
  isCheckOutEstimatedDeliveryMsgVisible?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * A text style, since the icon is sized and coloured like text.
   */
  imageStyle?: StyleProp<TextStyle>;
  /**
   * Affects the title only, not the date.
   */
  propTextStyle?: StyleProp<TextStyle>;
}

export function EstimatedDelivery(props: EstimatedDeliveryProps) {
  const { title, date, isCheckOutEstimatedDeliveryMsgVisible: isMessage = false } = props;
  return (
    <View testID="vw_estimated_delivery" style={[styles.row, props.style]}>
      <Icon type={Icon.Types.Feather} name="calendar" style={[styles.calendar, props.imageStyle]} />
      <Text style={[styles.label, props.propTextStyle]}>{title}</Text>
      {!isMessage && !!date && <Dot />}
      <Text testID="txt_estimated_delivery_date" style={isMessage ? styles.label : styles.date}>
        {date}
      </Text>
    </View>
  );
}
