/*
 * Gives the sections a common layout, with a heading and wavy borders that appear only when asked
 * for.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';

import { styles } from './styles';

interface SectionProps {
  heading?: string;
  headingTestID?: string;
  /**
   * Callers turn it off for the first section, so that the border separates neighbours.
   */
  hasBorderAbove?: boolean;
  hasBorderBelow?: boolean;
  children?: ReactNode;
}

/** The cards of one kind, under their heading. */
export function Section({ heading, headingTestID, hasBorderAbove, hasBorderBelow, children }: SectionProps) {
  // Only an omitted heading is left out; an empty string still draws its Text.
  return (
    <View style={styles.section}>
      {hasBorderAbove && <WavyBorder style={styles.borderAbove} />}
      {heading !== undefined && <Text testID={headingTestID} style={styles.heading} value={heading} />}
      {children}
      {hasBorderBelow && <WavyBorder style={styles.borderBelow} />}
    </View>
  );
}
