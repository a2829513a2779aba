/*
 * Draws an arrow at one side of the carousel. It only reports the press; the caller decides which
 * card to move to.
 */
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { share, theme } from '@/theme';

import { styles } from './styles';

interface ArrowProps {
  /**
   * Serves as the style key that pins the arrow to its side, and as the end of the ID and the
   * glyph name.
   */
  direction: 'left' | 'right';
  onPress: () => void;
}

export function Arrow({ direction, onPress }: ArrowProps) {
  return (
    <View style={[styles.arrowPlace, { [direction]: share(1) }]}>
      <TouchableOpacity {...identified(`btn_carousel_${direction}`)} style={styles.arrow} onPress={onPress}>
        <Icon
          type={Icon.Types.MaterialCommunityIcons}
          name={`chevron-${direction}`}
          size={share(7)}
          color={theme.PRIMARY_COLOR}
        />
      </TouchableOpacity>
    </View>
  );
}
