/*
 * Draws a title in one fixed look with one fixed test id; callers give only its content.
 */
import type { ReactNode } from 'react';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

export function HeaderTitle({ children }: { children?: ReactNode }) {
  return (
    <Text style={styles.text} accessible testID="txt_header_title">
      {children}
    </Text>
  );
}
