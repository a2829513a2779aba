/*
 * Shows a link with a lock icon, aligned to the left; the caller decides what a press does.
 */
import { View } from 'react-native';

import { SecondaryLinkButton } from '@/components/atoms/SecondaryLinkButton';

import { styles } from './styles';

interface ForgotPasswordLinkProps {
  title: string;
  onPress: () => void;
  /**
   * Marks the surrounding view, while linkTestID marks the link inside and has a default.
   */
  testID?: string;
  linkTestID?: string;
}

export function ForgotPasswordLink({
  title,
  onPress,
  testID,
  linkTestID = 'lv_Secondary_LinkButton',
}: ForgotPasswordLinkProps) {
  return (
    <View testID={testID} accessibilityLabel="vw_forgot_password" style={styles.container}>
      <SecondaryLinkButton
        imageUrl="lock-reset"
        title={title}
        onPress={onPress}
        propTextStyle={styles.text}
        imageStyle={styles.icon}
        testID={linkTestID}
      />
    </View>
  );
}
