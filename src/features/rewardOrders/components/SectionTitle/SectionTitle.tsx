/*
 * Shows a title with an optional subtitle and a wavy border below it, and holds no state.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { Title } from '@/components/atoms/Title';
import { WavyBorder } from '@/components/atoms/WavyBorder';

import { styles } from './styles';

interface SectionTitleProps {
  title: string;
  /**
   * An empty string counts as absent, so no blank line is left above the border.
   */
  subTitle?: string;
  testID?: string;
  titleTestID?: string;
}

/** A heading over a wavy line. */
export function SectionTitle({ title, subTitle, testID, titleTestID }: SectionTitleProps) {
  // Without a testID the spread adds nothing, and the container carries no identifying props.
  return (
    <View {...(testID && identified(testID))} style={styles.container}>
      <Title title={title} textStyle={styles.title} testID={titleTestID} />
      {!!subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
      <WavyBorder style={styles.border} />
    </View>
  );
}
