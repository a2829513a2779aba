import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';

import { styles } from './styles';

interface FilterWrapperProps {
  visible: boolean;
  /** The system's back, a tap beside the sheet, or the app going to the background. */
  onCloseFilterContainer?: () => void;
  modalStyle?: StyleProp<ViewStyle>;
  wrapperContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** The sheet that filters, sort orders and long choices share. It keeps clear of the keyboard. */
export function FilterWrapper({
  visible,
  onCloseFilterContainer,
  modalStyle,
  wrapperContainerStyle,
  testID,
  children,
}: FilterWrapperProps) {
  return (
    <BottomSheetModal
      isVisible={visible}
      onBackButtonPress={onCloseFilterContainer}
      onBackdropPress={onCloseFilterContainer}
      avoidKeyboard
      modalStyle={modalStyle}
      testID={testID}
    >
      <View style={[styles.panel, wrapperContainerStyle]}>{children}</View>
    </BottomSheetModal>
  );
}
