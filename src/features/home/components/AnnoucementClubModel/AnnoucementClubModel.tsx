/*
 * Shows one picture in a transparent window that slides in, with a close icon above it. It keeps
 * no state: the caller opens and closes it through `modalVisible`.
 */
import { TouchableOpacity, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { WindowToasts } from '@/components/WindowToasts';
import { Window } from '@/platform/window';

import { styles } from './styles';

interface AnnoucementClubModelProps {
  /** The address of the picture. */
  imagePath: string;
  /**
   * The window follows this value alone, so `setModalVisible` has to make the caller pass false.
   */
  modalVisible: boolean;
  /** Closes it. */
  setModalVisible: () => void;
}

/** A picture of the loyalty club over the dimmed screen. */
export function AnnoucementClubModel({ imagePath, modalVisible, setModalVisible }: AnnoucementClubModelProps) {
  // The icon and the window's own close request share one handler, so both ways out act alike.
  // `hitSlop` lets touches up to 12 units outside the small icon count.
  return (
    <Window
      visible={modalVisible}
      transparent
      statusBarTranslucent
      animationType="slide"
      onRequestClose={setModalVisible}
    >
      <View testID="vw_AnnoucementClubModel" style={styles.veil}>
        <TouchableOpacity
          {...identified('btn_close_club_model')}
          hitSlop={12}
          style={styles.close}
          onPress={setModalVisible}
        >
          <Icon type={Icon.Types.Ionicons} name="close" style={styles.closeIcon} />
        </TouchableOpacity>
        <FastImage imagePath={imagePath} imageWrapperStyle={styles.picture} testID="club_model" />
      </View>
      <WindowToasts />
    </Window>
  );
}
