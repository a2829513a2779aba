/*
 * Draws a sheet at the bottom of a blurred backdrop, in a window of its own. The caller owns the
 * open state, and modalName selects the title, the description and the picture. The window also
 * mounts its own toasts.
 */
import { StatusBar, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BlurView } from '@/components/atoms/BlurView';
import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WindowToasts } from '@/components/WindowToasts';
import { type HelpName, useCustomerIDModal } from '@/features/registration/hooks/useCustomerIDModal';
import { Window } from '@/platform/window';

import { styles } from './styles';

interface CustomerIDModalProps {
  isOpen: boolean;
  modalName: HelpName;
  /**
   * Accepts only false: the sheet can ask to be closed, but opening it is up to the owner of
   * isOpen.
   */
  toggleModal: (isOpen: false) => void;
}

/** Shows where a number stands on an invoice. Only its close button closes it. */
export function CustomerIDModal({ isOpen, modalName, toggleModal }: CustomerIDModalProps) {
  // Runs while the window is closed too, since hooks can't be called conditionally.
  const { title, description, image } = useCustomerIDModal(modalName);
  // In React Native paddingBottom replaces padding on that side, so the sheet adds the two up. An
  // inset of 34 and a padding of 24 give 58; the inset alone would lose the 24.
  const { bottom } = useSafeAreaInsets();
  // Leaving the window and pressing the close button take the same path through
  // toggleModal(false). The backdrop has no press handler.
  return (
    <Window visible={isOpen} onLeave={() => toggleModal(false)} transparent statusBarTranslucent animationType="fade">
      <StatusBar barStyle="light-content" />
      <BlurView style={styles.backdrop}>
        <View style={[styles.sheet, { paddingBottom: bottom + styles.sheet.padding }]}>
          <View style={styles.header}>
            <Text style={styles.title}>{title}</Text>
            <TouchableOpacity
              {...identified('btn_modal_close_customer_id')}
              hitSlop={12}
              onPress={() => toggleModal(false)}
            >
              <Icon type={Icon.Types.AntDesign} name="close" style={styles.close} testID="close_icon" />
            </TouchableOpacity>
          </View>
          <Text testID="customer_id_description" style={styles.description}>
            {description}
          </Text>
          {!!image && (
            <View style={styles.card}>
              <FastImage
                imagePath={image}
                imageWrapperStyle={styles.picture}
                testID="registration_customer_id_invoice"
              />
            </View>
          )}
        </View>
      </BlurView>
      <WindowToasts />
    </Window>
  );
}
