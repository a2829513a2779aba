/*
 * Shows the title beside a cross that calls `onCloseModal`.
 */
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

export function CalendarModalHeader({ title, onCloseModal }: { title?: string; onCloseModal: () => void }) {
  // The title takes the free width and so keeps the cross at the far end, even when there is no
  // title. `hitSlop` lets presses just outside the cross count.
  return (
    <View style={styles.header}>
      <Text testID="vw_title_date_range" style={styles.title}>
        {title}
      </Text>
      <TouchableOpacity {...identified('btn_cross_icon_close')} hitSlop={12} onPress={onCloseModal}>
        <Icon type={Icon.Types.Ionicons} name="close" style={styles.close} testID="ic_calendar_icon" />
      </TouchableOpacity>
    </View>
  );
}
