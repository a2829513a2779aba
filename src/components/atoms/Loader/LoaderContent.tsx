/*
 * Draws the loader itself, whether or not a window surrounds it. `type` chooses the placement, and
 * `withModal` or the `MODAL` type chooses the market's spinner over the plain indicator. `size`,
 * `indicatorStyle` and `indicatorColor` reach only the plain one.
 */
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { color } from '@/theme';

import { Spinner } from './Spinner';
import { placements, styles } from './styles';
import { LoaderSize, type LoaderSizeName, type LoaderType, LoaderTypes } from './types';

export interface LoaderContentProps {
  loading?: boolean;
  /** Whether a window of its own holds it. */
  withModal?: boolean;
  type?: LoaderType;
  size?: LoaderSizeName;
  style?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  indicatorColor?: string;
}

/** The market's spinner, or a plain indicator where something smaller loads. */
export function LoaderContent({
  loading = false,
  withModal = false,
  type = LoaderTypes.ABSOLUTE,
  size = LoaderSize.LARGE,
  style,
  indicatorStyle,
  indicatorColor = color._0073DA,
}: LoaderContentProps) {
  // Nothing stays mounted between loads, so each load starts a new spinner.
  if (!loading) return null;
  // With `ABSOLUTE` and `withModal` true, for example, the spinner stands at the top on the veil;
  // `style` can still override both.
  return (
    <View style={[placements[type], withModal && styles.veil, style]}>
      {withModal || type === LoaderTypes.MODAL ? (
        <Spinner />
      ) : (
        <ActivityIndicator
          {...identified('activity_indicator')}
          size={size}
          color={indicatorColor}
          style={indicatorStyle}
        />
      )}
    </View>
  );
}
