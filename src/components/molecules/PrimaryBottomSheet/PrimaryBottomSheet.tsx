/*
 * Puts a panel with a title, a cross and a wavy line round the caller's content, inside
 * BottomSheetModal. The back button, the backdrop and the cross all lead to onClose. No open state
 * is kept here, so the caller has to act on that call.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';

import { styles } from './styles';

interface PrimaryBottomSheetProps extends ComponentProps<typeof BottomSheetModal> {
  title?: string;
  onClose: () => void;
  /**
   * The start of three ids: 'terms' gives terms-container, terms-title and terms-close.
   */
  testID: string;
  bodyContainerStyle?: StyleProp<ViewStyle>;
}

/** A sheet with a title and a cross, round any content. */
export function PrimaryBottomSheet(props: PrimaryBottomSheetProps) {
  // What is left in others goes to the modal. avoidKeyboard stands before that spread, so a caller
  // can switch it off; the two close handlers and the testID stand after it and cannot be
  // replaced.
  const { title, onClose, testID, bodyContainerStyle, children, ...others } = props;
  return (
    <BottomSheetModal
      avoidKeyboard
      {...others}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
      testID={`${testID}-container`}
    >
      <View style={styles.panel}>
        <View style={styles.header}>
          <Text testID={`${testID}-title`} style={styles.title}>
            {title}
          </Text>
          <TouchableOpacity testID={`${testID}-close`} hitSlop={12} onPress={() => onClose()}>
            <Icon type={Icon.Types.AntDesign} name="close" size={20} />
          </TouchableOpacity>
        </View>
        <WavyBorder style={styles.border} />
        <View style={[styles.body, bodyContainerStyle]}>{children}</View>
      </View>
    </BottomSheetModal>
  );
}
