import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { InputField } from '@/components/molecules/InputField';
import { maxFeedbackLength } from '@/config/constants/account';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';

import { styles } from './styles';

interface CommentFieldProps {
  title: string;
  placeholder: string;
  /** The words after the most characters that count. */
  limitText: string;
  value: string;
  onChangeText: (text: string) => void;
  /** Lets the user type on past the limit. It stops there otherwise. */
  typesOn?: boolean;
  isTooLong?: boolean;
  testID: string;
}

/** Several lines in the user's own words, in a field that grows with them, with their limit below. */
export function CommentField({ limitText, typesOn = false, isTooLong = false, ...field }: CommentFieldProps) {
  const { pointFormat } = useCurrencyFormatter();
  return (
    <View>
      <InputField
        {...field}
        multiline
        length={typesOn ? undefined : maxFeedbackLength}
        fsClass="fs-mask"
        textFieldStyle={styles.text}
        titleStyle={isTooLong && styles.wrong}
        inputContainerStyle={isTooLong && styles.wrongFrame}
      />
      <Text style={[styles.limit, isTooLong && styles.wrong]}>{`${pointFormat(maxFeedbackLength)} ${limitText}`}</Text>
    </View>
  );
}
