/*
 * Draws a title above a wavy border and exports its styles, so that page and body text keep the
 * same side margin of share(6) as the heading.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { color, DomineRegular, share, theme } from '@/theme';

/**
 * learnStyles is declared further down, which works because it is read only on rendering, after
 * the module has loaded.
 */
export function LearnHeading({ title, testID }: { title: string; testID: string }) {
  return (
    <View style={learnStyles.heading}>
      <Text testID={testID} style={learnStyles.title} value={title} />
      <WavyBorder style={learnStyles.border} />
    </View>
  );
}

/** Of both screens of tips. */
export const learnStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color._WHITE },
  heading: { marginHorizontal: share(6), marginTop: share(6) },
  title: { fontFamily: DomineRegular, fontSize: share(6), letterSpacing: -1, color: theme.PRIMARY_COLOR },
  border: { marginLeft: 0 },
  text: { marginHorizontal: share(6), marginVertical: share(4), fontSize: share(4), lineHeight: share(6) },
});
