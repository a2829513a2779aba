/*
 * Greets the user with the translated title and the first name.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface GreetingUserProps {
  translate: { HomeView_title: string };
  userDetail?: { firstName?: string | null } | null;
}

/**
 * A missing user or name becomes an empty string, so the title and its comma still appear instead
 * of the word "undefined".
 */
export function GreetingUser({ translate, userDetail }: GreetingUserProps) {
  return (
    <View fsClass="fs-mask" nativeID="__FS_NATIVEID" style={styles.container}>
      <Text
        testID="greeting_logged_user"
        style={styles.text}
      >{`${translate.HomeView_title}, ${userDetail?.firstName ?? ''}`}</Text>
    </View>
  );
}
