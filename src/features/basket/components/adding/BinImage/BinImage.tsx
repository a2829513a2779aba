/*
 * Draws a trash icon in a round frame and calls `onClick` when it is pressed; removing the line is
 * left to the owner.
 */
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';

import { styles } from './styles';

interface BinImageProps {
  onClick: () => void;
  testID?: string;
  /** Of the round frame. */
  viewTestID?: string;
  binImageWrapperStyle?: StyleProp<ViewStyle>;
  binImageStyle?: StyleProp<TextStyle>;
}

/** The round button that removes a line. */
export function BinImage({ onClick, testID = '', viewTestID, binImageWrapperStyle, binImageStyle }: BinImageProps) {
  // The id is joined without an underscore: "7" gives `vw_bin_image_wrapper7`, while the pressable
  // around it becomes `pressable_bin_image_7`.
  const frameName = `vw_bin_image_wrapper${testID}`;
  return (
    <Pressable testID={`pressable_bin_image_${testID}`} hitSlop={8} onPress={() => onClick()}>
      <View
        testID={viewTestID ?? frameName}
        accessibilityLabel={frameName}
        style={[styles.frame, binImageWrapperStyle]}
      >
        <Icon type={Icon.Types.FontAwesome} name="trash-o" style={[styles.bin, binImageStyle]} testID="bin_image" />
      </View>
    </Pressable>
  );
}
