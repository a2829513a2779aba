/*
 * Puts a label beside the square of SimpleCheckBox and hands the other properties on, ref
 * included.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { SimpleCheckBox, type SimpleCheckBoxProps } from './SimpleCheckBox';
import { styles } from './styles';

export interface TextCheckBoxProps extends Omit<SimpleCheckBoxProps, 'children'> {
  /** Texts among it keep their own look. */
  label?: ReactNode;
}

export function TextCheckBox({ label, testID, ...others }: TextCheckBoxProps) {
  // The label derives an id of its own from testID. Its size does not follow the device's font
  // setting.
  return (
    <SimpleCheckBox {...others} testID={testID}>
      <Text style={styles.label} allowFontScaling={false} testID={`${testID}-label`}>
        {label}
      </Text>
    </SimpleCheckBox>
  );
}
