/*
 * Draws a check box with its label, both of which react to a press.
 */
import { View } from 'react-native';

import { CheckBox } from '@/components/atoms/CheckBox';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface RememberMeCheckBoxProps {
  value: boolean;
  /**
   * Carries no new value: the owner must flip its own, or the box keeps showing the old one.
   */
  onPress: () => void;
  text: string;
  testID?: string;
}

export function RememberMeCheckBox({ value, onPress, text, testID }: RememberMeCheckBoxProps) {
  return (
    <View testID={testID} accessibilityLabel="vw_remember_me_view" style={styles.row}>
      <CheckBox value={value} onPress={onPress} testID="vw_remember_me" />
      <Text testID="txt_remember_me" onPress={onPress} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}
