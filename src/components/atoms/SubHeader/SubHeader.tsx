import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { getMessageFromTemplate } from '@/utils/texts';

import { styles } from './styles';

interface SubHeaderProps {
  title?: string;
  subTitle?: string;
  step: number;
  /** The line that counts the steps, with "{step}" for the current one. */
  totalStep?: string;
}

/** The heading of one step of several. */
export function SubHeader({ title, subTitle, step, totalStep }: SubHeaderProps) {
  return (
    <View style={styles.container}>
      <Text style={styles.title} testID="title-text" value={title} />
      <Text style={styles.subTitle} testID="subtitle-text" value={subTitle} />
      <Text style={styles.step} value={getMessageFromTemplate(totalStep, { step })} />
    </View>
  );
}
