/*
 * Draws a title, an optional description and a switch as one pressable row. Row and switch share
 * onPress, so a press on the words does the same as one on the switch.
 */
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Switch } from '@/components/atoms/Switch';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface SettingNotificationCardProps {
  title?: string;
  /**
   * When empty or left out, its line is not drawn.
   */
  description?: string;
  isSwitchEnabled?: boolean;
  /**
   * Gets no new value, so the caller works it out and passes it back through isSwitchEnabled.
   */
  onPress: () => void;
  /** Of the switch. */
  testID: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A switch beside the words that say what it does. */
export function SettingNotificationCard({
  title,
  description,
  isSwitchEnabled,
  onPress,
  testID,
  containerStyle,
}: SettingNotificationCardProps) {
  // Not being accessible itself, the row does not merge its children into one element, and a
  // screen reader can reach the switch.
  return (
    <Pressable accessible={false} style={[styles.row, containerStyle]} onPress={onPress}>
      <View {...identified('notification_setting_container')} style={styles.texts}>
        <Text testID="notification_setting_title" style={styles.title}>
          {title}
        </Text>
        {!!description && (
          <Text testID="notification_setting_description" style={styles.description}>
            {description}
          </Text>
        )}
      </View>
      <Switch value={isSwitchEnabled} onPress={onPress} testID={testID} />
    </Pressable>
  );
}
