/*
 * Lays out a bottom sheet with a title row, a cross and scrollable content. Visibility is the
 * caller's: each way of closing just calls `onClose`, and the sheet goes once the caller passes
 * `isVisible` as false. The title row stands outside the scroll view, so the cross stays in reach
 * however long the content is.
 */
import type { ReactNode } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface TitledSheetProps {
  isVisible: boolean;
  title?: string;
  subTitle: string;
  children: ReactNode;
  onClose: () => void;
  /**
   * A prefix, not a full id: 'store-address' gives 'store-address-bottom-sheet-modal' and
   * 'store-address-close-button'.
   */
  testID: string;
}

/** A sheet that its cross and a tap beside it close. It stays while the user looks something up in another app. */
export function TitledSheet({ isVisible, title, subTitle, children, onClose, testID }: TitledSheetProps) {
  return (
    <BottomSheetModal
      isVisible={isVisible}
      onBackdropPress={onClose}
      onLeave={onClose}
      avoidKeyboard
      testID={`${testID}-bottom-sheet-modal`}
    >
      <View style={styles.sheet}>
        <View style={styles.header}>
          <Text style={styles.title}>{title}</Text>
          <TouchableOpacity testID={`${testID}-close-button`} hitSlop={12} onPress={onClose}>
            <Icon type={Icon.Types.AntDesign} name="close" style={styles.close} />
          </TouchableOpacity>
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.subTitle}>{subTitle}</Text>
          {children}
        </ScrollView>
      </View>
    </BottomSheetModal>
  );
}
