import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { SourceSansProBold } from '@/theme';
import type { BoldMessageTag } from '@/utils/boldMessages';

interface BoldMessageProps {
  tags: readonly BoldMessageTag[];
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** What a campaign says, with its bold words. One text, so that the words of any script stand on the same line. */
export function BoldMessage({ tags, style, testID }: BoldMessageProps) {
  return (
    <Text testID={testID} style={style}>
      {tags.map(
        ({ key, message, bold }) =>
          !!message && (
            <Text key={key} testID={`vw_target_campaign_lock_message_text_${key}`} style={bold && styles.bold}>
              {message}
            </Text>
          ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({ bold: { fontFamily: SourceSansProBold } });
