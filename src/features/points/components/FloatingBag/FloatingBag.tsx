import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';

import { styles } from './styles';

interface FloatingBagProps {
  visible?: boolean;
  onClose?: () => void;
  modalStyle?: StyleProp<ViewStyle>;
  wrapperContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The sheet of the reward bag and of the club. It clips what is too tall: its owner scrolls. */
export function FloatingBag({ visible, onClose, modalStyle, wrapperContainerStyle, children }: FloatingBagProps) {
  return (
    <BottomSheetModal
      isVisible={visible}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      modalStyle={modalStyle}
      testID="filter_container_modal"
    >
      <View testID="vw_filter_container_modal" style={[styles.panel, wrapperContainerStyle]}>
        {children}
      </View>
    </BottomSheetModal>
  );
}
