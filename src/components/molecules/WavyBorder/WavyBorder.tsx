/*
 * Sets a title above the wavy line of the atom with the same name, which is imported as `Border`
 * to keep the two apart.
 */
import { type StyleProp, type TextStyle, View, type ViewProps } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Title } from '@/components/atoms/Title';
import { WavyBorder as Border } from '@/components/atoms/WavyBorder';

import { styles } from './styles';

interface WavyBorderProps extends ViewProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
}

/** The heading of a section, with the wavy line under it. */
export function WavyBorder({ title, titleStyle, style, ...others }: WavyBorderProps) {
  // The fixed ids come after `others` and so win over a caller's, while the caller's `style` wins
  // over the container's.
  return (
    <View {...others} {...identified('vw_wavy_border')} style={[styles.container, style]}>
      <Title title={title} textStyle={[styles.title, titleStyle]} testID="vw_title_wavy_border" />
      <Border style={styles.border} />
    </View>
  );
}
