/*
 * Draws the sheet's title with a close icon beside it, which hands its press to the caller.
 */
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

export function HelpBottomSheetHeader({ text, onCloseModal }: { text: string; onCloseModal: () => void }) {
  // The title takes the free width and so pushes the icon to the edge; `hitSlop` widens the touch
  // area without changing the layout.
  return (
    <View style={styles.header}>
      <Text style={styles.title}>{text}</Text>
      <TouchableOpacity {...identified('btn_modal_close_racks_and_coolers')} hitSlop={12} onPress={onCloseModal}>
        <Icon type={Icon.Types.Ionicons} name="close" style={styles.closeIcon} testID="close_icon" />
      </TouchableOpacity>
    </View>
  );
}
