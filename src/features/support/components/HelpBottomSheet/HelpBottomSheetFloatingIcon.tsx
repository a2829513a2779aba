/*
 * Draws the round help button, hides it while the keyboard is open, and lifts it by the safe-area
 * inset if the caller has set a bottom distance.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CardView } from '@/components/atoms/CardView';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { useIsKeyboardOpen } from '@/hooks/device/useIsKeyboardOpen';

import { styles } from './styles';

interface FloatingIconProps {
  style?: StyleProp<ViewStyle>;
  onShowModal: () => void;
}

export function HelpBottomSheetFloatingIcon({ style, onShowModal }: FloatingIconProps) {
  const { bottom: inset } = useSafeAreaInsets();
  // The style may be a nested array, so it is flattened before reading; with no style the result
  // is undefined.
  const bottom = StyleSheet.flatten(style)?.bottom;
  const isKeyboardOpen = useIsKeyboardOpen();
  // A bottom of 20 with an inset of 34 gives 54. Zero, a percentage or no bottom leaves the
  // position as styled.
  const isRaised = typeof bottom === 'number' && bottom !== 0;

  // Has to stay below the hooks, which React needs in the same order on every render.
  if (isKeyboardOpen) return null;
  return (
    <CardView style={[styles.floating, style, isRaised && { bottom: bottom + inset }]}>
      <TouchableOpacity {...identified('btn_floating_help')} style={styles.floatingArea} onPress={onShowModal}>
        <Icon
          type={Icon.Types.MaterialCommunityIcons}
          name="headset"
          style={styles.floatingIcon}
          testID="svg_image_help"
        />
      </TouchableOpacity>
    </CardView>
  );
}
