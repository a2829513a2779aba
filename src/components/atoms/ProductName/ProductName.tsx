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
  /** Without it, the size carries the ids of the name. */
  sizeTestID?: string;
}

/** A product's name and size. The size tells packs apart, so it shows even when the name is cut. */
export function ProductName({ name, size, style, lines = 2, sizeTestID, ...props }: ProductNameProps) {
  const ids = { testID: props.testID, accessibilityLabel: props.accessibilityLabel };
  return (
    <View style={styles.box}>
      <Text {...ids} numberOfLines={lines} style={style}>
        {`${name ?? ''} `}
      </Text>
      {!!size && (
        <Text {...(sizeTestID ? { testID: sizeTestID } : ids)} style={[style, styles.size]}>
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
