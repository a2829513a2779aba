import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';

interface SortingWrapperProps {
  visible: boolean;
  /** The system's back, a tap beside the sheet, or the app going to the background. */
  onCloseSortingContainer(): void;
  modalStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A sheet whose content brings its own background and corners. */
export function SortingWrapper({ visible, onCloseSortingContainer, modalStyle, children }: SortingWrapperProps) {
  return (
    <BottomSheetModal
      isVisible={visible}
      onBackButtonPress={onCloseSortingContainer}
      onBackdropPress={onCloseSortingContainer}
      modalStyle={modalStyle}
      testID="sorting_container_modal"
    >
      {children}
    </BottomSheetModal>
  );
}
