/*
 * Provides the shared frame of the points cards, a medal on the left with free content on the
 * right, and the outlined button used alongside it.
 */
import type { ReactNode } from 'react';
import { Image, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { CardView } from '@/components/atoms/CardView';
import { Text } from '@/components/atoms/Text';
import { Medal } from '@/features/points/components/drawings';
import { images } from '@/resources/images';
import { share } from '@/theme';

import { styles } from './styles';

/** The frame of the points cards. */
export function MedalCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  // The caller's style comes after the card's own and can override it. The background image
  // precedes the medal, so the medal is painted on top.
  return (
    <CardView testID="vw_points_card" shadowStyle={styles.shadow} style={[styles.card, style]}>
      <View style={styles.medal}>
        <Image source={images.medalBgIcon} resizeMode="cover" style={styles.ground} />
        <View>
          <Medal size={share(13)} />
        </View>
      </View>
      <View style={styles.content}>{children}</View>
    </CardView>
  );
}

interface PillButtonProps {
  title?: string;
  onPress?: () => void;
  testID: string;
}

/**
 * The wrapper drops the press event, so handlers run without arguments, and without a handler a
 * press does nothing.
 */
export function PillButton({ title, onPress, testID }: PillButtonProps) {
  return (
    <TouchableOpacity testID={testID} accessibilityRole="button" onPress={() => onPress?.()} style={styles.pill}>
      <Text style={styles.pillText}>{title}</Text>
    </TouchableOpacity>
  );
}
