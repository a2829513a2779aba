import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { getMessageFromTemplate } from '@/utils/texts';

import { styles } from './styles';

interface SubHeaderProps {
  title?: string;
  subTitle?: string;
  /** Without it no step is counted. */
  step?: number;
  /** The line that counts the steps, with "{step}" for the current one. */
  totalStep?: string;
  style?: StyleProp<ViewStyle>;
}

/** The heading of one step of several. */
export function SubHeader({ title, subTitle, step, totalStep, style }: SubHeaderProps) {
  return (
    <View style={[styles.container, style]}>
      <Text style={styles.title} testID="title-text" value={title} />
      <Text style={styles.subTitle} testID="subtitle-text" value={subTitle} />
      {step !== undefined && (
        <Text style={styles.step} testID="step-title-text" value={getMessageFromTemplate(totalStep, { step })} />
      )}
    </View>
  );
}
