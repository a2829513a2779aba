import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { SourceSansProRegular } from '@/theme';
import { unbroken } from '@/utils/texts';

interface ProductNameProps {
  name: string | null | undefined;
  /** Such as "500 ml". */
  size: string | null | undefined;
  style: StyleProp<TextStyle>;
  /** That the name may take. */
  lines?: number;
  testID: string;
  accessibilityLabel?: string;
}

/** A product's name and size. The size tells packs apart, so it shows even when the name is cut. */
export function ProductName({ name, size, style, lines = 2, testID, accessibilityLabel }: ProductNameProps) {
  return (
    <View style={styles.box}>
      <Text testID={testID} accessibilityLabel={accessibilityLabel} numberOfLines={lines} style={style}>
        {`${name ?? ''} `}
      </Text>
      {!!size && (
        <Text testID={`${testID}_size`} style={[style, styles.size]}>
          {unbroken(size)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Beside a short name, below one that needs the whole width.
  box: { flexDirection: 'row', flexWrap: 'wrap' },
  size: { fontFamily: SourceSansProRegular },
});
