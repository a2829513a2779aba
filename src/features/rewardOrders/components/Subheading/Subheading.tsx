/*
 * Renders a smaller heading within a page; children is typed as one string.
 */
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

export function Subheading({ children, testID }: { children: string; testID: string }) {
  return (
    <Text testID={testID} style={styles.text}>
      {children}
    </Text>
  );
}
