import { useState } from 'react';
import { Platform, View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { InputField } from '@/components/molecules/InputField';
import { maxFeedbackLength } from '@/config/constants/account';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';

import { styles } from './styles';

const isBrowser = Platform.OS === 'web';

interface CommentFieldProps {
  title: string;
  placeholder: string;
  /** The words after the most characters that count. */
  limitText: string;
  value: string;
  onChangeText: (text: string) => void;
  /** Lets the user type on past the limit, in a field that grows. It stops there otherwise. */
  typesOn?: boolean;
  isTooLong?: boolean;
  testID: string;
}

/** Several lines in the user's own words, with their limit below. */
export function CommentField({ limitText, typesOn = false, isTooLong = false, ...field }: CommentFieldProps) {
  const { pointFormat } = useCurrencyFormatter();
  // A phone's field grows by itself, a browser's has to be told.
  const [textHeight, setTextHeight] = useState(0);
  return (
    <View>
      <InputField
        {...field}
        multiline
        scrollEnabled={!typesOn}
        onContentSizeChange={typesOn ? ({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height) : undefined}
        length={typesOn ? undefined : maxFeedbackLength}
        fsClass="fs-mask"
        textFieldStyle={[
          styles.text,
          isBrowser && !!field.value && { minHeight: Math.max(styles.text.minHeight, textHeight) },
        ]}
        titleStyle={isTooLong && styles.wrong}
        inputContainerStyle={isTooLong && styles.wrongFrame}
      />
      <Text style={[styles.limit, isTooLong && styles.wrong]}>{`${pointFormat(maxFeedbackLength)} ${limitText}`}</Text>
    </View>
  );
}
