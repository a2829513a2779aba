/*
 * Builds the gradient ground and the toolbar that lies on it. Gradient draws the toolbar clear,
 * with light text and no shadow, and puts the border and the children below it. The page draws a
 * second toolbar as sticky, which keeps the look that Header has by itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { RadialGradient } from '@/components/atoms/RadialGradient';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { Header } from '@/components/organisms/Header';
import type { HeaderProps } from '@/components/organisms/Header/types';
import { share, shareOfHeight } from '@/theme';

import { styles } from './styles';

/**
 * The other props are spread last, so a caller can replace any of the settings before them,
 * containerStyle for instance.
 */
export function Toolbar({ headerText, sticky = false, ...others }: HeaderProps & { sticky?: boolean }) {
  return (
    <View testID={sticky ? 'hcv_sticky' : 'hcv_not_sticky'}>
      <Header
        isLeftContainer
        isTextContainer
        headerText={headerText}
        hideHeaderShadow={!sticky}
        containerStyle={!sticky && styles.clear}
        headerTextStyle={!sticky && styles.light}
        headerBackIconStyle={!sticky && styles.light}
        {...others}
      />
    </View>
  );
}

interface GradientProps {
  title: string;
  /** Where the header differs from one that only leads back. */
  header?: HeaderProps;
  hasBorder?: boolean;
  /** Without one it fills the screen. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Kept outside the component, so that each render passes the same array.
 */
const center = [share(50), shareOfHeight(30)] as const;

/** The blue ground of a challenge, with its header. */
export function Gradient({ title, header, hasBorder = true, style, children }: GradientProps) {
  // As header is spread after headerText, a headerText inside it replaces title.
  return (
    <RadialGradient center={center} style={style}>
      <Toolbar headerText={title} {...header} />
      {hasBorder && <WavyBorder style={styles.border} />}
      {children}
    </RadialGradient>
  );
}
