import { StyleSheet } from 'react-native';

import { lightMarkup } from '@/features/sellMore/components/ChallengePage';
import { share } from '@/theme';

/** The height of a line is a multiple of the text's size. */
export const paragraph = { ...lightMarkup, lineHeight: lightMarkup.fontSize * share(0.5) };

export const styles = StyleSheet.create({
  visits: { flexGrow: 1, justifyContent: 'center', gap: share(3), paddingHorizontal: share(6), paddingTop: share(6) },
});
