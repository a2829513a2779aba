import { type StyleProp, type TextStyle, View, type ViewProps } from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface AttributedTitleProps extends ViewProps {
  firstTitle?: string | number;
  firstTextStyle?: StyleProp<TextStyle>;
  firstTitleTestID?: string;
  secondTitle?: string | number;
  secondTextStyle?: StyleProp<TextStyle>;
  secondTitleTestID?: string;
  /** Lines of the first text. */
  numberOfLines?: number;
  /** Written after `targetProgressLabel`, in place of `secondTitle`. */
  totalAmount?: string;
  targetProgressLabel?: string;
}

/** Two texts side by side, such as an amount and what it stands for. */
export function AttributedTitle({
  firstTitle,
  firstTextStyle,
  firstTitleTestID,
  secondTitle,
  secondTextStyle,
  secondTitleTestID,
  numberOfLines,
  totalAmount,
  targetProgressLabel,
  style,
  ...others
}: AttributedTitleProps) {
  return (
    <View {...others} style={[styles.row, style]}>
      <Text
        style={[styles.first, firstTextStyle]}
        numberOfLines={numberOfLines}
        accessible
        testID={firstTitleTestID}
        value={firstTitle}
      />
      <Text
        style={[styles.second, secondTextStyle]}
        accessible
        testID={secondTitleTestID}
        value={totalAmount ? `${targetProgressLabel} ${totalAmount}` : secondTitle}
      />
    </View>
  );
}
